/*
 * Loads the products of a single group in a raffle, page by page, with image and name.
 */
import { gql } from '@/client/gql';
import { paginatedQueryHook, type Operation } from '@/client/operations';
import type { RaffleProductGroupProductsQuery, RaffleProductGroupProductsQueryVariables } from '@/api/types.generated';

/**
 * `$productGroupUuid` is what `RAFFLE_PRODUCTS_GROUP_FRAGMENT` returns as `id`. The argument it
 * fills is spelled `productGroupUUID`, so the two spellings aren't interchangeable.
 */
export const RAFFLE_PRODUCT_GROUP_PRODUCTS_QUERY: Operation<
  RaffleProductGroupProductsQuery,
  RaffleProductGroupProductsQueryVariables
> = gql`
  query RaffleProductGroupProducts($page: Int!, $pageSize: Int!, $raffleId: ID!, $productGroupUuid: ID!) {
    raffleProductGroupProducts(
      page: $page
      pageSize: $pageSize
      raffleId: $raffleId
      productGroupUUID: $productGroupUuid
    ) {
      page
      records
      items {
        image
        name
      }
    }
  }
`;

export const useRaffleProductGroupProductsPaginatedQuery = paginatedQueryHook(RAFFLE_PRODUCT_GROUP_PRODUCTS_QUERY);
