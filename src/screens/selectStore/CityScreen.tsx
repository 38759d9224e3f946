import { useRoute, type RouteProp } from '@react-navigation/native';
import { GroupItem } from '@/components/stores/GroupItem/GroupItem';
import { Separator } from '@/components/Separator/Separator';
import { useLocation } from '@/state/location/LocationProvider';
import { PlaceList } from '@/components/stores/PlaceList/PlaceList';
import { citiesOf } from './places';
import { useSelectStore, type SelectionParams } from './SelectStoreContext';
import { useSelectionNavigation } from './useSelectionNavigation';

export function CityScreen() {
  const { units = [] } = useSelectStore();
  const { position } = useLocation();
  const { state } = useRoute<RouteProp<SelectionParams, 'store_selection_cities'>>().params ?? {};
  const open = useSelectionNavigation();
  return (
    <PlaceList
      title="screen.select_store.title_city"
      placeholder="screen.select_store.search_placeholder_city"
      searchLabel="Search for cities"
      searchTestID="clubCityScreen_searchInput"
      otherWay={
        position !== null && {
          label: 'screen.select_unit.find_by_proximity',
          accessibilityLabel: 'Find stores by proximity',
          testID: 'clubCityScreen_findByProximityButton',
          onPress: () => open('store_selection_stores'),
        }
      }
      items={citiesOf(units, state)}
      empty="screen.select_unit.empty_city"
      gap="t2"
      keyExtractor={({ name }) => name}
      renderItem={({ name, count }, index) => (
        <>
          <GroupItem
            name={name}
            count={count}
            testID={`cityScreen_cityItem_${index}`}
            onPress={() => open('store_selection_stores', { state, city: name })}
          />
          <Separator mt="t2" />
        </>
      )}
    />
  );
}
