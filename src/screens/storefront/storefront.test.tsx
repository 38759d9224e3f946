/*
 * Renders the home and the departments against a sandbox and checks what the shopper sees, which
 * route they reach and which requests were sent. `sandbox.plan` decides the outcome of coming
 * requests by operation name, and `sent` lists the variables of those made. Where a test is about
 * the first load, its plans and saved values have to be in place before `renderScreen`, which sets
 * off the first queries.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { CartDeliveryType } from '@/api';
import {
  closedPopUpsReactiveVar,
  lastPendingOrderReviewDismissReactiveVar,
  selectedStoreIdReactiveVar,
} from '@/client/local/persistedVariables';
import { currentRoute, goBack, goTo, press, renderScreen, sandbox, sent, waitForIdle } from '@/testing/app';
import { tracked } from '@/testing/events';
import { setOnline } from '@/testing/network';
import { shortenRetryDelays } from '@/testing/retries';
import { holdResponse } from '@/testing/sandbox';
import { unreviewedOrderId } from '../../../sandbox/data/orders';

const DAY = 24 * 60 * 60 * 1000;
const ana = { as: 'ana@example.com', local: { deliveryType: CartDeliveryType.PICK_UP } };

// The first pop-up is closed by following its link, the second by a picture error. Between them
// the selected store changes, which brings the next response.
test('a pop-up shows once; the next one waits for the next response, and does not count as closed if its picture is broken', async () => {
  await renderScreen('home', { popUps: true });
  await fireEvent.press(await screen.findByTestId('popUpImage'));
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ name: 'search', params: { slugPage: 'ofertas-da-semana' } }),
  );
  expect(tracked('PopUp click')).toHaveLength(1);
  await goBack();
  expect(screen.queryByTestId('popUpImage')).toBeNull();

  await act(async () => void selectedStoreIdReactiveVar('104'));
  // The error has to be fired at the element that handles it, so the pop-up is searched for one
  // with an `onError` prop.
  const picture = (await screen.findByTestId('popUpImage')).queryAll(({ props }) => 'onError' in props)[0]!;
  await fireEvent(picture, 'error', { nativeEvent: { error: 'Not found' } });
  await waitFor(() => expect(screen.queryByTestId('popUpImage')).toBeNull());
  // Just the pop-up that was pressed is recorded. The one at store 104 has disappeared without
  // leaving an entry.
  expect(closedPopUpsReactiveVar()).toEqual(['101-week']);
});

test('a store’s pop-up doesn’t stay open over another store', async () => {
  await renderScreen('home', { popUps: true });
  await screen.findByTestId('popUpImage');
  const { arrival, release } = holdResponse('HomeNotifications');
  await act(async () => void selectedStoreIdReactiveVar('104'));
  // The new store's request is out but its answer is held back, so the next check looks at the
  // moment between the two stores, when the old pop-up could still be open.
  await arrival;
  expect(screen.queryByTestId('popUpImage')).toBeNull();
  release();
  await screen.findByTestId('popUpImage');
});

// The limit is a week, exclusive: six days after the dismissal the review stays closed, while at
// seven days the elapsed time is no longer below `WEEK` and it opens. A dismissal of another order
// doesn't count, even if it was made just now.
test.each([
  [unreviewedOrderId, 6, 'tab_home'],
  [unreviewedOrderId, 7, 'order_review'],
  ['another', 0, 'order_review'],
])('with the review of order %s dismissed %i days ago, the app starts at %s', async (orderId, days, route) => {
  // Saved before rendering, because `usePendingOrderReview` reads it as soon as its query
  // completes.
  lastPendingOrderReviewDismissReactiveVar({ orderId, dismissDate: Date.now() - days * DAY });
  // The carousels come last: by then the review has opened, if at all.
  sandbox.plan({ operation: 'EcommerceProductCarousels', outcome: 'delay', ms: 1500 });
  await renderScreen('home', ana);
  // If the review has opened, it covers the home, so the products have to be found among hidden
  // elements too.
  await screen.findAllByTestId(/^productItem/, { includeHiddenElements: true });
  // One request, with the store's `ecommerceId` as the variable.
  expect(sent('PendingOrderReview')).toEqual([{ storeId: '9101' }]);
  expect(currentRoute()?.name).toBe(route);
});

test('sections of the home that failed to load are refetched when the shopper comes back to it', async () => {
  const operations = ['EcommerceProductCarousels', 'EcommerceBanners', 'DepartmentsCarousel', 'Cart'];
  jest.spyOn(console, 'error').mockImplementation();
  for (const operation of operations) sandbox.plan({ operation, outcome: 'error' });
  await renderScreen('home', ana);
  // All four failures have to be in before the shopper leaves, or the return would find requests
  // still running instead of failed sections.
  await waitForIdle();
  expect(screen.queryByText('Ofertas da semana')).toBeNull();

  await goTo('search', { q: '' });
  await goBack();
  await screen.findByRole('heading', { name: 'Ofertas da semana' });
  await screen.findByRole('button', { name: 'Hortifrúti' });
  await screen.findAllByTestId(/^banner_/);
  await waitForIdle();
  // A second round trip, now with everything loaded, has to send nothing.
  await goTo('search', { q: '' });
  await goBack();
  await waitForIdle();
  // Two requests per section: the one that failed and the one after the first return. A third
  // would mean that loaded sections are refetched as well.
  expect(operations.map((operation) => sent(operation).length)).toEqual([2, 2, 2, 2]);
});

test('a banner opens a subdepartment within its department, even if the departments were lost at first', async () => {
  shortenRetryDelays();
  // Five failures use up the tries made at once, so the sixth request is the first to succeed.
  sandbox.plan({ operation: 'DepartmentsWithSubdepartments', outcome: 'status', times: 5 });
  await renderScreen('home', ana);
  const expectRequests = (count: number) => expect(sent('DepartmentsWithSubdepartments')).toHaveLength(count);
  // After five tries at once, the next one follows five seconds later: a single one for all banners and carousels.
  await waitFor(() => expectRequests(6), { timeout: 20_000 });
  // Waiting for idle gives a seventh request, from another banner or carousel, the time to show up
  // in the count.
  await waitForIdle();
  expectRequests(6);
  await fireEvent.press(await screen.findByTestId('banner_home-bread', { includeHiddenElements: true }));
  expect(currentRoute()).toMatchObject({ name: 'search', params: { departmentId: '300', subdepartmentId: '301' } });
});

test('for a guest, the delivery line shows a prompt before it opens the login', async () => {
  await renderScreen('home');
  await fireEvent.press(await screen.findByTestId('locationIndicator'));
  await screen.findByRole('heading', { name: 'Login necessário' });
  // The heading belongs to a prompt over the home: the route hasn't changed yet.
  expect(currentRoute()?.name).toBe('tab_home');
});

test('departments that failed to load can be retried; they are filtered by their own names, and open their search', async () => {
  sandbox.plan({ operation: 'DepartmentsWithSubdepartments', outcome: 'error' });
  await renderScreen('department');
  await fireEvent.press(await screen.findByTestId('tryAgain'));
  await screen.findByText('Hortifrúti');

  await fireEvent.changeText(screen.getByTestId('search'), 'frutas');
  await screen.findByText('Nenhum departamento encontrado');
  // Part of a name is enough, and case is ignored: `HORTI` finds `Hortifrúti`.
  await fireEvent.changeText(screen.getByTestId('search'), 'HORTI');
  await press(/^Hortifrúti/);
  expect(currentRoute()).toMatchObject({ name: 'search', params: { departmentId: '100' } });
});

test('offline, the shopper can leave the departments', async () => {
  await renderScreen('department');
  // The connection drops only after the screen has been opened, and the button to leave it has to
  // work from then on.
  await setOnline(false);
  // The native header is hidden, but its buttons are rendered too.
  const content = screen.container.queryAll(({ type }) => type === 'RNSScreenContentWrapper').at(-1)!;
  // The search is limited to the last wrapper, the screen on top, because a query over everything
  // could match the header's button as well.
  await fireEvent.press(within(content).getByRole('button', { name: 'Voltar' }));
  expect(currentRoute()?.name).toBe('more');
});

test.each(['Ofertas da semana', 'Leve mais, pague menos'])(
  'a landing page among the departments opens with its products: %s',
  async (name) => {
    // The name goes into a regular expression below as it is, so a row with characters such as `?`
    // or `(` would need escaping.
    await renderScreen('department');
    await fireEvent.changeText(await screen.findByTestId('search'), name);
    await press(name);
    expect(await screen.findByTestId('productListHeader')).toHaveTextContent(new RegExp(`Resultados em "${name}"`));
  },
);

test.each([
  ['home', 'homeScreenScroll'],
  ['department', 'departmentItem_100'],
] as const)('the automatic choice of the first store at %s can be retried', async (route, testID) => {
  // With `store: null` below, no store is selected at the start. The app then has to choose one
  // itself, which needs the list of stores that fails the first time.
  sandbox.do({ action: 'changeCompany', patch: { skipInitialStep: true } });
  sandbox.plan({ operation: 'GetAllStores', outcome: 'error' });
  await renderScreen(route, { store: null });
  await press('Tentar novamente');
  await waitFor(() => expect(selectedStoreIdReactiveVar()).toBe('101'));
  await screen.findByTestId(testID);
  // The failed request and the retry, with no further one from the screen that opens afterwards.
  expect(sent('GetAllStores')).toHaveLength(2);
});
