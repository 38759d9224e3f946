/*
 * Loads the products of one purchase with their quantities, prices and discounts. Both hooks use
 * the same document, so even the one without paging has to pass `page` and `pageSize`.
 */
import { gql } from '@/client/gql';
import { paginatedQueryHook, queryHook, type Operation } from '@/client/operations';
import type { EconomizometerItemsQuery, EconomizometerItemsQueryVariables } from '@/api/types.generated';

/**
 * `$purchaseId` fills the argument `purchase_id`, the name that the results use too.
 */
export const ECONOMIZOMETER_ITEMS_QUERY: Operation<EconomizometerItemsQuery, EconomizometerItemsQueryVariables> = gql`
  query EconomizometerItems($purchaseId: String!, $pageSize: Int!, $page: Int!) {
    economizometerItems(purchase_id: $purchaseId, pageSize: $pageSize, page: $page) {
      items {
        purchase_id
        product_name
        num_items
        unit_value
        total_value
        discount_value
        measure_unit
      }
      records
      page
    }
  }
`;

export const useEconomizometerItemsQuery = queryHook(ECONOMIZOMETER_ITEMS_QUERY);
export const useEconomizometerItemsPaginatedQuery = paginatedQueryHook(ECONOMIZOMETER_ITEMS_QUERY);
