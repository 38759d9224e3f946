/*
 * Holds the logic of the store picker: it queries the stores for the route's params, keeps the
 * chosen state and city, and derives the lists from both on every render. A selection, whether by
 * press or because a single store came back, goes through selectStore; the shop opens from an
 * effect once the selected store has an id.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { useGetAllStoresQuery } from '@/api';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { nearestItemFirst, type Place } from '@/components/stores/places';
import { useNavigator } from '@/hooks/useNavigator';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useLocation } from '@/state/location/LocationProvider';
import { currentLanguage } from '@/translations';
import { toPoint } from '@/utils/geo';
import { requiredContext } from '@/utils/requiredContext';
import { citiesOf, statesOf, storesIn } from '../storePlaces';
import { emptyMessageFor, searchVariables } from './storeSearch';

const [StoresContext, useStores] = requiredContext<ReturnType<typeof useStorePicker>>('StoresProvider');
export { useStores };

/** Finds the stores for the route's params, narrows them down, and opens the shop once one is selected. */
export function StoresProvider({ children }: { children: ReactNode }) {
  return <StoresContext value={useStorePicker()}>{children}</StoresContext>;
}

const byLocale = (a: string, b: string) => a.localeCompare(b, currentLanguage());

function useStorePicker() {
  const { params, navigate, back } = useNavigator<'select_store'>();
  const { position } = useLocation();
  const { showFailure } = useSnackBar();
  const [selectedStore, selectStore] = useSelectedStore();
  const [{ state, city }, setPlace] = useState<Place>({});

  const variables = searchVariables(params);
  // With notifyOnNetworkStatusChange, loading turns true again during a retry, so hasError drops
  // and the list can show that it is loading.
  const { data, loading, error, refetch } = useGetAllStoresQuery({
    variables,
    notifyOnNetworkStatusChange: true,
    onCompleted: ({ stores }) => void (stores?.length === 1 && selectStore(stores[0]!.id)),
    onError: showFailure,
  });
  const stores = data?.stores ?? [];
  // The shopper's own position wins over the searched coordinates. With neither, stores have no
  // distance and hasLocation is false.
  const from = position?.coords ?? (variables.coordinates ? toPoint(variables.coordinates) : undefined);

  // An effect event sees the latest navigate without being a dependency, so the effect runs again
  // only when the selected id changes.
  const openShop = useEffectEvent(() => navigate('tab_menu', { screen: 'tab_home' }));
  useEffect(() => {
    if (selectedStore?.id) openShop();
  }, [selectedStore?.id]);

  const cityList = citiesOf(stores, state, byLocale);
  useGoBack(
    () => {
      // A state with one city skipped the city list on the way in, so Back must skip it too and
      // clear both choices.
      if (city !== undefined && cityList.length > 1) setPlace({ state });
      else if (state !== undefined) setPlace({});
      else back();
    },
    { backButtonColor: 'black' },
  );

  // An empty string is a valid state or city, hence the comparisons with undefined. With five
  // stores, {} lists states, a state alone lists cities, and a city lists stores; with one store
  // or none, the store list shows at once.
  return {
    listType: stores.length <= 1 || city !== undefined ? 'stores' : state === undefined ? 'states' : 'cities',
    stateList: statesOf(stores, byLocale),
    cityList,
    storeList: storesIn(stores, { state, city }, from).sort(nearestItemFirst),
    emptyMessage: emptyMessageFor(params),
    fetched: stores.length > 0 || !loading,
    hasLocation: from !== undefined,
    hasError: Boolean(error) && !loading,
    onRetry: refetch,
    /** A state with one city leads straight to its stores. */
    onStatePress: (chosen: string) => {
      // Two entries are enough to tell whether there is a choice: a second one leaves the city
      // open, otherwise the first is taken.
      const [first, second] = citiesOf(stores, chosen);
      setPlace({ state: chosen, city: second ? undefined : first?.name });
    },
    onCityPress: (chosen: string) => setPlace({ state, city: chosen }),
    onStorePress: ({ id }: { id: string }) => selectStore(id),
  } as const;
}
