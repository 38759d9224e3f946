/*
 * Runs the tutorial in a real navigation container against the sandbox and checks where its
 * buttons lead and what they store. `start` selects a flag, renders the stack and goes online. The
 * target screens render nothing, so the tests look at the current route instead of its content.
 * Each test ends by unmounting.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { cacheAccess } from '@/client/cache';
import { DELIVERY_TYPE_QUERY } from '@/client/local/documents';
import { selectedFlagIdReactiveVar, selectedStoreIdReactiveVar } from '@/client/local/persistedVariables';
import { createStack } from '@/components/Stack/createStack';
import { snackBarList } from '@/hooks/snackBarList';
import { AppProviders } from '@/testing/AppProviders';
import { setOnline } from '@/testing/network';
import { tap } from '@/testing/interactions';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { flagIds } from '../../../sandbox/data/retailer';
import { TutorialComponent } from './TutorialComponent';

withSandbox();
// Runs after a failed test as well, so the fake timers of one test cannot reach the next.
afterEach(() => void jest.useRealTimers());

const ref = createNavigationContainerRef();
const Stack = createStack<any>();
const Other = () => null;
const currentRoute = () => ref.getCurrentRoute() as { name: string; params?: object } | undefined;

async function start(flagId: string, params = {}) {
  // Has to happen before rendering, so that the app starts with the sides of this flag.
  selectedFlagIdReactiveVar(flagId);
  await render(
    <AppProviders>
      <NavigationContainer ref={ref}>
        <Stack.Navigator>
          <Stack.Screen name="how_app_works" component={TutorialComponent} initialParams={params} />
          {['select_store_new', 'delivery_mode', 'tab_menu'].map((name) => (
            <Stack.Screen key={name} name={name} component={Other} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );
  // While offline the screen shows `NoConnection` in place of the swiper, so there would be no
  // button to find.
  await setOnline(true);
}
/**
 * The buttons belong to the last step, which can still be out of view while an earlier one shows.
 * That is why hidden elements count.
 */
const button = (text: string) =>
  waitFor(() => screen.getByText(text, { includeHiddenElements: true }), { timeout: 3000 });
/** Unmounts before the test ends: otherwise the swiper's next timers would run out between two tests. */
const end = () => screen.unmount();

// With both sides there are two buttons, each with its own route. With one side the same finish
// button leads to the select screen of a club or to the delivery screen of a shop.
test.each([
  ['both sides', flagIds.market, 'Comprar online', 'delivery_mode'],
  ['both sides', flagIds.market, 'Ver ofertas da loja física', 'select_store_new'],
  ['a club', flagIds.emporium, 'Finalizar tutorial', 'select_store_new'],
  ['a shop', flagIds.express, 'Finalizar tutorial', 'delivery_mode'],
])('on the first start of an app with %s (%s), "%s" opens %s', async (_, flagId, text, route) => {
  await start(flagId);
  await fireEvent.press(await button(text));
  expect(currentRoute()?.name).toBe(route);
  await end();
});

test.each([
  [true, 'DELIVERY'],
  [false, 'PICK_UP'],
])('the first store is selected without asking; with delivery: %s', async (hasStoresWithDelivery, deliveryType) => {
  // `skipInitialStep` makes the online button bypass `delivery_mode` and pick the first store
  // itself.
  sandbox.do({ action: 'changeCompany', patch: { skipInitialStep: true, hasStoresWithDelivery } });
  await start(flagIds.market);
  await button('Comprar online');
  await tap(screen.getByTestId('tutorialButtonBuyonline', { includeHiddenElements: true }), 2);
  // Waiting is needed because the list of stores is fetched first. The delivery type and the store
  // are set before the route is replaced, so the checks after this one can read them directly.
  await waitFor(() => expect(currentRoute()).toMatchObject({ name: 'tab_menu', params: { screen: 'tab_home' } }));
  expect(selectedStoreIdReactiveVar()).toBe('101');
  expect(cacheAccess.readQuery(DELIVERY_TYPE_QUERY)).toEqual({ deliveryType });
  // No message means that the run did not end in the branch for a missing store.
  expect(snackBarList.get()).toEqual([]);
  await end();
});

test('the final buttons do not show before steps that load late', async () => {
  // If the buttons showed alone during these two seconds, the search would find them then, and the
  // slide's text would not be there yet. Finding both together shows that the steps came first.
  sandbox.plan({ operation: 'Tutorial', outcome: 'delay', ms: 2000 });
  await start(flagIds.market);
  await screen.findByText('Comprar online', { includeHiddenElements: true }, { timeout: 10_000 });
  expect(screen.getByText('Economia de verdade')).toBeOnTheScreen();
  await end();
});

test('the final buttons stay where they are if the steps were lost', async () => {
  jest.useFakeTimers();
  sandbox.plan({ operation: 'Tutorial', outcome: 'status', status: 502, times: 5 });
  await start(flagIds.market);
  // Two minutes pass at once under the fake timers, which is time for a retry to bring the slides
  // after all. The lone step with its buttons has to be there still.
  await act(() => jest.advanceTimersByTimeAsync(2 * 60_000));
  expect(screen.getByText('Comprar online')).toBeVisible();
  expect(screen.queryByText('Economia de verdade')).toBeNull();
  await end();
});

test('a later visit ends with a back button, even without any steps', async () => {
  sandbox.plan({ operation: 'Tutorial', outcome: 'error' });
  // A later visit has to say `firstTime: false`, since a missing parameter counts as the first
  // start. The failed query leaves one blank step, which carries the back button.
  await start(flagIds.market, { firstTime: false });
  // The header's back button has the same text.
  await waitFor(() => screen.getByTestId('tutorialButtonBack'), { timeout: 3000 });
  // This flag has both sides, so on a first start the choice would show here.
  expect(screen.queryByText('Comprar online')).toBeNull();
  await end();
});
