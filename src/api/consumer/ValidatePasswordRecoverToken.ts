/*
 * Checks the token of a password recovery before a new password is chosen; it sends no password
 * itself.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type {
  ValidatePasswordRecoverTokenMutation,
  ValidatePasswordRecoverTokenMutationVariables,
} from '@/api/types.generated';

/**
 * `consumerId` is an `ID!` here but a `String!` in `ConfirmPasswordRecover`, so the two
 * declarations can't be copied from each other.
 */
export const VALIDATE_PASSWORD_RECOVER_TOKEN_MUTATION: Operation<
  ValidatePasswordRecoverTokenMutation,
  ValidatePasswordRecoverTokenMutationVariables
> = gql`
  mutation ValidatePasswordRecoverToken($consumerId: ID!, $token: String!) {
    validatePasswordRecoverToken(consumerId: $consumerId, token: $token) {
      consumerId
    }
  }
`;

export const useValidatePasswordRecoverTokenMutation = mutationHook(VALIDATE_PASSWORD_RECOVER_TOKEN_MUTATION, {
  secret: true,
  isPreLogin: true,
  refusal: neverRefused,
});
