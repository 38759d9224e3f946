/*
 * Runs the consumer provider against the sandbox back end and follows sessions through login,
 * restart, expiry and logout. `start` renders `useConsumer` within the providers; the tests then
 * call the context's functions inside `act`. What the app shows is checked on the hook's result,
 * and what the back end received on the sandbox's log. Cache and tokens are shared at module
 * level, so a second `start` in the same test meets what the first one left behind.
 */
import type { ReactNode } from 'react';
import { getToken } from '@react-native-firebase/messaging';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { GET_ALL_STORES_QUERY, REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { cache, cacheAccess } from '@/client/cache';
import { GraphClientProvider } from '@/client/GraphClientProvider';
import { queueLink } from '@/client/links/queueLink';
import { CART_SUMMARY_REMARK_QUERY } from '@/client/local/documents';
import { selectedStoreIdReactiveVar, temporaryAddressDataReactiveVar } from '@/client/local/persistedVariables';
import { readTokens } from '@/client/tokens';
import { cacheStorage } from '@/platform/storage';
import { fetchLogin, saveLogin } from '@/testing/logIn';
import { homeAddress } from '@/testing/places';
import { sandbox, startApp, withSandbox } from '@/testing/sandbox';
import { useConsumer } from './ConsumerContext';
import { ConsumerProvider } from './ConsumerProvider';
import { readPushToken } from './pushToken';
import { findPendingTerms } from './usePendingTerms';

withSandbox();
beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

/**
 * `ConsumerProvider` takes its Apollo client from the context, so the client's provider has to be
 * the outer one.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>
    <ConsumerProvider>{children}</ConsumerProvider>
  </GraphClientProvider>
);
const start = async () => (await renderHook(useConsumer, { wrapper })).result;
const requests = (operation: string) => sandbox.log().filter((entry) => entry.operation === operation);

describe('a login', () => {
  test('opens the session with its consumer and main address, and registers the device for push messages', async () => {
    const login = await fetchLogin('gilda@example.com');
    const consumer = await start();
    expect(consumer.current).toMatchObject({ isLoggedIn: false, consumerData: null });

    await act(() => consumer.current.handleLogin(...login));
    expect(consumer.current).toMatchObject({
      isLoggedIn: true,
      consumerData: { name: 'Gilda Sampaio' },
      addressData: { id: '1008-1' },
      targetDeliveryTypeVariables: null,
    });
    // The login resolves without waiting for the registration's response, so the request is waited
    // for here.
    await waitFor(() =>
      expect(requests('AddUserPushToken')).toMatchObject([{ variables: { pushToken: expect.any(String) } }]),
    );
  });

  // Store 101 has the `ecommerceId` 9101, and that's the id the target carries. With pickup the
  // target stays null, because `handleLogin` sets one only for DELIVERY.
  test.each([
    ['DELIVERY', { deliveryType: 'DELIVERY', storeId: '9101', addressId: '1001-home' }],
    ['PICK_UP', null],
  ] as const)('with %s selected sets the target delivery type %j', async (deliveryType, target) => {
    const [token, refreshToken, me] = await fetchLogin();
    // A target needs the `ecommerceId` of the selected store, so the stores are loaded and saved
    // before the provider starts.
    await startApp().query({ query: GET_ALL_STORES_QUERY });
    cacheStorage.set('serverData', JSON.stringify({ version: 1, records: cache.extract() }));
    const consumer = await start();
    // These choices get an `act` of their own, because `handleLogin` uses the store and delivery
    // type of the render it was created in.
    await act(async () => {
      selectedStoreIdReactiveVar('101');
      consumer.current.handleChangeFavoriteDeliveryType(deliveryType);
    });
    // The main address counts, wherever it is in the list.
    const addresses = me.addresses!.toReversed();
    await act(() => consumer.current.handleLogin(token, refreshToken, { ...me, addresses }));
    expect(consumer.current.addressData?.id).toBe('1001-home');
    expect(consumer.current.targetDeliveryTypeVariables).toEqual(target);
  });

  test('works without a push token', async () => {
    // `readPushToken` turns this rejection into null, and the login then skips the registration.
    jest.mocked(getToken).mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
    const login = await fetchLogin();
    const consumer = await start();
    await act(() => consumer.current.handleLogin(...login));
    expect(consumer.current).toMatchObject({ isLoggedIn: true, addressData: { id: '1001-home' } });
    expect(requests('AddUserPushToken')).toEqual([]);
  });
});

test('a logout also ends the session on the back end, even with an expired access token', async () => {
  const [token, refreshToken, me] = await fetchLogin();
  const consumer = await start();
  await act(() => consumer.current.handleLogin(token, refreshToken, me));
  sandbox.do({ action: 'expireTokens' });
  await act(() => consumer.current.handleLogout());
  // The first attempt is refused for its expired token and the second follows a renewal, which
  // makes two entries.
  await waitFor(() => expect(requests('Logout')).toHaveLength(2));

  // Trying the same refresh token again shows that the session is gone on the back end, not just
  // on this device.
  const renewal = startApp().mutate({ mutation: REFRESH_ACCESS_TOKEN_MUTATION, variables: { refreshToken } });
  await expect(renewal).rejects.toThrow('Entre novamente.');
});

test("a login over another consumer's session closes that one first", async () => {
  const [anaLogin, heitorLogin] = [await fetchLogin(), await fetchLogin('heitor@example.com')];
  const consumer = await start();
  await act(() => consumer.current.handleLogin(...anaLogin));
  // Local data of the first session, which has to disappear along with its consumer.
  cacheAccess.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: 'Portão azul' });

  await act(() => consumer.current.handleLogin(...heitorLogin));
  expect(consumer.current).toMatchObject({ isLoggedIn: true, consumerData: { name: heitorLogin[2].name } });
  // The whole cache is searched, so a leftover in any entry fails the test.
  expect(JSON.stringify(cache.extract())).not.toMatch(/Ana Beatriz|Portão/);
  await waitFor(() => expect(requests('Logout')).toHaveLength(1));
  // Now the ids match, so `handleLogin` keeps the session and the number of logouts stays at one.
  await act(() => consumer.current.handleLogin(...heitorLogin));
  expect(requests('Logout')).toHaveLength(1);
});

test('start-up restores the session and refetches the consumer', async () => {
  // The session is saved before the provider mounts, so its first render is already logged in and
  // chooses the fetch policy that also asks the back end.
  await saveLogin();
  const consumer = await start();
  expect(consumer.current.isLoggedIn).toBe(true);
  await waitFor(() => expect(consumer.current.consumerData?.name).toBe('Ana Beatriz Moura'));

  await act(() => consumer.current.updateConsumer({ name: 'Ana Moura' }));
  expect(consumer.current.consumerData?.name).toBe('Ana Moura');

  // `updateConsumer` passes the refusal on as a rejection, and the consumer keeps the last name
  // that was saved.
  sandbox.plan({ operation: 'UpdateConsumer', outcome: 'error', message: 'E-mail em uso.' });
  await act(() => expect(consumer.current.updateConsumer({ name: 'Ana' })).rejects.toThrow('E-mail em uso.'));
  expect(consumer.current.consumerData?.name).toBe('Ana Moura');
});

test('changed terms are pending until they are accepted, and again at the next login if saving that failed', async () => {
  const login = await fetchLogin('diego@example.com');
  const consumer = await start();
  const pending = () => consumer.current.pendingTerms!.map(({ type, version }) => [type, version]);
  await act(() => consumer.current.handleLogin(...login));
  await waitFor(() =>
    expect(pending()).toEqual([
      ['LOYALTY', '2.1'],
      ['ECOMMERCE', '1.4'],
    ]),
  );

  // Only the update for the first term fails. The term still leaves the list, because `acceptTerm`
  // notes it before the mutation is sent.
  sandbox.plan({ operation: 'UpdateConsumer', outcome: 'error', message: 'Não.' });
  await act(async () => consumer.current.acceptTerm(consumer.current.pendingTerms![0]!));
  expect(pending()).toEqual([['ECOMMERCE', '1.4']]);
  // The context is read again, as `acceptTerm` adds to the accepted terms of its own render. The
  // first pending term is now ECOMMERCE.
  await act(async () => consumer.current.acceptTerm(consumer.current.pendingTerms![0]!));
  await waitFor(() => expect(requests('UpdateConsumer')).toHaveLength(2));
  expect(pending()).toEqual([]);
  await act(() => consumer.current.handleLogout());

  // The logout cleared the terms noted in the session, so only what the back end saved counts now:
  // the second acceptance, not the first.
  await act(async () => consumer.current.handleLogin(...(await fetchLogin('diego@example.com'))));
  await waitFor(() => expect(pending()).toEqual([['LOYALTY', '2.1']]));
});

test('terms without a text are never pending', () => {
  // Neither term has been accepted, so the empty text alone brings the count from two down to one.
  const term = { __typename: 'AppTerm' as const, type: 'LOYALTY' as const, version: '2', content: '', label: null };
  const consumer = { lastAcceptedTerms: [] };
  expect(findPendingTerms([term, { ...term, type: 'ECOMMERCE', content: 'Texto' }], consumer)).toHaveLength(1);
});

/**
 * Expected right after a session ends and again later, when a late response could have brought
 * something back.
 */
const loggedOut = {
  pendingTerms: [],
  isLoggedIn: false,
  consumerData: null,
  addressData: null,
  targetDeliveryTypeVariables: null,
};

describe('a logout is final on this device', () => {
  // Each row sets up its condition between login and logout. The optional last value is the push
  // token that the logout should send.
  test.each<[string, () => void, pushToken?: string]>([
    ['when all is well', () => {}],
    ['offline', () => queueLink.close()],
    ['when the back end refuses it', () => sandbox.plan({ operation: 'Logout', outcome: 'error', message: 'Não.' })],
    ['without a push token', () => jest.mocked(getToken).mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE')), ''],
  ])('%s', async (_, prepare, pushToken = 'push-token') => {
    const login = await fetchLogin();
    const consumer = await start();
    await act(() => consumer.current.handleLogin(...login));
    // Otherwise a closed queue could still hold the login's registration, which would then go out
    // together with the logout.
    await waitFor(() => expect(requests('AddUserPushToken')).toHaveLength(1));
    // The spy still lets requests through; it's here to record their headers and bodies.
    const fetch = jest.spyOn(globalThis, 'fetch');
    const delivery = { deliveryType: 'DELIVERY', storeId: '9101', addressId: homeAddress.id! } as const;
    await act(async () => consumer.current.onChangeTargetDeliveryTypeVariables(delivery));
    temporaryAddressDataReactiveVar(homeAddress);

    prepare();
    await act(() => consumer.current.handleLogout());
    expect(consumer.current).toMatchObject(loggedOut);

    // In the offline case the logout has been waiting in the queue until now.
    queueLink.open();
    await waitFor(() => expect(requests('Logout')).toHaveLength(1));
    // Leaves time for late responses, none of which may restore the session.
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    expect(consumer.current).toMatchObject(loggedOut);
    const logout = fetch.mock.calls.find(([, init]) => String(init?.body).includes('mutation Logout'));
    // The stored tokens were already cleared when the request went out, so it must carry those
    // that `handleLogout` read beforehand.
    expect(logout![1]!.headers).toMatchObject({ authorization: `Bearer ${login[0]}` });
    expect(JSON.parse(String(logout![1]!.body)).variables).toEqual({ refreshToken: login[1], pushToken });

    // A new start reads what's saved on the device, so the logout must have reached that as well.
    expect((await start()).current).toMatchObject(loggedOut);
    expect(readTokens()).toEqual({ token: null, refreshToken: null });
    expect(temporaryAddressDataReactiveVar()).toBeNull();
  });
});

test('a session that the back end refuses to renew ends like a logout', async () => {
  await saveLogin();
  const consumer = await start();
  await waitFor(() => expect(consumer.current.consumerData).toBeTruthy());
  // Gives the session an address, so that the check below covers more than the consumer.
  await act(async () => consumer.current.saveAddressCache(consumer.current.consumerData!.addresses![0]!));

  sandbox.do({ action: 'endSessions' });
  // Any request will do to discover that the session is over; its own failure doesn't matter here.
  await act(() => consumer.current.updateConsumer({}).catch(() => {}));
  await waitFor(() => expect(consumer.current).toMatchObject(loggedOut));
});

test('login and logout wait only briefly for the push token', async () => {
  jest.useFakeTimers();
  // This promise never settles, so only the timer can resolve `readPushToken`. The 5000 ms of fake
  // time are well past its limit of 3000.
  jest.mocked(getToken).mockReturnValueOnce(new Promise(() => {}));
  const token = readPushToken();
  await jest.advanceTimersByTimeAsync(5000);
  await expect(token).resolves.toBeNull();
  jest.useRealTimers();
});
