import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { SelectionParams, SelectionRoute } from './SelectStoreContext';

/** The ways between the lists. One that's open already is returned to. */
export function useSelectionNavigation() {
  const navigation = useNavigation<NativeStackNavigationProp<SelectionParams>>();
  return <Route extends SelectionRoute>(route: Route, params?: SelectionParams[Route]) =>
    navigation.navigate(route as 'store_selection_stores', params as SelectionParams['store_selection_stores'], {
      pop: true,
    });
}
