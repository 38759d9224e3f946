import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { SelectionParams, SelectionRoute } from './SelectStoreContext';

/** Navigates between the lists, and returns to one that's already open. */
export function useSelectionNavigation() {
  const navigation = useNavigation<NativeStackNavigationProp<SelectionParams>>();
  return <Route extends SelectionRoute>(route: Route, params?: SelectionParams[Route]) =>
    navigation.navigate(route as 'store_selection_stores', params as SelectionParams['store_selection_stores'], {
      pop: true,
    });
}
