/*
 * Starts a password recovery by SMS. The `requestId` it returns ties the later steps together:
 * `ValidateSmsPasswordRecover` and `ConfirmSmsPasswordRecover` both take it with the code. The
 * result also carries `messageSent` and `retryAfter`.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type {
  RequestSmsPasswordRecoverMutation,
  RequestSmsPasswordRecoverMutationVariables,
} from '@/api/types.generated';

export const REQUEST_SMS_PASSWORD_RECOVER_MUTATION: Operation<
  RequestSmsPasswordRecoverMutation,
  RequestSmsPasswordRecoverMutationVariables
> = gql`
  mutation RequestSmsPasswordRecover($consumerIdentifier: String!, $phone: String!) {
    requestSmsPasswordRecover(consumerIdentifier: $consumerIdentifier, phone: $phone) {
      requestId
      messageSent
      retryAfter
    }
  }
`;

export const useRequestSmsPasswordRecoverMutation = mutationHook(REQUEST_SMS_PASSWORD_RECOVER_MUTATION, {
  secret: true,
  isPreLogin: true,
});
