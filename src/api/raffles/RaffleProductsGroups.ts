/*
 * Loads the product groups of a raffle page by page, each with the fields of the shared fragment.
 */
import { gql } from '@/client/gql';
import { paginatedQueryHook, type Operation } from '@/client/operations';
import type { RaffleProductsGroupsQuery, RaffleProductsGroupsQueryVariables } from '@/api/types.generated';
import { RAFFLE_PRODUCTS_GROUP_FRAGMENT } from './RaffleProductGroupFragment';

/**
 * The spread uses the name inside the fragment, `RaffleProductGroupFragment`, and not that of the
 * constant, which is interpolated to bring in the definition.
 */
export const RAFFLE_PRODUCTS_GROUPS_QUERY: Operation<RaffleProductsGroupsQuery, RaffleProductsGroupsQueryVariables> =
  gql`
    query RaffleProductsGroups($page: Int!, $pageSize: Int!, $raffleId: ID!) {
      raffleProductGroups(page: $page, pageSize: $pageSize, raffleId: $raffleId) {
        page
        records
        items {
          ...RaffleProductGroupFragment
        }
      }
    }
    ${RAFFLE_PRODUCTS_GROUP_FRAGMENT}
  `;

export const useRaffleProductsGroupsPaginatedQuery = paginatedQueryHook(RAFFLE_PRODUCTS_GROUPS_QUERY);
