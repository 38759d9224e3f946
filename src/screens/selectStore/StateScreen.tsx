/*
 * Groups the available units by state and lists the states with their counts. Pressing one opens
 * the cities with that state as the route parameter. If a flag was chosen, the units are already
 * only that flag's, so the counts are too.
 */
import { GroupList } from './GroupList';
import { statesOf } from './places';
import { useSelectStore } from './SelectStoreContext';
import { useSelectionNavigation } from './useSelectionNavigation';

export function StateScreen() {
  const { units = [] } = useSelectStore();
  const open = useSelectionNavigation();
  return (
    <GroupList
      title="screen.select_store.title_state"
      placeholder="screen.select_store.search_placeholder_state"
      searchLabel="Search Input for State Selection"
      searchTestID="clubStateSelector_searchInput"
      nearbyButton={{ accessibilityLabel: 'Find Stores Nearby', testID: 'clubStateSelector_findNearbyStoresButton' }}
      items={statesOf(units)}
      itemTestID="clubStateSelector_stateItem"
      empty="screen.select_store.empty_state"
      onPress={(state) => open('store_selection_cities', { state })}
    />
  );
}
