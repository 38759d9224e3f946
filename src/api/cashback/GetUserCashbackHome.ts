import { cacheAccess } from '@/client/cache';
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import { GET_USER_CASHBACK_QUERY } from './GetUserCashback';
import type { GetUserCashbackHomeQuery, GetUserCashbackHomeQueryVariables } from '@/api/types.generated';

export const GET_USER_CASHBACK_HOME_QUERY: Operation<GetUserCashbackHomeQuery, GetUserCashbackHomeQueryVariables> = gql`
  query GetUserCashbackHome {
    getUserCashback {
      activated_amount
      inactivated_amount
    }
  }
`;

export const useGetUserCashbackHomeQuery = queryHook(GET_USER_CASHBACK_HOME_QUERY);

/** Every query that selects the balance. */
export const BALANCE_QUERIES = [GET_USER_CASHBACK_QUERY, GET_USER_CASHBACK_HOME_QUERY];

/** Writes a mutation's amounts to the cached balance, which is then right even if the refetch fails. */
export function writeCashbackAmounts(getUserCashback: GetUserCashbackHomeQuery['getUserCashback'] | undefined) {
  if (getUserCashback)
    cacheAccess.writeQuery(GET_USER_CASHBACK_HOME_QUERY, { getUserCashback } as GetUserCashbackHomeQuery);
}
