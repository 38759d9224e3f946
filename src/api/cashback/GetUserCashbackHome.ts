import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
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
