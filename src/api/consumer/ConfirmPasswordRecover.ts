/*
 * Sets a new password with the token of a recovery by consumer ID. If the response is lost, a
 * login with the new password tells whether it was set.
 */
import { gql } from '@/client/gql';
import { checkByLogin, passwordSet } from '@/api/consumer/tryLogin';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { ConfirmPasswordRecoverMutation, ConfirmPasswordRecoverMutationVariables } from '@/api/types.generated';

export const CONFIRM_PASSWORD_RECOVER_MUTATION: Operation<
  ConfirmPasswordRecoverMutation,
  ConfirmPasswordRecoverMutationVariables
> = gql`
  mutation ConfirmPasswordRecover($consumerId: String!, $token: String!, $password: String!) {
    confirmPasswordRecover(consumerId: $consumerId, token: $token, password: $password) {
      message
    }
  }
`;

/**
 * The variables hold no login name, so `checkByLogin` takes `username` from the request context,
 * which the caller has to fill in.
 */
export const useConfirmPasswordRecoverMutation = mutationHook(CONFIRM_PASSWORD_RECOVER_MUTATION, {
  secret: true,
  isPreLogin: true,
  refusal: neverRefused,
  recovery: checkByLogin({ confirmPasswordRecover: passwordSet }),
});
