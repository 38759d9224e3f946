/*
 * Reads the full cashback balance, including its lock and next expiration. It is listed in
 * `BALANCE_QUERIES`, so an activation refetches it together with the shorter home query.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { GetUserCashbackQuery, GetUserCashbackQueryVariables } from '@/api/types.generated';

export const GET_USER_CASHBACK_QUERY: Operation<GetUserCashbackQuery, GetUserCashbackQueryVariables> = gql`
  query GetUserCashback {
    getUserCashback {
      activated_amount
      inactivated_amount
      is_locked
      activated_at
      next_expiration {
        date
        value
      }
    }
  }
`;

export const useGetUserCashbackQuery = queryHook(GET_USER_CASHBACK_QUERY);
