import { useGetAllStoresQuery } from '@/api';
import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { retryOf } from '@/client/queryProgress';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useApp } from '@/state/app/AppContext';

/**
 * Shows in place of a store's content until one is selected. If the retailer skips the initial step, the first one is
 * selected without asking.
 */
export function FirstStore() {
  const { company } = useApp();
  const [, chooseStore] = useSelectedStore();
  const query = useGetAllStoresQuery({
    skip: !company?.skipInitialStep,
    onCompleted({ stores }) {
      // The shopper may have chosen one before, whose record only arrives with this list.
      const isChosen = stores?.some(({ id }) => id === selectedStoreIdReactiveVar());
      if (stores?.[0] && !isChosen) chooseStore(stores[0].id);
    },
  });
  const retry = retryOf({ ...query, data: query.data && (query.data.stores?.[0] ?? null) });
  return retry ? <TryAgain onPress={retry} /> : <Spinner color="gray.500" />;
}
