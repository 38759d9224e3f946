import { useRef } from 'react';
import {
  useAddShoppingListToCartMutation,
  useDeleteClubShoppingListMutation,
  useDeleteShoppingListMutation,
} from '@/api';
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { editClubLists, editOnlineLists, without } from '@/components/lists/cachedLists';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useAddition } from '@/state/cart/useAddition';
import { useCartToFill } from '@/state/cart/useCartToFill';
import { translate } from '@/translations';

/** What is done with a list as a whole. */
export function useShoppingListsList(club: boolean) {
  const { showBottomSheetAction } = useSheetService();
  const { showSnackbar, warnUnexpected } = useSnackBar();
  const [deleteOnline] = useDeleteShoppingListMutation({ onError: warnUnexpected });
  const [deleteClub] = useDeleteClubShoppingListMutation({ onError: warnUnexpected });
  const cartToFill = useCartToFill();
  const { putIntoCart, onError } = useAddition(warnUnexpected);
  const [addToCart] = useAddShoppingListToCartMutation({
    onError,
    onCompleted: () => showSnackbar(translate('screen.shopping_lists.added_to_cart'), 'success'),
  });

  /** Lists on their way into the cart. Nothing on the screen says so, so a second press must not add them again. */
  const underWay = useRef(new Set<string>());
  const addOnce = async (shoppingListId: string) => {
    const storeId = cartToFill()?.storeId;
    if (!storeId || underWay.current.has(shoppingListId)) return;
    underWay.current.add(shoppingListId);
    await putIntoCart(() => addToCart({ variables: { shoppingListId, storeId } }));
    underWay.current.delete(shoppingListId);
  };

  const removeClubList = async (id: string) =>
    void deleteClub({
      variables: { deleteClubShoppingListId: id },
      update: (cache) => editClubLists(cache, without(id)),
    });
  const removeOnlineList = (id: string) =>
    deleteOnline({
      variables: { deleteShoppingListId: id },
      optimisticResponse: { deleteShoppingList: { __typename: 'SuccessResponse', success: 'deleted' } },
      update: (cache) => editOnlineLists(cache, without(id)),
    });

  return {
    deleteShoppingList: (id: string) =>
      showBottomSheetAction({
        title: 'screen.shopping_lists.delete_shopping_list_title',
        buttonTitle: 'component.button.delete',
        backgroundButton: 'secondary',
        action: () => (club ? removeClubList(id) : removeOnlineList(id)),
      }),
    addShoppingListToCart: (shoppingListId: string) => void addOnce(shoppingListId),
  };
}
