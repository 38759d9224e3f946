/*
 * Checks the app's context as a component would read it, against a sandbox back end that logs each
 * request and can be told how the next ones end. A test selects a retailer flag or plans an
 * outcome, renders the hook inside the providers, and waits on the live result. It then compares
 * the logged requests with the app type that came out. Outcomes have to be planned before the
 * request that should meet them.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { GET_UNITS_QUERY } from '@/api';
import { cacheAccess } from '@/client/cache';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { AppProviders } from '@/testing/AppProviders';
import { leaveApp, returnToApp, withAppState } from '@/testing/appState';
import { setOnline } from '@/testing/network';
import { shortenRetryDelays } from '@/testing/retries';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { flagIds } from '../../../sandbox/data/retailer';
import { useApp } from './AppContext';

withSandbox();
withAppState();
// The provider logs failed queries, and several tests make queries fail on purpose.
beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));
afterEach(() => {
  jest.restoreAllMocks();
  // The selected flag lives outside React, so without this reset it would carry over to the next
  // test.
  selectedFlagIdReactiveVar(null);
});

const requests = (operation: string) => sandbox.log().filter((entry) => entry.operation === operation);

async function start() {
  const { result } = await renderHook(useApp, { wrapper: AppProviders });
  await setOnline(true);
  // The result object is returned rather than its current value, so that tests see the latest
  // render.
  return result;
}

test.each([
  ['market', 'phygital'],
  ['emporium', 'club'],
  ['express', 'ecommerce'],
  ['wholesale', 'unavailable'],
] as const)('with the flag %s the app is "%s", after a single request for the configuration', async (flag, appType) => {
  selectedFlagIdReactiveVar(flagIds[flag]);
  const app = await start();
  await waitFor(() => expect(app.current.appType).toBe(appType));
  expect(requests('Configuration').map(({ variables }) => variables)).toEqual([{ retailerFlagId: flagIds[flag] }]);
  // The company query is skipped unless the shop is active, so a club alone sends no such request.
  expect(requests('Company')).toHaveLength(['phygital', 'ecommerce'].includes(appType) ? 1 : 0);
});

test.each([
  ['market', 'club', 'phygital'],
  ['express', 'unavailable', 'ecommerce'],
] as const)('the shop of %s is unavailable until the company has loaded', async (flag, withoutCompany, withCompany) => {
  selectedFlagIdReactiveVar(flagIds[flag]);
  // The failure leaves the company null although the shop is enabled. With its active club
  // "market" becomes "club"; "express" has no club and becomes "unavailable".
  sandbox.plan({ operation: 'Company', outcome: 'error' });
  const app = await start();
  await waitFor(() => expect(app.current.appType).toBe(withoutCompany));
  await returnToApp();
  await waitFor(() => expect(app.current.appType).toBe(withCompany));
});

test.each([
  ['the shopper retries', (app: Awaited<ReturnType<typeof start>>) => act(async () => app.current.retry!())],
  ['the app returns to the foreground', returnToApp],
  [
    'the network returns',
    async (app: Awaited<ReturnType<typeof start>>) => {
      await setOnline(false);
      expect(app.current.retry).toBeUndefined();
      await setOnline(true);
    },
  ],
])('a configuration that failed to load is refetched when %s', async (_, retry) => {
  sandbox.plan({ operation: 'Configuration', outcome: 'error' });
  const app = await start();
  await waitFor(() => expect(app.current.retry).toBeDefined());
  // Without a configuration the type stays "loading", even though the request itself has ended.
  expect(app.current).toMatchObject({ configuration: null, appType: 'loading' });

  await retry(app);
  await waitFor(() => expect(app.current.appType).toBe('phygital'));
  expect(app.current.retry).toBeUndefined();
  expect(requests('Configuration')).toHaveLength(2);
});

test.each(['Configuration', 'Company'])('the saved %s stays in use if its refresh fails', async (operation) => {
  const firstRun = await start();
  await waitFor(() => expect(firstRun.current.appType).toBe('phygital'));
  leaveApp();
  sandbox.plan({ operation, outcome: 'error' });
  const app = await start();
  // A defined retry shows that the refresh has failed by now; checked earlier, the type would
  // prove nothing.
  await waitFor(() => expect(app.current.retry).toBeDefined());
  expect(app.current.appType).toBe('phygital');
});

test('the list of units, which holds the selected one, is fetched again if its response was lost', async () => {
  shortenRetryDelays();
  sandbox.plan({ operation: 'GetUnits', outcome: 'status', status: 502, times: 5 });
  await start();
  // All five planned failures have to be used up before a request can fill the cache.
  await waitFor(() => expect(requests('GetUnits')).toHaveLength(5));
  await waitFor(() => expect(cacheAccess.readQuery(GET_UNITS_QUERY)).not.toBeNull(), { timeout: 10_000 });
});

test('the version is checked at start-up and whenever the app returns to the foreground', async () => {
  const app = await start();
  await waitFor(() => expect(app.current.updateCheck?.status).toBe('ok'));
  sandbox.do({ action: 'setUpdate', status: 'forced' });
  await returnToApp();
  await waitFor(() => expect(app.current.updateCheck?.status).toBe('forced'));
  // One check belongs to the start and one to the return.
  expect(requests('CheckUpdate').map(({ variables }) => variables.os)).toEqual(['ios', 'ios']);
});
