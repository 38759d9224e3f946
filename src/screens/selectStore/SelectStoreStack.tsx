import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useState } from 'react';
import { View } from 'react-native';
import { BackButton } from '@/components/BackButton/BackButton';
import { headerEdge } from '@/components/BackButton/headerEdge';
import { CustomNavbarImageTitle } from '@/components/CustomNavbarImageTitle/CustomNavbarImageTitle';
import { IconButton } from '@/components/IconButton/IconButton';
import { createStack } from '@/components/Stack/createStack';
import { useLocation } from '@/state/location/LocationProvider';
import { composeClientColors, useTheme } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { BackKey } from './BackKey';
import { CityScreen } from './CityScreen';
import { firstList } from './firstList';
import { FlagScreen } from './FlagScreen';
import { useSelectStore, type SelectionParams } from './SelectStoreContext';
import { StateScreen } from './StateScreen';
import { StoresScreen } from './StoresScreen';
import { Waiting } from './Waiting';

const Stack = createStack<SelectionParams & { store_selection: undefined }>();

/** In the browser's title; on screen the retailer's logo stands in its place. */
const titled = (title: TranslationKey) => ({ title: translate(title), headerTitle: () => <CustomNavbarImageTitle /> });

/** The lists, one after the other. */
export function SelectStoreStack() {
  const { units, flags, onBack } = useSelectStore();
  const { position } = useLocation();
  const { colors, components, fonts } = useTheme();
  const header = composeClientColors(colors, { colorScheme: components.header.colorScheme })!;
  // Where the way begins is settled once both lists are there; a place that's known later moves nobody.
  const [first, setFirst] = useState<keyof SelectionParams>();
  if (units && flags && !first) setFirst(flags.length ? 'store_selection_flags' : firstList(units, position !== null));

  const options: NativeStackNavigationOptions = {
    headerShown: true,
    headerTitleAlign: 'center',
    headerShadowVisible: false,
    headerBackVisible: false,
    headerStyle: { backgroundColor: header.backgroundColor },
    headerTintColor: header.color,
    headerTitleStyle: {
      color: header.color,
      fontFamily: fonts.text.family,
      fontSize: fonts.text.sizes.lg,
      fontWeight: '500',
    },
  };

  return (
    <Stack.Navigator
      // A navigator keeps its first screen for life.
      key={first}
      initialRouteName={first}
      screenLayout={({ children }) => <BackKey>{children}</BackKey>}
      screenOptions={({ navigation, route }) => {
        const isFirst = navigation.getState().routes[0]?.key === route.key;
        const close = (
          <IconButton
            testID="selectStore_closeButton"
            accessibilityLabel="Close selection"
            iconName="chevron-down"
            iconSize="2xl"
            color={header.color}
            onPress={onBack}
          />
        );
        return {
          ...options,
          headerLeft: () =>
            navigation.canGoBack() && (
              <View style={headerEdge}>{isFirst ? close : <BackButton tintColor={header.color} />}</View>
            ),
        };
      }}
    >
      {first ? (
        <>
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
        </>
      ) : (
        <Stack.Screen name="store_selection" component={Waiting} options={titled('screen.select_store.title')} />
      )}
    </Stack.Navigator>
  );
}
