import { useState } from 'react';
import { View } from 'react-native';
import { BackButton } from '@/components/BackButton/BackButton';
import { headerEdge } from '@/components/BackButton/headerEdge';
import { CustomNavbarImageTitle } from '@/components/company/CustomNavbarImageTitle/CustomNavbarImageTitle';
import { createStack } from '@/components/Stack/createStack';
import { useLocation } from '@/state/location/LocationProvider';
import type { RawColor } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { BackKey } from './BackKey';
import { CityScreen } from './CityScreen';
import { firstList } from './firstList';
import { FlagScreen } from './FlagScreen';
import { useSelectStore, type SelectionParams } from './SelectStoreContext';
import { StateScreen } from './StateScreen';
import { StoresScreen } from './StoresScreen';
import { useHeader } from './useHeader';
import { Waiting } from './Waiting';

const Stack = createStack<SelectionParams>();

/** In the browser's title; on screen the retailer's logo stands in its place. */
const titled = (title: TranslationKey) => ({ title: translate(title), headerTitle: () => <CustomNavbarImageTitle /> });

/** The lists, one after the other. */
export function SelectStoreStack() {
  const { units, flags } = useSelectStore();
  const { position } = useLocation();
  const header = useHeader();
  // Decided once, when both lists are there: a position that comes later doesn't change the first screen.
  const [first, setFirst] = useState<keyof SelectionParams>();
  if (units && flags && !first) setFirst(flags.length ? 'store_selection_flags' : firstList(units, position !== null));
  if (!first) return <Waiting />;

  return (
    <Stack.Navigator
      initialRouteName={first}
      screenLayout={({ children }) => <BackKey>{children}</BackKey>}
      screenOptions={({ navigation, route }) => {
        const isFirst = navigation.getState().routes[0]?.key === route.key;
        if (isFirst) return navigation.canGoBack() ? header : { ...header, headerLeft: undefined };
        const headerLeft = ({ tintColor }: { tintColor?: string }) => (
          <View style={headerEdge}>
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
        options={titled('screen.select_store.title_state')}
      />
      <Stack.Screen
        name="store_selection_cities"
        component={CityScreen}
        options={titled('screen.select_store.title_city')}
      />
      <Stack.Screen
        name="store_selection_stores"
        component={StoresScreen}
        options={titled('screen.select_store.title')}
      />
    </Stack.Navigator>
  );
}
