/*
 * Loads the user's savings summary: total spent, total discount, number of purchases and last
 * update. It takes no variables.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { EconomizometerQuery, EconomizometerQueryVariables } from '@/api/types.generated';

export const ECONOMIZOMETER_QUERY: Operation<EconomizometerQuery, EconomizometerQueryVariables> = gql`
  query Economizometer {
    economizometer {
      total_spend
      total_discount
      num_purchases
      last_update
    }
  }
`;

export const useEconomizometerQuery = queryHook(ECONOMIZOMETER_QUERY);
