/*
 * Reads the points vouchers through a hook without variables; the list is always an array, but
 * single entries can be null.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { VouchersQuery, VouchersQueryVariables } from '@/api/types.generated';

export const VOUCHER_QUERY: Operation<VouchersQuery, VouchersQueryVariables> = gql`
  query Vouchers {
    vouchers {
      _id
      points
      money
      initial_date
      final_date
      expires_at
    }
  }
`;

export const useVouchersQuery = queryHook(VOUCHER_QUERY);
