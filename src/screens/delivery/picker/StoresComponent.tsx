import { useEffect, useEffectEvent, useState } from 'react';
import { useGetAllStoresQuery } from '@/api';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { ListItem } from '@/components/ListItem/ListItem';
import { PlaceList } from '@/components/stores/PlaceList/PlaceList';
import { nearestFirst, type Group, type Place } from '@/components/stores/places';
import { StoreItem } from '@/components/stores/StoreItem/StoreItem';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useNavigator } from '@/hooks/useNavigator';
import { useSelectedStore } from '@/hooks/useSelectedStore';
import { useTellFailure } from '@/hooks/useTellFailure';
import { LocationProvider, useLocation } from '@/state/location/LocationProvider';
import { currentLanguage, translate } from '@/translations';
import { toPoint } from '@/utils/geo';
import { citiesOf, statesOf, storesIn } from '../storePlaces';
import { nothingFound, searchVariables } from './storeSearch';

/** Where the online shop's store is chosen: by state, then city, then the nearest first. */
export const StoresComponent = () => (
  <LocationProvider>
    <StoresScreen />
  </LocationProvider>
);

const byLocale = (a: string, b: string) => a.localeCompare(b, currentLanguage());

function StoresScreen() {
  const { params, navigate, back } = useNavigator<'select_store'>();
  const { position } = useLocation();
  const tellFailure = useTellFailure();
  const [selectedStore, selectStore] = useSelectedStore();
  const [{ state, city }, setPlace] = useState<Place>({});

  const variables = searchVariables(params);
  const { data, loading, error, refetch } = useGetAllStoresQuery({
    variables,
    notifyOnNetworkStatusChange: true,
    onCompleted: ({ stores }) => void (stores?.length === 1 && selectStore(stores[0]!.id)),
    onError: tellFailure,
  });
  const stores = data?.stores ?? [];
  const from = position?.coords ?? (variables.coordinates ? toPoint(variables.coordinates) : undefined);

  const openShop = useEffectEvent(() => navigate('tab_menu', { screen: 'tab_home' }));
  useEffect(() => {
    if (selectedStore?.id) openShop();
  }, [selectedStore?.id]);

  const cities = citiesOf(stores, state, byLocale);
  const chooseState = (chosen: string) => {
    const [first, second] = citiesOf(stores, chosen);
    setPlace({ state: chosen, city: second ? undefined : first?.name });
  };
  useGoBack(
    () => {
      if (city !== undefined && cities.length > 1) setPlace({ state });
      else if (state !== undefined) setPlace({});
      else back();
    },
    { backButtonColor: 'black' },
  );

  const searchLabel = translate('accessibility.screen.select_store.components.search');
  const frame = { bgStatusBar: 'white', searchTestID: searchLabel } as const;

  // The keys give each level an empty search.
  if (stores.length <= 1 || city !== undefined)
    return (
      <PlaceList
        key="stores"
        {...frame}
        title="screen.select_store.title"
        placeholder="screen.select_store.search_placeholder"
        items={storesIn(stores, { state, city }, from)
          .sort(nearestFirst)
          .map((entry) => ({ ...entry, name: entry.store.name ?? '' }))}
        loading={loading && stores.length === 0}
        failure={error && !loading && <TryAgain onPress={refetch} />}
        empty="screen.select_store.empty"
        emptyUnsearched={nothingFound(params)}
        keyExtractor={({ store }) => store.id}
        renderItem={(entry, index) => (
          <StoreItem
            storeWithDistance={entry}
            showDistance={from !== undefined}
            index={index}
            onPress={({ id }) => selectStore(id)}
          />
        )}
      />
    );

  const level = state === undefined ? 'state' : 'city';
  return (
    <PlaceList
      key={level}
      {...frame}
      title={`screen.select_store.title_${level}`}
      placeholder={`screen.select_store.search_placeholder_${level}`}
      items={level === 'state' ? statesOf(stores, byLocale) : cities}
      empty={`screen.select_store.empty_${level}`}
      keyExtractor={({ name }) => name}
      renderItem={(group, index) => (
        <GroupRow
          {...group}
          testID={`selectUnitList${level === 'state' ? 'State' : 'City'}_${index + 1}`}
          onPress={() => (level === 'state' ? chooseState(group.name) : setPlace({ state, city: group.name }))}
        />
      )}
    />
  );
}

const GroupRow = ({ name, count, ...props }: Group & { testID: string; onPress: () => void }) => (
  <ListItem
    raw
    mb="t5"
    title={name || translate('screen.address.other')}
    subtitle={`${count} ${translate(count === 1 ? 'screen.select_store.store_one' : 'screen.select_store.store_other')}`}
    {...props}
  />
);
