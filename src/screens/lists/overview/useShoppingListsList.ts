import {
  useAddShoppingListToCartMutation,
  useDeleteClubShoppingListMutation,
  useDeleteShoppingListMutation,
} from '@/api';
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { editClubLists, editOnlineLists, without } from '@/components/lists/cachedLists';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { isDeleted } from '../isDeleted';

/** What is done with a list as a whole. */
export function useShoppingListsList(club: boolean) {
  const [store] = useSelectedStore();
  const { showBottomSheetAction } = useSheetService();
  const { showSnackbar, warnUnexpected } = useSnackBar();
  const [deleteOnline] = useDeleteShoppingListMutation({ onError: warnUnexpected });
  const [deleteClub] = useDeleteClubShoppingListMutation({ onError: warnUnexpected });
  const [addToCart] = useAddShoppingListToCartMutation({
    onError: warnUnexpected,
    onCompleted: () => showSnackbar(translate('screen.shopping_lists.added_to_cart'), 'success'),
  });

  const removeClubList = async (id: string) =>
    void deleteClub({
      variables: { deleteClubShoppingListId: id },
      update: (cache, { data }) => isDeleted(data?.deleteClubShoppingList) && editClubLists(cache, without(id)),
      onCompleted: (data) => isDeleted(data.deleteClubShoppingList) || warnUnexpected(),
    });
  const removeOnlineList = (id: string) =>
    deleteOnline({
      variables: { deleteShoppingListId: id },
      optimisticResponse: { deleteShoppingList: { __typename: 'SuccessResponse', success: 'deleted' } },
      update: (cache, { data }) => isDeleted(data?.deleteShoppingList) && editOnlineLists(cache, without(id)),
      onCompleted: (data) => isDeleted(data.deleteShoppingList) || warnUnexpected(),
    });

  return {
    deleteShoppingList: (id: string) =>
      showBottomSheetAction({
        title: 'screen.shopping_lists.delete_shopping_list_title',
        buttonTitle: 'component.button.delete',
        backgroundButton: 'secondary',
        action: () => (club ? removeClubList(id) : removeOnlineList(id)),
      }),
    addShoppingListToCart: (shoppingListId: string) =>
      void addToCart({ variables: { shoppingListId, storeId: store?.ecommerceId ?? '' } }),
  };
}
