/*
 * Loads the user's lucky numbers for one raffle. The operation's name is singular, but the field
 * is `getUserLuckyNumbers`, and results must be read under that name.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { GetUserLuckyNumberQuery, GetUserLuckyNumberQueryVariables } from '@/api/types.generated';

export const GET_USER_LUCKY_NUMBER_QUERY: Operation<GetUserLuckyNumberQuery, GetUserLuckyNumberQueryVariables> = gql`
  query GetUserLuckyNumber($raffle_id: ID!) {
    getUserLuckyNumbers(raffle_id: $raffle_id) {
      number
      coupon_id
      created_at
    }
  }
`;

export const useGetUserLuckyNumberQuery = queryHook(GET_USER_LUCKY_NUMBER_QUERY);
