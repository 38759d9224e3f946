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

/** Lives as long as the button: a save that is on its way still counts when the sheet is opened again. */
function useClubShoppingListBottomSheet({ onClose, productName }: SheetProps) {
  const { warnUnexpected } = useSnackBar();
  const [wantsNew, setWantsNew] = useState(false);
  const { data, loading: isAsking, refetch } = useClubShoppingListsQuery({ notifyOnNetworkStatusChange: true });
  const lists = data?.clubShoppingLists;
  // A refresh keeps the rows, and so their ticks.
  const loading = isAsking && !lists;

  const close = () => {
    setWantsNew(false);
    onClose();
  };
  const afterwards = { onCompleted: close, onError: warnUnexpected };
  const [create] = useCreateClubShoppingListMutation(afterwards);
  const [add] = useAddItemToClubShoppingListsMutation(afterwards);
  const [save, saving] = useSingleRun((send: () => Promise<unknown>) => send());

  return {
    lists,
    loading,
    saving,
    refetch,
    close,
    showForm: wantsNew || lists?.length === 0,
    onCreateNew: () => setWantsNew(true),
    onSave: (name: string) =>
      save(() => create({ variables: { name, items: [{ name: productName, checked: false }] } })),
    onSaveList: (clubShoppingListIds: string[]) =>
      save(() => add({ variables: { clubShoppingListIds, name: productName } })),
  };
}

/** The choice among a logged-in shopper's club lists, or the form for a new one. */
export function ClubShoppingListBottomSheet(props: SheetProps) {
  const { lists, loading, saving, showForm, ...sheet } = useClubShoppingListBottomSheet(props);
  const title = showForm ? 'screen.shopping_lists.create_shopping_list_title' : 'screen.shopping_lists.title';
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
