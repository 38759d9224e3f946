/*
 * Loads the user's active voucher, if there is one. Activating and cancelling a voucher both use
 * this query in their recoveries, so it must keep the fields they return.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { ActiveVoucherQuery, ActiveVoucherQueryVariables } from '@/api/types.generated';

export const ACTIVE_VOUCHER_QUERY: Operation<ActiveVoucherQuery, ActiveVoucherQueryVariables> = gql`
  query ActiveVoucher {
    activeVoucher {
      _id
      points
      money
      activated_at
      initial_date
      final_date
      expires_at
      unit {
        name
      }
    }
  }
`;

export const useActiveVoucherQuery = queryHook(ACTIVE_VOUCHER_QUERY);
