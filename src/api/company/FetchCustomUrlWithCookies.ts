/*
 * Requests a custom URL together with the cookies that go with it, for a given integration type.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type {
  FetchCustomUrlWithCookiesMutation,
  FetchCustomUrlWithCookiesMutationVariables,
} from '@/api/types.generated';

/**
 * The variable here is integration_type, while the mutation without cookies calls it
 * integrationType, so variables can't be passed unchanged between the two.
 */
export const FETCH_CUSTOM_URL_WITH_COOKIES_MUTATION: Operation<
  FetchCustomUrlWithCookiesMutation,
  FetchCustomUrlWithCookiesMutationVariables
> = gql`
  mutation FetchCustomUrlWithCookies($integration_type: CustomUrlType!) {
    fetchCustomUrlWithCookies(integration_type: $integration_type) {
      url
      cookies
    }
  }
`;

export const useFetchCustomUrlWithCookiesMutation = mutationHook(FETCH_CUSTOM_URL_WITH_COOKIES_MUTATION);
