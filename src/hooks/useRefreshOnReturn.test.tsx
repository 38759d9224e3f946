/*
 * Runs whole screens against a sandbox back end and checks what happens to their data when the
 * shopper comes back after a while. Most tests follow one path: render a screen, wait until it's
 * idle, change something in the sandbox or hold a response back, return after a number of hours,
 * then look at the screen or count the requests sent. The order matters, as a plan or a changed
 * response only affects requests that are sent after it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  currentRoute,
  expectMessage,
  goBack,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  waitForIdle,
} from '@/testing/app';
import { returnAfter, withAppState } from '@/testing/appState';
import { choose, pressReady, renderCart } from '@/testing/checkout';
import { type } from '@/testing/interactions';
import { changeResponses, holdResponse } from '@/testing/sandbox';
import { translate } from '@/translations';
import { listState } from '../../sandbox/data/lists';
import { flagIds } from '../../sandbox/data/retailer';

const as = 'ana@example.com';
const { onlineLists, clubLists } = listState();
const local = { deliveryType: 'PICK_UP' } as const;

withAppState();

test.each([
  ['club_home', ['AppSalesHome', 'AppHighlightedOffer', 'ClubBanners']],
  ['home', ['EcommerceProductCarousels', 'EcommerceBanners', 'Cart']],
] as const)('"%s" is refreshed after some hours away, but not after a trip to the store', async (route, operations) => {
  await renderScreen(route, { as, local });
  await waitForIdle();
  const counts = () => operations.map((operation) => sent(operation).length);
  const before = counts();
  // Each operation must have been sent at least once, or the equal counts below would prove
  // nothing.
  expect(before).not.toContain(0);

  // The time is in hours: 0.9 is 54 minutes, the trip to the store.
  await returnAfter(0.9);
  await waitForIdle();
  expect(counts()).toEqual(before);

  await returnAfter(3);
  await waitFor(() => counts().forEach((count, index) => expect(count).toBeGreaterThan(before[index]!)));
});

test('what the shopper has chosen stays, and a refresh that fails says nothing and takes nothing away', async () => {
  await renderCart();
  await pressReady('Avançar');
  await choose(/08:00 ~ 12:00$/);
  // Looks for the radio button as checked, so a slot that is merely still listed doesn't pass.
  const isChosen = () => expect(screen.getByRole('radio', { name: /08:00 ~ 12:00$/, checked: true })).toBeTruthy();
  await returnAfter(3);
  await waitForIdle();
  isChosen();

  sandbox.plan({ operation: '*', outcome: 'error', times: 100 });
  // An error may come beside partial data.
  changeResponses('CartPickUpSchedule', (response) => Object.assign(response, { data: { cartPickUpSchedule: null } }));
  await returnAfter(3);
  await waitForIdle();
  isChosen();
  expect(messages()).toEqual([]);

  const before = sent('CartPickUpSchedule').length;
  // Six minutes away are enough here for the schedule to be requested again after the refresh that
  // failed.
  await returnAfter(0.1);
  await waitFor(() => expect(sent('CartPickUpSchedule').length).toBeGreaterThan(before));
});

test('the changes of a forgotten cart don’t cover the loyalty card, but wait for the next visit to the shop', async () => {
  await renderScreen('loyalty_card', { as, local });
  await waitForIdle();
  // Both changes are made in the sandbox and not through the app, which can learn of them only by
  // asking again.
  sandbox.do({ action: 'fillCart', username: as, items: { 5001: 2 }, storeId: '9102' });
  sandbox.do({ action: 'changeProduct', id: '5001', patch: { price: 3000 } });
  await returnAfter(3);
  await waitForIdle();
  expect(screen.queryByText('Itens sofreram alterações')).toBeNull();
  await goTo('shopping_lists');
  await screen.findByText('Itens sofreram alterações');
  // With this failure, 'Continuar' can't move the cart to the other store, and the shopper closes
  // what is left with 'Fechar'.
  sandbox.plan({ operation: 'ChangeCartStore', outcome: 'error' });
  await pressReady('Continuar');
  await press('Fechar');
  // Closed is closed, even after another look at the card.
  await goTo('loyalty_card');
  await goBack();
  await waitForIdle();
  expect(screen.queryByText('Itens sofreram alterações')).toBeNull();
});

test('a visit to the home or the cart shows what another phone has changed more than a minute ago', async () => {
  const expectChange = async (quantity: number, total: string) => {
    sandbox.do({ action: 'fillCart', username: as, items: { 5001: quantity }, storeId: '9101' });
    // Another screen has to cover this one first, so that going back counts as a new visit.
    await goTo('work_us');
    // 0.02 hours are 72 seconds, just over the minute.
    await returnAfter(0.02);
    await goBack();
    await screen.findAllByText(total);
  };
  await renderScreen('home', { as, local });
  await waitForIdle();
  await expectChange(2, 'R$ 56,92');
  await goTo('cart');
  // Three items instead of two give a new total, so the text can't be a leftover of the first
  // round.
  await expectChange(3, 'R$ 85,37');
});

test('an open coupon stays while it is refreshed', async () => {
  await renderScreen('coupon_details', { as, params: { id: 'benefit-1001-0' } });
  await screen.findByText('Boas-vindas ao clube');
  const refresh = holdResponse('BenefitInWallet');
  await returnAfter(20);
  await refresh.arrival;
  // Checked between the arrival of the request and its release, the only time at which a loading
  // state could have replaced the coupon.
  expect(screen.getByText('Boas-vindas ao clube')).toBeOnTheScreen();
  refresh.release();
});

test('the home beneath the list of all flash offers refreshes its own without touching the list', async () => {
  // The token has to outlive the three hours away: a request repeated because of an expired one
  // would upset the counts.
  sandbox.do({ action: 'setTokenLifetime', seconds: 24 * 60 * 60 });
  await renderScreen('club_home', { as });
  await waitForIdle();
  await goTo('club_offers', { flash: true });
  await screen.findByText(/Resultados encontrados/);
  // Leaves only the requests of the list itself: one when it opens and one for the refresh make
  // two.
  const requests = () => sent('AppSales').filter(({ isFlash, personalized }) => isFlash && !personalized);
  expect(requests()).toHaveLength(1);
  // Delays the home's answers, so that they arrive while the list above has its own refresh to
  // deal with.
  sandbox.plan({ operation: 'AppSalesHome', outcome: 'late', ms: 100, times: 4 });
  await returnAfter(3);
  await waitForIdle();
  // A list that had lost its offers would be fetched once more.
  expect(requests()).toHaveLength(2);
});

test('a coupon that was redeemed meanwhile can’t be activated again', async () => {
  await renderScreen('coupon_details', { as, params: { id: 'benefit-1001-3' } });
  await screen.findByRole('button', { name: 'Desativar cupom' });
  // The purchase redeems the coupon outside the app, whose screen still offers to deactivate it
  // until the refresh.
  sandbox.do({ action: 'buyInStore', personId: '1001' });
  await returnAfter(20);
  await screen.findByText('Cupom desativado');
});

// Each row names the route to open, the operation whose answer will be emptied, and the route that
// should take over.
test.each([
  ['flyer', 'flyer_details', { id: 'flyer-week' }, 'CurrentFlyer', { currentFlyer: [] }, 'flyer_screen'],
  [
    'campaign',
    'offers_schedule',
    { campaignId: 'campaign-3' },
    'AppSales',
    { appSales: { __typename: 'AppSalesResponse', page: 1, records: 0, appSales: [] } },
    'club_offers',
  ],
] as const)('a %s that has ended makes way for the others', async (_, route, params, operation, response, next) => {
  await renderScreen(route, { as, params });
  await waitForIdle();
  // Makes sure that the screen stays open while it has data, so that the later change of route
  // comes from the refresh.
  expect(currentRoute()?.name).toBe(route);
  // Overwrites only the data, so the answer is a successful one with nothing in it, unlike a
  // failed request.
  changeResponses(operation, ({ data }) => Object.assign(data, response));
  await returnAfter(20);
  await waitFor(() => expect(currentRoute()?.name).toBe(next));
});

test.each([
  ['list', 'ShoppingLists', onlineLists[0]!.name, {}],
  ['club list', 'ClubShoppingLists', clubLists[0]!.name, { flag: flagIds.emporium, unit: 'u-306', store: null }],
])('a %s that is deleted during a refresh does not come back', async (_, operation, name, visitor) => {
  // With an expired token the refresh would be sent again, after the deletion.
  sandbox.do({ action: 'setTokenLifetime', seconds: 24 * 60 * 60 });
  await renderScreen('shopping_lists', { as, ...visitor });
  await screen.findByText(name);
  // Kept before `holdResponse` is called, so that it can be put back later and the deletion gets
  // its answer while the refresh still waits.
  const { fetch } = globalThis;
  const refresh = holdResponse(operation);
  await returnAfter(3);
  await refresh.arrival;
  // Only the refresh is late.
  globalThis.fetch = fetch;

  await fireEvent.press(screen.getAllByRole('button', { name: /^Mais opções/ })[0]!);
  await fireEvent.press(await screen.findByText('Excluir'));
  await fireEvent.press(await screen.findByTestId('confirmAction'));
  await waitFor(() => expect(screen.queryByText(name)).toBeNull());
  await waitForIdle();
  // The refresh was requested before the deletion, and its answer arrives only now, when the list
  // is already gone from the screen.
  refresh.release();
  await waitForIdle();
  expect(screen.queryByText(name)).toBeNull();
});

test('a refresh opens no further pop-up on the same day, but the next day does', async () => {
  // Starts at noon.
  await returnAfter(36 - new Date().getHours());
  await renderScreen('home', { as, local, popUps: true });
  await press('Fechar');
  await returnAfter(3);
  await waitForIdle();
  // The second request proves that the refresh took place, so the missing pop-up isn't just a
  // missing answer.
  expect(sent('HomeNotifications')).toHaveLength(2);
  expect(screen.queryByTestId('popUpImage')).toBeNull();
  await returnAfter(24);
  await screen.findByTestId('popUpImage');
});

test('a refresh repeats no message', async () => {
  await renderScreen('home', { as, local, store: '108' });
  await expectMessage(translate('errors.external_sales_blocked'));
  await goTo('barcode_scanner');
  await press('Digitar código');
  await type('searchManualBarcodeInput', '0000');
  await press(/Buscar produto/);
  await expectMessage(translate('screen.barcode_scanner.not_found_scan', { code: '0000' }));
  // The earlier messages have to be gone first, or they couldn't be told from repeated ones.
  await waitFor(() => expect(messages()).toEqual([]));
  await returnAfter(3);
  await waitForIdle();
  // One request for the typed code and one for the refresh: the failed search was repeated, yet
  // silently.
  expect(sent('ProductsList')).toHaveLength(2);
  expect(messages()).toEqual([]);
});
