/*
 * Fetches the shopping lists with the model id and checked state of their items. The recoveries
 * for creating, deleting and syncing read these ids.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { ShoppingListsQuery, ShoppingListsQueryVariables } from '@/api/types.generated';

export const SHOPPING_LISTS_QUERY: Operation<ShoppingListsQuery, ShoppingListsQueryVariables> = gql`
  query ShoppingLists {
    shoppingLists {
      id
      name
      items {
        checked
        modelId
      }
    }
  }
`;

export const useShoppingListsQuery = queryHook(SHOPPING_LISTS_QUERY);
