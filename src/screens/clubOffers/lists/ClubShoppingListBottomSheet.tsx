import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import {
  CLUB_SHOPPING_LISTS_QUERY,
  useAddItemToClubShoppingListsMutation,
  useClubShoppingListsQuery,
  useCreateClubShoppingListMutation,
} from '@/api';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useWarnOfFailure } from '@/hooks/useWarnOfFailure';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';
import { ShoppingListCreateForm } from './ShoppingListCreateForm';
import { ShoppingListUpdateList } from './ShoppingListUpdateList';

interface SheetProps {
  isOpen: boolean;
  onClose: () => void;
  productName: string;
}

/** The choice among the shopper's club lists, or the form for a new one. */
export function ClubShoppingListBottomSheet({ isOpen, onClose, productName }: SheetProps) {
  const { isLoggedIn } = useConsumer();
  const onError = useWarnOfFailure();
  const { client } = useTheme().colors;
  const [wantsNew, setWantsNew] = useState(false);
  const { data, loading, refetch } = useClubShoppingListsQuery({
    skip: !isLoggedIn,
    notifyOnNetworkStatusChange: true,
  });
  const lists = data?.clubShoppingLists;
  const showForm = wantsNew || lists?.length === 0;

  const close = () => {
    setWantsNew(false);
    onClose();
  };
  const saving = {
    refetchQueries: [CLUB_SHOPPING_LISTS_QUERY],
    onCompleted: close,
    onError,
  };
  const [create] = useCreateClubShoppingListMutation(saving);
  const [add] = useAddItemToClubShoppingListsMutation(saving);

  const title = showForm ? 'screen.shopping_lists.create_shopping_list_title' : 'screen.shopping_lists.title';
  return (
    <BottomSheetNew open={isOpen} onClose={close} title={loading ? undefined : title}>
      {loading ? (
        <ActivityIndicator
          aria-label={translate('accessibility.loading')}
          size="large"
          color={client.primary.backgroundColor}
        />
      ) : !lists ? (
        <TryAgain compact onPress={refetch} />
      ) : showForm ? (
        <ShoppingListCreateForm
          onSubmit={(name) => create({ variables: { name, items: [{ name: productName, checked: false }] } })}
        />
      ) : (
        <ShoppingListUpdateList
          lists={lists}
          onSubmit={(clubShoppingListIds) => add({ variables: { clubShoppingListIds, name: productName } })}
          onCreateNew={() => setWantsNew(true)}
        />
      )}
    </BottomSheetNew>
  );
}
