/*
 * Resends the sign-up confirmation and reads from the response body whether it was refused.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type {
  ResendSignUpConfirmationAppMutation,
  ResendSignUpConfirmationAppMutationVariables,
} from '@/api/types.generated';

export const RESEND_SIGN_UP_CONFIRMATION_APP_MUTATION: Operation<
  ResendSignUpConfirmationAppMutation,
  ResendSignUpConfirmationAppMutationVariables
> = gql`
  mutation ResendSignUpConfirmationApp($input: ResendSignUpConfirmationInput!) {
    resendSignUpConfirmationApp(input: $input) {
      errorMessage
      sent
    }
  }
`;

export const useResendSignUpConfirmationAppMutation = mutationHook(RESEND_SIGN_UP_CONFIRMATION_APP_MUTATION, {
  // Undefined means not refused, and a null `sent` counts as that too. `{ sent: false,
  // errorMessage: 'Wait' }` gives 'Wait'; a missing response gives an empty string.
  refusal: (response) => (response && response.sent !== false ? undefined : (response?.errorMessage ?? '')),
});
