import type { ErrorLike } from '@apollo/client';
import { yupResolver } from '@hookform/resolvers/yup';
import { useForm } from 'react-hook-form';
import {
  useCreateClubShoppingListMutation,
  useCreateShoppingListMutation,
  useUpdateClubShoppingListMutation,
  useUpdateShoppingListMutation,
} from '@/api';
import { outcomeOf } from '@/client/errors';
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { useIsMounted } from '@/utils/useIsMounted';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { editClubLists, editOnlineLists, withoutId } from '../cachedLists';
import { isNameTaken, shoppingListNameSchema, type NamedList } from '../shoppingListName';

export interface AddShoppingListProps {
  /** The list to rename. Without it, a new one is created. */
  id?: string;
  name?: string;
  /** The lists of this side, whose names are taken. */
  lists: readonly NamedList[];
  club?: boolean;
  /** The lists that the products will be added to, besides the new one. */
  checkedLists?: string[];
  updateProductShoppingLists?: (listIds: string[]) => void;
}

export function useAddShoppingList(props: AddShoppingListProps) {
  const { id, lists, club, checkedLists = [], updateProductShoppingLists } = props;
  const { showSnackbar, showUnexpectedError, showUnexpectedWarning } = useSnackBar();
  const { handleCloseBottomSheet } = useSheetService();
  const form = useForm({
    // Not on blur too: that would clear the error about a taken name.
    mode: 'onChange',
    defaultValues: { name: props.name ?? '' },
    resolver: yupResolver(shoppingListNameSchema),
  });

  // The sheet is shared: when a late response arrives, it may show something else.
  const isMounted = useIsMounted();
  const close = () => isMounted() && handleCloseBottomSheet();

  const onError = (error: ErrorLike) => {
    const outcome = outcomeOf(error);
    // The form stays open after a refusal, because another name may work, and after a lost response, because a retry
    // first looks for the new list.
    if (outcome === 'refused') return showUnexpectedError(error);
    showUnexpectedWarning(error);
    if (outcome !== 'lost') close();
  };
  const onSaved = () => {
    showSnackbar(translate('screen.shopping_lists.validation.success_to_create'), 'success');
    close();
  };

  const [createOnline] = useCreateShoppingListMutation({
    onError,
    update: (cache, { data }) => {
      const list = data?.createShoppingList;
      if (list) editOnlineLists(cache, (lists) => [...withoutId(list.id)(lists), { ...list, items: [] }]);
    },
    onCompleted: ({ createShoppingList: list }) => {
      if (list) updateProductShoppingLists?.([...checkedLists, list.id]);
      onSaved();
    },
  });
  const [createClub] = useCreateClubShoppingListMutation({
    onError,
    update: (cache, { data }) => {
      const list = data?.createClubShoppingList;
      if (list) editClubLists(cache, (lists) => [...withoutId(list.id)(lists), { ...list, items: [] }]);
    },
    onCompleted: onSaved,
  });
  const [renameOnline] = useUpdateShoppingListMutation({
    onError,
    update: (cache, _, { variables }) => {
      if (!variables) return;
      cache.modify({ id: cache.identify({ __typename: 'ShoppingList', id }), fields: { name: () => variables.name } });
    },
    onCompleted: onSaved,
  });
  const [renameClub] = useUpdateClubShoppingListMutation({ onError, onCompleted: onSaved });

  const save = ({ name }: { name: string }) => {
    if (isNameTaken(name, lists, id))
      return form.setError('name', { message: translate('screen.shopping_lists.validation.repeated_name') });
    if (!id) return club ? createClub({ variables: { name, items: [] } }) : createOnline({ variables: { name } });
    return club
      ? renameClub({ variables: { updateClubShoppingListId: id, name } })
      : renameOnline({ variables: { updateShoppingListId: id, name } });
  };

  const [handleSubmit, isLoading] = useSingleRun(() => form.handleSubmit(save)());

  return { form, handleSubmit, isLoading };
}
