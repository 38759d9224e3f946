import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { SelectionParams, SelectionRoute } from './SelectStoreContext';

/** Returns a function that opens one of the lists, or goes back to it if it's already open. */
export function useSelectionNavigation() {
  const navigation = useNavigation<NativeStackNavigationProp<SelectionParams>>();
  return <Route extends SelectionRoute>(route: Route, params?: SelectionParams[Route]) =>
    navigation.navigate(route as 'store_selection_stores', params as SelectionParams['store_selection_stores'], {
      pop: true,
    });
}
