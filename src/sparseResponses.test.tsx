/*
 * Runs the app against responses that lack most fields or have null for lists. The first test
 * opens the known routes one after another and collects what is logged or captured on the way; the
 * second buys something with a new card. Both keep a few fields, since the screens could not be
 * reached without them.
 */
import * as Sentry from '@sentry/react-native';
import { act } from '@testing-library/react-native';
import { resetStack } from '@/navigation/navigationRef';
import { currentRoute, press, renderScreen, sandbox, waitForIdle } from '@/testing/app';
import { pressReady, reachPayment, typeCard, waitForRoute } from '@/testing/checkout';
import { saveLogin } from '@/testing/logIn';
import { params, routes } from '@/testing/routes';

/** Without these the app has no sides or no menu, or the shopper has to choose, shop or accept terms first. */
const keep = [
  ...['appMenuButtons', 'club', 'ecommerce', 'app', 'active', 'units', 'mobile', 'stores', 'ecommerceId'],
  ...['cartItems', 'cartTotalValue', 'lastAcceptedTerms', 'type', 'version'],
];

/** Screens that redirect to another one. */
const redirecting = ['flyer_details', 'select_store_new', 'unavaliable', 'update', 'select_store'];

// Restores the console even if the test fails, so later output is not swallowed by the spies.
afterEach(() => jest.restoreAllMocks());

test.each(['bare', 'nullLists'] as const)(
  'every screen copes with %s responses',
  async (outcome) => {
    const problems: string[] = [];
    let routeName = 'start';
    // Reads `routeName` at the time of the call, so a problem is filed under the route that is
    // open then. Without the name, one long loop would not tell which screen failed.
    const record = (problem: unknown) => void problems.push(`${routeName}: ${problem}`);
    jest.spyOn(console, 'warn').mockImplementation(record);
    jest.spyOn(console, 'error').mockImplementation(record);
    jest.mocked(Sentry.captureException).mockImplementation(record as never);
    await saveLogin();
    sandbox.do({ action: 'fillCart', username: 'ana@example.com', items: { 5001: 2 } });
    // The plan has no end, so retries and refetches get sparse responses as well.
    sandbox.plan({ operation: '*', outcome, keep, times: Infinity });

    await renderScreen('more', { local: { tutorialPointsDone: true } });
    const notShown = [];
    // The settings are beneath all others.
    for (const route of routes.filter((name) => name !== 'more')) {
      routeName = route;
      // Each route starts from a fresh stack, with the settings beneath it and nothing left of the
      // screen before.
      await act(async () => resetStack([{ name: 'more' }, { name: route, params: params[route] ?? {} }]));
      await waitForIdle();
      if (currentRoute()?.name !== route) notShown.push(route);
    }
    // Compared after the loop, so one run lists the problems of all routes instead of stopping at
    // the first.
    expect(problems).toEqual([]);
    // The comparison is exact and in the order of `routes`. It also fails if a listed screen no
    // longer redirects, so the list has to be kept up to date.
    expect(notShown).toEqual(redirecting);
  },
  300_000,
);

test('a purchase with a new card copes with bare responses', async () => {
  const login = ['accessToken', 'refreshToken', 'token'];
  const choices = ['name', 'date', 'fromTime', 'toTime', 'deliveries', 'scheduleDates', 'scheduleTimeRanges'];
  // On top of the common fields, the purchase needs the tokens of the login, the dates and times
  // to choose from, and the payment methods.
  const kept = [...keep, ...login, ...choices, 'paymentMethods'];
  sandbox.plan({ operation: 'ValidateCard', outcome: 'empty' });
  sandbox.plan({ operation: '*', outcome: 'bare', keep: kept, times: Infinity });
  await reachPayment();
  await typeCard();
  await press('Avançar com este cartão');
  await pressReady('Finalizar compra');
  // Reaching this route is the test's only check; logged warnings do not fail it.
  await waitForRoute('order_details');
});
