/*
 * Loads the retailer flags with their names and selector logos; the default field marks the one to
 * preselect.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { RetailerFlagsQuery, RetailerFlagsQueryVariables } from '@/api/types.generated';

export const RETAILER_FLAGS_QUERY: Operation<RetailerFlagsQuery, RetailerFlagsQueryVariables> = gql`
  query RetailerFlags {
    retailerFlags {
      default
      id
      logoSelectorRetailerFlag
      name
    }
  }
`;

export const useRetailerFlagsQuery = queryHook(RETAILER_FLAGS_QUERY);
