/*
 * Logs in with a Google token through a mutation hook. It selects the same `SESSION_FIELDS` as the
 * password login, so callers can treat both sessions alike.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import { SESSION_FIELDS } from '@/api/selections';
import type { LoginWithGoogleMutation, LoginWithGoogleMutationVariables } from '@/api/types.generated';

export const LOGIN_WITH_GOOGLE_MUTATION: Operation<LoginWithGoogleMutation, LoginWithGoogleMutationVariables> = gql`
  mutation LoginWithGoogle($token: String!) {
    loginWithGoogle(token: $token) {
      ${SESSION_FIELDS}
    }
  }
`;

export const useLoginWithGoogleMutation = mutationHook(LOGIN_WITH_GOOGLE_MUTATION, {
  secret: true,
  isPreLogin: true,
});
