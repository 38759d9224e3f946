/*
 * Loads only the total discount, from the same field as `ECONOMIZOMETER_QUERY`, for places that
 * don't need the rest of the summary.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { HomeEconomizometerQuery, HomeEconomizometerQueryVariables } from '@/api/types.generated';

export const HOME_ECONOMIZOMETER_QUERY: Operation<HomeEconomizometerQuery, HomeEconomizometerQueryVariables> = gql`
  query HomeEconomizometer {
    economizometer {
      total_discount
    }
  }
`;

export const useHomeEconomizometerQuery = queryHook(HOME_ECONOMIZOMETER_QUERY);
