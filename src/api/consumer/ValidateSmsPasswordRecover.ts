/*
 * Checks the code of an SMS recovery without setting a password. It takes the same `requestId` and
 * `code` that `ConfirmSmsPasswordRecover` takes with the new password, so the caller has to keep
 * both for that step.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type {
  ValidateSmsPasswordRecoverMutation,
  ValidateSmsPasswordRecoverMutationVariables,
} from '@/api/types.generated';

export const VALIDATE_SMS_PASSWORD_RECOVER_MUTATION: Operation<
  ValidateSmsPasswordRecoverMutation,
  ValidateSmsPasswordRecoverMutationVariables
> = gql`
  mutation ValidateSmsPasswordRecover($requestId: ID!, $code: String!) {
    validateSmsPasswordRecover(requestId: $requestId, code: $code) {
      message
    }
  }
`;

export const useValidateSmsPasswordRecoverMutation = mutationHook(VALIDATE_SMS_PASSWORD_RECOVER_MUTATION, {
  secret: true,
  isPreLogin: true,
  refusal: neverRefused,
});
