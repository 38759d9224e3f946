/*
 * Loads the products of a raffle page by page, whatever group they may belong to. Unlike the query
 * for a single group, it also selects the `type` of each item.
 */
import { gql } from '@/client/gql';
import { paginatedQueryHook, type Operation } from '@/client/operations';
import type { RaffleProductsQuery, RaffleProductsQueryVariables } from '@/api/types.generated';

export const RAFFLE_PRODUCTS_QUERY: Operation<RaffleProductsQuery, RaffleProductsQueryVariables> = gql`
  query RaffleProducts($page: Int!, $pageSize: Int!, $raffleId: ID!) {
    raffleProducts(page: $page, pageSize: $pageSize, raffleId: $raffleId) {
      items {
        image
        name
        type
      }
      page
      records
    }
  }
`;

export const useRaffleProductsPaginatedQuery = paginatedQueryHook(RAFFLE_PRODUCTS_QUERY);
