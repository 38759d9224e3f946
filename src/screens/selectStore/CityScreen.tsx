/*
 * Lists the cities of the state chosen before, as one step in selecting a store. The units come
 * from the shared context and the state from the route, and citiesOf derives the list from both.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { GroupList } from './GroupList';
import { citiesOf } from './places';
import { useSelectStore, type SelectionParams } from './SelectStoreContext';
import { useSelectionNavigation } from './useSelectionNavigation';

export function CityScreen() {
  const { units = [] } = useSelectStore();
  const { state } = useRoute<RouteProp<SelectionParams, 'store_selection_cities'>>().params ?? {};
  const open = useSelectionNavigation();
  // Pressing a city passes the state on with it, so the list of stores receives both.
  return (
    <GroupList
      title="screen.select_store.title_city"
      placeholder="screen.select_store.search_placeholder_city"
      searchLabel="Search for cities"
      searchTestID="clubCityScreen_searchInput"
      nearbyButton={{ accessibilityLabel: 'Find stores by proximity', testID: 'clubCityScreen_findByProximityButton' }}
      items={citiesOf(units, state)}
      itemTestID="cityScreen_cityItem"
      empty="screen.select_unit.empty_city"
      onPress={(city) => open('store_selection_stores', { state, city })}
    />
  );
}
