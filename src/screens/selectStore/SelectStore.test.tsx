/*
 * Runs the whole selection inside a real navigator, with an empty `tab_menu` beneath it and the
 * sandbox's retailer data. Each test sets the saved choices through `start`, acts as the shopper
 * would, and then checks the current route, the persisted variables or both. The variables show
 * whether a choice was saved, and the route whether the selection completed, was cancelled or
 * moved on to a list.
 */
import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import {
  selectedFlagIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '@/client/local/persistedVariables';
import { createStack } from '@/components/Stack/createStack';
import { snackBarList } from '@/hooks/snackBarList';
import { AppProviders } from '@/testing/AppProviders';
import { setOnline } from '@/testing/network';
import { tap } from '@/testing/interactions';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { flagIds } from '../../../sandbox/data/retailer';
import { SelectStore } from './SelectStore';

withSandbox();

const { market, emporium } = flagIds;
const ref = createNavigationContainerRef();
const Stack = createStack<any>();

const Home = () => null;
/**
 * Gives the deepest focused route, so it names the list inside the selection rather than
 * `select_store_new`.
 */
const currentRoute = () => ref.getCurrentRoute() as { name: string } | undefined;
/**
 * With `pop`, navigating to `tab_menu` returns to the screen beneath and removes the selection,
 * which is how a test cancels it. Without it a second `tab_menu` would be pushed on top.
 */
const go = (name: string, params = {}) =>
  act(async () => ref.dispatch(CommonActions.navigate(name, params, { pop: true })));

/**
 * What the shopper has saved before the selection opens, plus the route parameter that can turn
 * off automatic selection.
 */
interface SavedChoices {
  unit?: string | null;
  byFlag?: Record<string, string>;
  autoSelectStore?: boolean;
}

async function start({ unit = null, byFlag = {}, autoSelectStore }: SavedChoices) {
  // The variables live outside the component tree and are shared by the tests here, so all three
  // are set before rendering.
  selectedFlagIdReactiveVar(null);
  selectedUnitIdReactiveVar(unit);
  storeByFlagReactiveVar(byFlag);
  await render(
    <AppProviders>
      <NavigationContainer ref={ref}>
        <Stack.Navigator initialRouteName="tab_menu" screenOptions={{ headerShown: false }}>
          <Stack.Screen name="tab_menu" component={Home} />
          <Stack.Screen name="select_store_new" component={SelectStore} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );
  await setOnline(true);
  await go('select_store_new', { autoSelectStore });
}

/**
 * Marks a flag, then continues. Marking can make the button busy while the configuration loads, so
 * the press has to wait until it's ready.
 */
const choose = async (flag: string) => {
  await fireEvent.press(await screen.findByRole('radio', { name: flag }));
  await waitFor(() => expect(screen.getByTestId('button_select_flag')).not.toBeBusy());
  await tap(screen.getByTestId('button_select_flag'), 2);
};
/**
 * Flag, unit and units by flag, in that order.
 */
const choices = () => [selectedFlagIdReactiveVar(), selectedUnitIdReactiveVar(), storeByFlagReactiveVar()];

// With `byFlag` filled, the unit remembered for the flag is looked up; with it empty, the current
// unit takes its place. Both are among the flag's units, so no list opens.
test.each<[string, SavedChoices, string]>([
  ['a unit is remembered for it', { byFlag: { [market]: 'u-302' } }, 'u-302'],
  ['the current unit belongs to it, and none is remembered', { unit: 'u-303' }, 'u-303'],
])('choosing a flag completes the selection if %s', async (_, saved, unit) => {
  await start(saved);
  await choose('Mercado Vila');
  await waitFor(() => expect(currentRoute()?.name).toBe('tab_menu'));
  // Automatic selection saves the flag and the unit but leaves the units by flag as they were.
  expect(choices()).toEqual([market, unit, saved.byFlag ?? {}]);
  expect(snackBarList.get()).toEqual([]);
});

// In the first case `u-303` does belong to the chosen flag, but because `byFlag` has an entry,
// only `byFlag` is consulted, and it has none for this flag. In the second, `u-302` is remembered
// but `autoSelectStore` is false.
test.each<[string, SavedChoices]>([
  ['another flag’s unit is remembered', { unit: 'u-303', byFlag: { [emporium]: 'u-306' } }],
  ['automatic selection is off', { unit: 'u-303', byFlag: { [market]: 'u-302' }, autoSelectStore: false }],
])('the lists open if %s, and cancelling the selection changes nothing', async (_, saved) => {
  await start(saved);
  const before = choices();
  await choose('Mercado Vila');
  await waitFor(() => expect(currentRoute()?.name).toBe('store_selection_states'));
  await go('tab_menu');
  expect(choices()).toEqual(before);
});

test('a flag’s only unit is selected automatically', async () => {
  // Leaves `u-306` as the only unit of this flag, so it's selected although nothing was
  // remembered.
  sandbox.do({ action: 'closeUnits', ids: ['u-307'] });
  await start({});
  await choose('Empório da Vila');
  await waitFor(() => expect(currentRoute()?.name).toBe('tab_menu'));
  expect(choices()).toEqual([emporium, 'u-306', {}]);
});

test('for a retailer with one flag, the selection starts with the states, and can be cancelled there', async () => {
  // Leaves the list of flags empty, so the stack skips the flag screen and begins with what
  // `firstList` returns.
  sandbox.do({ action: 'removeFlags' });
  await start({});
  expect(await screen.findByRole('button', { name: /^Minas Gerais/ })).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('selectStore_closeButton'));
  expect(currentRoute()?.name).toBe('tab_menu');
});

