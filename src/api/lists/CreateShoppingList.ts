import { gql } from '@/client/gql';
import { mutationHook, type Operation } from '@/client/operations';
import type { CreateShoppingListMutation, CreateShoppingListMutationVariables } from '@/api/types.generated';

export const CREATE_SHOPPING_LIST_MUTATION: Operation<CreateShoppingListMutation, CreateShoppingListMutationVariables> =
  gql`
    mutation CreateShoppingList($name: String!) {
      createShoppingList(name: $name) {
        id
        name
      }
    }
  `;

export const useCreateShoppingListMutation = mutationHook(CREATE_SHOPPING_LIST_MUTATION);
