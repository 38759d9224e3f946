/*
 * Sets a new password with the code of an SMS recovery, and falls back to a login check if the
 * response is lost.
 */
import { gql } from '@/client/gql';
import { checkByLogin, passwordSet } from '@/api/consumer/tryLogin';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type {
  ConfirmSmsPasswordRecoverMutation,
  ConfirmSmsPasswordRecoverMutationVariables,
} from '@/api/types.generated';

export const CONFIRM_SMS_PASSWORD_RECOVER_MUTATION: Operation<
  ConfirmSmsPasswordRecoverMutation,
  ConfirmSmsPasswordRecoverMutationVariables
> = gql`
  mutation ConfirmSmsPasswordRecover($requestId: ID!, $code: String!, $password: String!) {
    confirmSmsPasswordRecover(requestId: $requestId, code: $code, password: $password) {
      message
    }
  }
`;

export const useConfirmSmsPasswordRecoverMutation = mutationHook(CONFIRM_SMS_PASSWORD_RECOVER_MUTATION, {
  secret: true,
  isPreLogin: true,
  refusal: neverRefused,
  recovery: checkByLogin({ confirmSmsPasswordRecover: passwordSet }),
});
