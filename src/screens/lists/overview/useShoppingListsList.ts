/*
 * Carries out what the menu of a list's row offers. A deletion is confirmed in a bottom sheet
 * first, then runs the club's or the online shop's mutation and takes the list out of the cached
 * ones, with no refetch. Adding to the cart needs a cart with a store, and runs once per list at a
 * time.
 */
import { useRef } from 'react';
import {
  useAddShoppingListToCartMutation,
  useDeleteClubShoppingListMutation,
  useDeleteShoppingListMutation,
} from '@/api';
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { editClubLists, editOnlineLists, withoutId } from '@/components/lists/cachedLists';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useBulkAddToCart } from '@/state/cart/useBulkAddToCart';
import { useRequireCart } from '@/state/cart/useRequireCart';
import { translate } from '@/translations';

/** Deletes a list, or adds all of it to the cart. */
export function useShoppingListsList(club: boolean) {
  const { showBottomSheetAction } = useSheetService();
  const { showSnackbar, showUnexpectedWarning } = useSnackBar();
  const [deleteOnline] = useDeleteShoppingListMutation({ onError: showUnexpectedWarning });
  const [deleteClub] = useDeleteClubShoppingListMutation({ onError: showUnexpectedWarning });
  const requireCart = useRequireCart();
  const { runAddition, onError } = useBulkAddToCart(showUnexpectedWarning);
  const [addToCart] = useAddShoppingListToCartMutation({
    onError,
    onCompleted: () => showSnackbar(translate('screen.shopping_lists.added_to_cart'), 'success'),
  });

  /** Lists that are being added to the cart. Nothing on screen shows it, so a second press mustn't add them again. */
  const pendingIds = useRef(new Set<string>());
  // The ID is noted in a ref, not in state, because a quick second press has to see it before any
  // render. Different lists don't block each other.
  const addOnce = async (shoppingListId: string) => {
    const storeId = requireCart()?.storeId;
    if (!storeId || pendingIds.current.has(shoppingListId)) return;
    pendingIds.current.add(shoppingListId);
    await runAddition(() => addToCart({ variables: { shoppingListId, storeId } }));
    // From here on, a new press may add the same list again.
    pendingIds.current.delete(shoppingListId);
  };

  const removeClubList = async (id: string) =>
    void deleteClub({
      variables: { deleteClubShoppingListId: id },
      // Without an optimistic response, this runs once the back end has answered, so the row stays
      // until then.
      update: (cache) => editClubLists(cache, withoutId(id)),
    });
  const removeOnlineList = (id: string) =>
    deleteOnline({
      variables: { deleteShoppingListId: id },
      optimisticResponse: { deleteShoppingList: { __typename: 'SuccessResponse', success: 'deleted' } },
      // Runs twice: at once with the optimistic response, so that the row disappears without a
      // wait, and again with the real one. If the request fails, Apollo drops the optimistic edit
      // and the list is back.
      update: (cache) => editOnlineLists(cache, withoutId(id)),
    });

  return {
    deleteShoppingList: (id: string) =>
      showBottomSheetAction({
        title: 'screen.shopping_lists.delete_shopping_list_title',
        buttonTitle: 'component.button.delete',
        backgroundButton: 'secondary',
        // Only called once the shopper has confirmed in the sheet.
        action: () => (club ? removeClubList(id) : removeOnlineList(id)),
      }),
    addShoppingListToCart: (shoppingListId: string) => void addOnce(shoppingListId),
  };
}
