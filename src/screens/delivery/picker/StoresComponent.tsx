/*
 * Puts the picker's three levels on screen, each as a PlaceList with its own search.
 * StoresProvider holds the chosen place and works out listType; StoresScreen turns that into a
 * list of states, cities or stores, and a press goes back to the provider, which moves to the next
 * level or selects the store. LocationProvider has to stay outside StoresProvider, which reads the
 * position from it.
 */
import { ListItem } from '@/components/ListItem/ListItem';
import { PlaceList } from '@/components/stores/PlaceList/PlaceList';
import type { Group } from '@/components/stores/places';
import { StoreItem } from '@/components/stores/StoreItem/StoreItem';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useResetKey } from '@/hooks/useResetKey';
import { LocationProvider } from '@/state/location/LocationProvider';
import { translate } from '@/translations';
import { StoresProvider, useStores } from './StoresProvider';

/** Selects the online shop's store: by state, then by city, then from a list with the nearest first. */
export const StoresComponent = () => (
  <LocationProvider>
    <StoresProvider key={useResetKey()}>
      <StoresScreen />
    </StoresProvider>
  </LocationProvider>
);

/** The keys give each level an empty search of its own. */
function StoresScreen() {
  // States and cities come up only when at least two stores have arrived. Loading, failure and an
  // empty result therefore all end up in StoreList, the one list that handles them.
  const { listType, stateList, cityList, onStatePress, onCityPress } = useStores();
  if (listType === 'states') return <GroupList key="state" level="state" groups={stateList} onPress={onStatePress} />;
  if (listType === 'cities') return <GroupList key="city" level="city" groups={cityList} onPress={onCityPress} />;
  return <StoreList />;
}

/**
 * A function rather than a constant, so that translate runs during rendering and not while the
 * module loads.
 */
const commonProps = () =>
  ({ bgStatusBar: 'white', searchTestID: translate('accessibility.screen.select_store.components.search') }) as const;

interface GroupListProps {
  level: 'state' | 'city';
  groups: Group[];
  onPress: (name: string) => void;
}

/**
 * A group with an empty name is shown under a translated label for other places, but onPress still
 * receives the empty string. That counts as a choice, because the provider compares with
 * undefined. Test ids count from 1: the first state is selectUnitListState_1.
 */
const GroupList = ({ level, groups, onPress }: GroupListProps) => (
  <PlaceList
    {...commonProps()}
    title={`screen.select_store.title_${level}`}
    placeholder={`screen.select_store.search_placeholder_${level}`}
    items={groups}
    empty={`screen.select_store.empty_${level}`}
    keyExtractor={({ name }) => name}
    renderItem={({ name, count }, index) => (
      <ListItem
        raw
        mb="t5"
        testID={`selectUnitList${level === 'state' ? 'State' : 'City'}_${index + 1}`}
        title={name || translate('screen.address.other')}
        subtitle={`${count} ${translate(count === 1 ? 'screen.select_store.store_one' : 'screen.select_store.store_other')}`}
        onPress={() => onPress(name)}
      />
    )}
  />
);

/**
 * Entries get a name at the top level, as groups have, with an empty string for a store without
 * one. Distances are shown only if there is a point to measure from.
 */
function StoreList() {
  const { storeList, fetched, hasError, onRetry, emptyMessage, hasLocation, onStorePress } = useStores();
  return (
    <PlaceList
      {...commonProps()}
      title="screen.select_store.title"
      placeholder="screen.select_store.search_placeholder"
      items={storeList.map((entry) => ({ ...entry, name: entry.store.name ?? '' }))}
      loading={!fetched}
      failure={hasError ? <TryAgain onPress={onRetry} /> : undefined}
      empty="screen.select_store.empty"
      emptyUnsearched={emptyMessage}
      keyExtractor={({ store }) => store.id}
      renderItem={(entry, index) => (
        <StoreItem storeWithDistance={entry} showDistance={hasLocation} index={index} onPress={onStorePress} />
      )}
    />
  );
}
