/*
 * Shows the loading screen until both units and flags are there, then a stack of flag, state, city
 * and store lists. All the lists read their data from the selection context; routes carry at most
 * a state and a city to filter by. Which list comes first is settled here, while each screen
 * decides which one to open next.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { BackButton } from '@/components/BackButton/BackButton';
import { headerButtonInset } from '@/components/BackButton/headerButtonInset';
import { CustomNavbarImageTitle } from '@/components/company/CustomNavbarImageTitle/CustomNavbarImageTitle';
import { createStack } from '@/components/Stack/createStack';
import { useLocation } from '@/state/location/LocationProvider';
import type { RawColor } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { CityScreen } from './CityScreen';
import { firstList } from './firstList';
import { FlagScreen } from './FlagScreen';
import { LoadingScreen } from './LoadingScreen';
import { useSelectStore, type SelectionParams } from './SelectStoreContext';
import { StateScreen } from './StateScreen';
import { StoresScreen } from './StoresScreen';
import { useHeader } from './useHeader';

const Stack = createStack<SelectionParams>();

/** The title is for the browser's tab. The header shows the retailer's logo instead. */
const withLogo = (title: TranslationKey) => ({
  title: translate(title),
  headerTitle: () => <CustomNavbarImageTitle />,
});

/** The lists as a stack of screens. */
export function SelectStoreStack() {
  const { units, flags } = useSelectStore();
  const { position } = useLocation();
  const header = useHeader();
  // Decided once, when both lists have loaded: a position that arrives later doesn't change the first screen.
  const [first, setFirst] = useState<keyof SelectionParams>();
  // Setting state while rendering makes React render again at once, and `!first` keeps it from
  // looping. With no flags, no position and units in two states, the first screen is the states.
  if (units && flags && !first) setFirst(flags.length ? 'store_selection_flags' : firstList(units, position !== null));
  if (!first) return <LoadingScreen />;

  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={({ navigation, route }) => {
        const isFirst = navigation.getState().routes[0]?.key === route.key;
        // The first list has no previous one, so it keeps the left button of the shared header, or
        // none if there's no screen beneath the selection either.
        if (isFirst) return navigation.canGoBack() ? header : { ...header, headerLeft: undefined };
        // Later lists always have one before them, so they get a back button instead.
        const headerLeft = ({ tintColor }: { tintColor?: string }) => (
          <View style={headerButtonInset}>
            <BackButton tintColor={tintColor as RawColor} />
          </View>
        );
        return { ...header, headerLeft };
      }}
    >
      <Stack.Screen
        name="store_selection_flags"
        component={FlagScreen}
        options={{ title: translate('screen.select_unit.title_flag') }}
      />
      <Stack.Screen
        name="store_selection_states"
        component={StateScreen}
        options={withLogo('screen.select_store.title_state')}
      />
      <Stack.Screen
        name="store_selection_cities"
        component={CityScreen}
        options={withLogo('screen.select_store.title_city')}
      />
      <Stack.Screen
        name="store_selection_stores"
        component={StoresScreen}
        options={withLogo('screen.select_store.title')}
      />
    </Stack.Navigator>
  );
}
