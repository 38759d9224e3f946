/*
 * Starts a password recovery by email; the `consumerId` it returns is a variable that
 * `ConfirmPasswordRecover` needs later.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type {
  RequestEmailPasswordRecoverMutation,
  RequestEmailPasswordRecoverMutationVariables,
} from '@/api/types.generated';

/**
 * The three identifiers are nullable, so the caller chooses which to send. The result is keyed by
 * `requestPasswordRecover`, not by the operation's name.
 */
export const REQUEST_EMAIL_PASSWORD_RECOVER_MUTATION: Operation<
  RequestEmailPasswordRecoverMutation,
  RequestEmailPasswordRecoverMutationVariables
> = gql`
  mutation RequestEmailPasswordRecover($email: String, $documentNo: String, $consumerIdentifier: String) {
    requestPasswordRecover(email: $email, documentNo: $documentNo, consumerIdentifier: $consumerIdentifier) {
      consumerId
      email
    }
  }
`;

export const useRequestEmailPasswordRecoverMutation = mutationHook(REQUEST_EMAIL_PASSWORD_RECOVER_MUTATION, {
  secret: true,
  isPreLogin: true,
});