test('the hardware back button cancels the selection from any list; with no screen beneath, it returns to the previous one', async () => {
  const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    // The newest handler goes first, because React Native calls them in reverse order of
    // registration.
    handlers.unshift(handler);
    return { remove: () => handlers.splice(handlers.indexOf(handler), 1) };
  });
  const pressHardwareBack = async () => {
    // `some` stops at the first handler that returns true, as the platform does. If none does, the
    // system's default applies, which closes the app.
    const isHandled = await act(async () =>
      handlers.some((handle) => handle({ type: 'hardwareBackPress', timeStamp: 0 })),
    );
    return isHandled ? currentRoute()?.name : 'app closed';
  };
  const openCities = async () => {
    await choose('Mercado Vila');
    await fireEvent.press(await screen.findByRole('button', { name: /^Minas Gerais/ }));
    await screen.findByText('Selecione uma cidade');
  };

  // Without automatic selection the lists open, which gives the stack several screens to go back
  // through.
  await start({ autoSelectStore: false });
  await openCities();
  await fireEvent.press(screen.getByTestId('backButton'));
  expect(currentRoute()?.name).toBe('store_selection_states');
  expect(await pressHardwareBack()).toBe('tab_menu');

  // Makes the selection the only screen, so there's nothing to cancel to. The first round saved no
  // flag or unit, so the lists open again although `autoSelectStore` is no longer passed.
  await act(async () => ref.resetRoot({ routes: [{ name: 'select_store_new' }] }));
  await openCities();
  expect(await pressHardwareBack()).toBe('store_selection_states');
  expect(await pressHardwareBack()).toBe('store_selection_flags');
  expect(await pressHardwareBack()).toBe('app closed');
  listen.mockRestore();
});

test('a unit chosen from the lists is remembered for its flag, along with those of the other flags', async () => {
  // The other flag's entry keeps `u-302` from being lost unnoticed: the new choice has to be added
  // to the record, not replace it.
  await start({ byFlag: { [market]: 'u-302' } });
  await choose('Empório da Vila');
  await fireEvent.press(await screen.findByRole('button', { name: /^Minas Gerais/ }));
  await fireEvent.press(await screen.findByRole('button', { name: /^Serra do Ip/ }));
  await fireEvent.press(await screen.findByRole('button', { name: /Mirante/ }));
  await waitFor(() => expect(currentRoute()?.name).toBe('tab_menu'));
  expect(storeByFlagReactiveVar()).toEqual({ [market]: 'u-302', [emporium]: 'u-307' });
});
