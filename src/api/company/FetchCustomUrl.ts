/*
 * Requests a custom URL for an integration type, as a mutation rather than a query.
 */
import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { FetchCustomUrlMutation, FetchCustomUrlMutationVariables } from '@/api/types.generated';

/**
 * fetchCustomUrl has no selection set because it returns a plain value. The variable is
 * integrationType, though the argument it fills is integration_type.
 */
export const FETCH_CUSTOM_URL_MUTATION: Operation<FetchCustomUrlMutation, FetchCustomUrlMutationVariables> = gql`
  mutation FetchCustomUrl($integrationType: CustomUrlType!) {
    fetchCustomUrl(integration_type: $integrationType)
  }
`;

export const useFetchCustomUrlMutation = mutationHook(FETCH_CUSTOM_URL_MUTATION);
