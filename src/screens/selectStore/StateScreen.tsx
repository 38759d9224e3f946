import { GroupItem } from '@/components/stores/GroupItem/GroupItem';
import { Separator } from '@/components/Separator/Separator';
import { useLocation } from '@/state/location/LocationProvider';
import { PlaceList } from '@/components/stores/PlaceList/PlaceList';
import { statesOf } from './places';
import { useSelectStore } from './SelectStoreContext';
import { useSelectionNavigation } from './useSelectionNavigation';

export function StateScreen() {
  const { units = [] } = useSelectStore();
  const { position } = useLocation();
  const open = useSelectionNavigation();
  return (
    <PlaceList
      title="screen.select_store.title_state"
      placeholder="screen.select_store.search_placeholder_state"
      searchLabel="Search Input for State Selection"
      searchTestID="clubStateSelector_searchInput"
      otherWay={
        position !== null && {
          label: 'screen.select_unit.find_by_proximity',
          accessibilityLabel: 'Find Stores Nearby',
          testID: 'clubStateSelector_findNearbyStoresButton',
          onPress: () => open('store_selection_stores'),
        }
      }
      items={statesOf(units)}
      empty="screen.select_store.empty_state"
      gap="t2"
      keyExtractor={({ name }) => name}
      renderItem={({ name, count }, index) => (
        <>
          <GroupItem
            name={name}
            count={count}
            testID={`clubStateSelector_stateItem_${index}`}
            onPress={() => open('store_selection_cities', { state: name })}
          />
          <Separator mt="t2" />
        </>
      )}
    />
  );
}
