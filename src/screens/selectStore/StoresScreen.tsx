/*
 * Lists the units as cards, narrowed to the state and city in the route and sorted by distance if
 * the position is known. Pressing a card hands its unit to the context, which saves it and leaves
 * the selection. A button can lead to the lists by state or city instead.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { StoreCard } from '@/components/stores/StoreCard/StoreCard';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { useLocation } from '@/state/location/LocationProvider';
import { PlaceList } from '@/components/stores/PlaceList/PlaceList';
import { hasMultipleCities, hasMultipleStates, sortUnits } from './places';
import { useSelectStore, type SelectionParams } from './SelectStoreContext';
import { useSelectionNavigation } from './useSelectionNavigation';

export function StoresScreen() {
  const { units = [], onSelectUnit } = useSelectStore();
  const { position } = useLocation();
  const [selectedUnit] = useSelectedUnit();
  // Opened as the first list or through the nearby button, the route has no parameters, and no
  // unit is filtered out.
  const { state, city } = useRoute<RouteProp<SelectionParams, 'store_selection_stores'>>().params ?? {};
  const open = useSelectionNavigation();

  const byState = hasMultipleStates(units);
  // Not offered after a city was chosen, as the shopper has just come from those lists. With units
  // in two cities of one state, `byState` is false and the button leads to the cities.
  const hasAlternative = position !== null && city === undefined && (byState || hasMultipleCities(units));

  return (
    <PlaceList
      title="screen.select_store.title"
      placeholder="screen.select_store.search_placeholder"
      searchLabel="Search for stores"
      searchTestID="clubStore_searchInput"
      alternativeAction={
        hasAlternative && {
          label: byState ? 'screen.select_unit.find_by_state' : 'screen.select_unit.find_by_city',
          accessibilityLabel: 'Find stores by state or city',
          testID: 'clubStore_findByLocationButton',
          // Without a `state` parameter, the city list isn't limited to one state.
          onPress: () => open(byState ? 'store_selection_states' : 'store_selection_cities'),
        }
      }
      items={sortUnits(units, { state, city, from: position?.coords })}
      empty="screen.select_unit.empty"
      gap="t2"
      keyExtractor={({ _id }) => _id}
      renderItem={({ _id, name, address, distance }, index) => (
        <StoreCard
          name={name}
          address={address}
          distance={distance}
          isSelected={_id === selectedUnit?._id}
          testID={`clubStore_storeCard_${index}`}
          onPress={() => onSelectUnit(_id)}
        />
      )}
    />
  );
}
