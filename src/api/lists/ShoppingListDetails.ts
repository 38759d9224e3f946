/*
 * Fetches one page of the items in a shopping list, each with its checked state and the product
 * details for the given store. The total under records comes beside the items, not inside them.
 */
import { PRODUCT_OPTION_FIELDS } from '@/api/selections';
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { ShoppingListDetailsQuery, ShoppingListDetailsQueryVariables } from '@/api/types.generated';

/**
 * PRODUCT_OPTION_FIELDS is pasted inside the product selection, so it must hold plain selections.
 * A fragment definition there would make the query invalid.
 */
export const SHOPPING_LIST_DETAILS_QUERY: Operation<ShoppingListDetailsQuery, ShoppingListDetailsQueryVariables> = gql`
  query ShoppingListDetails($shoppingListItemsId: String!, $storeId: String!, $page: Float!, $pageSize: Float!) {
    shoppingListItems(id: $shoppingListItemsId, storeId: $storeId, page: $page, pageSize: $pageSize) {
      items {
        checked
        modelId
        product {
          id
          name
          image
          quantityDescription
          price
          priceWithDiscount
          modelId
          slug
          discount
          initialWeight
          incrementalWeight
          description
          department
          departmentId
          stock
          limitSaleCart
          ${PRODUCT_OPTION_FIELDS}
        }
      }
      records
    }
  }
`;

export const useShoppingListDetailsQuery = queryHook(SHOPPING_LIST_DETAILS_QUERY);
