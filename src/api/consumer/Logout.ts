/*
 * Ends a session by its refresh token. `acceptsPassword` also sends this document, without
 * `pushToken`, to close the session that its check opened.
 */
import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { LogoutMutation, LogoutMutationVariables } from '@/api/types.generated';

export const LOGOUT_MUTATION: Operation<LogoutMutation, LogoutMutationVariables> = gql`
  mutation Logout($refreshToken: String!, $pushToken: String) {
    logout(refreshToken: $refreshToken, pushToken: $pushToken) {
      message
    }
  }
`;

export const useLogoutMutation = mutationHook(LOGOUT_MUTATION, {
  secret: true,
  isBackground: true,
  refusal: neverRefused,
});
