/*
 * Adds one product to chosen club lists, or to a new list, from a bottom sheet. The hook owns the
 * query, both mutations and the choice between form and rows; the component turns that state into
 * one of four views. The mutations share their callbacks: a success closes the sheet, while an
 * error shows a warning and leaves it open for another try.
 */
import { useState } from 'react';
import {
  useAddItemToClubShoppingListsMutation,
  useClubShoppingListsQuery,
  useCreateClubShoppingListMutation,
} from '@/api';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { ShoppingListCreateForm } from './ShoppingListCreateForm';
import { ShoppingListUpdateList } from './ShoppingListUpdateList';

interface SheetProps {
  isOpen: boolean;
  onClose: () => void;
  productName: string;
}

/** Holds the sheet's state. It stays mounted while the sheet is closed: a reopened one still shows a save in flight. */
function useClubShoppingListBottomSheet({ onClose, productName }: SheetProps) {
  const { showUnexpectedWarning } = useSnackBar();
  const [isCreating, setIsCreating] = useState(false);
  // `notifyOnNetworkStatusChange` turns `loading` on again during a refetch, so that a retry after
  // a failure replaces `TryAgain` with the spinner.
  const { data, loading: isFetching, refetch } = useClubShoppingListsQuery({ notifyOnNetworkStatusChange: true });
  const lists = data?.clubShoppingLists;
  // A refetch keeps the rows, and so their ticks.
  const loading = isFetching && !lists;

  // Resetting `isCreating` makes the next opening start from the lists again, if there are any.
  const close = () => {
    setIsCreating(false);
    onClose();
  };
  // `close` also runs for a save that completes after the sheet was closed and reopened, and then
  // closes it again.
  const callbacks = { onCompleted: close, onError: showUnexpectedWarning };
  const [create] = useCreateClubShoppingListMutation(callbacks);
  const [add] = useAddItemToClubShoppingListsMutation(callbacks);
  // Creating and adding share this runner, so `saving` covers both views.
  const [save, saving] = useSingleRun((send: () => Promise<unknown>) => send());

  return {
    lists,
    loading,
    saving,
    refetch,
    close,
    showForm: isCreating || lists?.length === 0,
    onCreateNew: () => setIsCreating(true),
    onSave: (name: string) =>
      save(() => create({ variables: { name, items: [{ name: productName, checked: false }] } })),
    onSaveList: (clubShoppingListIds: string[]) =>
      save(() => add({ variables: { clubShoppingListIds, name: productName } })),
  };
}

/** Lets a logged-in shopper choose among their club lists, or create one. */
export function ClubShoppingListBottomSheet(props: SheetProps) {
  const { lists, loading, saving, showForm, ...sheet } = useClubShoppingListBottomSheet(props);
  const title = showForm ? 'screen.shopping_lists.create_shopping_list_title' : 'screen.shopping_lists.title';
  // The order of the checks matters: missing lists mean a failure only once loading is ruled out.
  // A shopper with an empty array of lists gets the form at once, without pressing anything to
  // create one.
  return (
    <BottomSheetNew open={props.isOpen} onClose={sheet.close} label={title} title={loading ? undefined : title}>
      {loading ? (
        <Spinner />
      ) : !lists ? (
        <TryAgain compact onPress={sheet.refetch} />
      ) : showForm ? (
        <ShoppingListCreateForm saving={saving} onSubmit={sheet.onSave} />
      ) : (
        <ShoppingListUpdateList
          list={lists}
          saving={saving}
          onSubmit={sheet.onSaveList}
          onCreateNew={sheet.onCreateNew}
        />
      )}
    </BottomSheetNew>
  );
}
