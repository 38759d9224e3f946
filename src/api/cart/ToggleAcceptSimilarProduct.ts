/*
 * Switches whether a similar product is accepted in place of a cart item. It must not be marked
 * idempotent as setting remarks is: a second toggle would undo the first one.
 */
import { gql } from '@/client/gql';
import { mutationHook, refusedUnless, type Operation } from '@/client/operations';
import type {
  ToggleAcceptSimilarProductMutation,
  ToggleAcceptSimilarProductMutationVariables,
} from '@/api/types.generated';

export const TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION: Operation<
  ToggleAcceptSimilarProductMutation,
  ToggleAcceptSimilarProductMutationVariables
> = gql`
  mutation ToggleAcceptSimilarProduct($data: CartItemToggleSimilarInput!) {
    toggleAcceptSimilarProduct(data: $data) {
      message
    }
  }
`;

export const useToggleAcceptSimilarProductMutation = mutationHook(TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION, {
  refusal: refusedUnless('success'),
});
