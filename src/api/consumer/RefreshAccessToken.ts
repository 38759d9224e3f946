/*
 * Exchanges a refresh token for a new access token and refresh token through a mutation hook.
 * `secret` matters here because the variables and the result both carry tokens.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { RefreshAccessTokenMutation, RefreshAccessTokenMutationVariables } from '@/api/types.generated';

export const REFRESH_ACCESS_TOKEN_MUTATION: Operation<RefreshAccessTokenMutation, RefreshAccessTokenMutationVariables> =
  gql`
    mutation RefreshAccessToken($refreshToken: String!) {
      refreshAccessToken(refreshToken: $refreshToken) {
        accessToken
        refreshToken {
          expiresIn
          token
        }
      }
    }
  `;

export const useRefreshAccessTokenMutation = mutationHook(REFRESH_ACCESS_TOKEN_MUTATION, { secret: true });
