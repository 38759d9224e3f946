import { useGetAllStoresQuery } from '@/api';
import { selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { retryOf } from '@/client/queryProgress';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useApp } from '@/state/app/AppContext';

/** In the place of what a store offers, until there's one. The retailer may have the first one taken without a question. */
export function FirstStore() {
  const { company } = useApp();
  const [, chooseStore] = useSelectedStore();
  const query = useGetAllStoresQuery({
    skip: !company?.skipInitialStep,
    onCompleted({ stores }) {
      // A chosen one may just have been on its way.
      const isChosen = stores?.some(({ id }) => id === selectedStoreIdReactiveVar());
      if (stores?.[0] && !isChosen) chooseStore(stores[0].id);
    },
  });
  const retry = retryOf({ ...query, data: query.data && (query.data.stores?.[0] ?? null) });
  return retry ? <TryAgain onPress={retry} /> : <Spinner color="gray.500" />;
}
