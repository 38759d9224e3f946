import { gql } from '@/client/gql';
import { mutationHook, neverRefused, type Operation } from '@/client/operations';
import type { UpdateShoppingListItemsMutation, UpdateShoppingListItemsMutationVariables } from '@/api/types.generated';

export const UPDATE_SHOPPING_LIST_ITEMS_MUTATION: Operation<
  UpdateShoppingListItemsMutation,
  UpdateShoppingListItemsMutationVariables
> = gql`
  mutation UpdateShoppingListItems($shoppingListId: String!, $items: [ShoppingListItemInput!]!) {
    updateShoppingListItems(shoppingListId: $shoppingListId, items: $items) {
      id
      consumerId
      name
      items {
        modelId
        checked
      }
      createdAt
      updatedAt
    }
  }
`;

/** It replaces all items, so it isn't resent as it was: another phone may have changed them since. */
export const useUpdateShoppingListItemsMutation = mutationHook(UPDATE_SHOPPING_LIST_ITEMS_MUTATION, {
  refusal: neverRefused,
});
