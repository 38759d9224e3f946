/*
 * Loads the purchases behind the savings summary, page by page. The `purchase_id` of each is what
 * `ECONOMIZOMETER_ITEMS_QUERY` needs to list its products.
 */
import { gql } from '@/client/gql';
import { paginatedQueryHook, type Operation } from '@/client/operations';
import type { EconomizometerPurchasesQuery, EconomizometerPurchasesQueryVariables } from '@/api/types.generated';
import { PURCHASE_FRAGMENT } from './PurchaseFragment';

/**
 * The list is called `purchases` here, not `items` as in most paged answers.
 */
export const ECONOMIZOMETER_PURCHASES_QUERY: Operation<
  EconomizometerPurchasesQuery,
  EconomizometerPurchasesQueryVariables
> = gql`
  query EconomizometerPurchases($page: Int!, $pageSize: Int!) {
    economizometerPurchases(page: $page, pageSize: $pageSize) {
      page
      records
      purchases {
        ...PurchaseFragment
      }
    }
  }
  ${PURCHASE_FRAGMENT}
`;

export const useEconomizometerPurchasesPaginatedQuery = paginatedQueryHook(ECONOMIZOMETER_PURCHASES_QUERY);
