import * as messaging from '@react-native-firebase/messaging';
import * as Sentry from '@sentry/react-native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import * as Mixpanel from 'mixpanel-react-native';
import { Linking } from 'react-native';
import {
  useCartQuery,
  useCompanyQuery,
  useDepartmentsWithSubdepartmentsQuery,
  useMeQuery,
  useUpdateConsumerMutation,
} from '@/api';
import { HeadlessCheck } from '@/App';
import { cache, cacheAccess } from '@/client/cache';
import { CART_SUMMARY_REMARK_QUERY, GET_TOKENIZED_CARD } from '@/client/local/documents';
import { ScreenOpenTypes } from '@/client/local/LocalState';
import { selectedUnitIdReactiveVar } from '@/client/local/persistedVariables';
import { readTokens, writeTokens } from '@/client/tokens';
import { useSheetService } from '@/components/BottomSheet/useBottomSheet';
import { Text } from '@/components/Text/Text';
import { navigationRef } from '@/navigation/navigationRef';
import { cacheStorage, storage } from '@/platform/storage';
import { ClubHomeScreen } from '@/screens/clubHome/ClubHomeScreen';
import { useConnection } from '@/state/connection/ConnectionContext';
import { useConsumer, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import {
  currentRoute,
  goBack,
  goTo,
  messages,
  press,
  renderApp,
  renderInScreen,
  renderScreen,
  sandbox,
  sent,
  stackedRoutes,
  type Visitor,
  waitForIdle,
} from '@/testing/app';
import { returnToApp, withAppState } from '@/testing/appState';
import { fetchLogin } from '@/testing/logIn';
import { setOnline } from '@/testing/network';
import { changeResponses } from '@/testing/sandbox';
import { translate } from '@/translations';
import { flagIds, retailerState } from '../sandbox/data/retailer';

withAppState();
afterEach(() => jest.restoreAllMocks());

const { track } = Mixpanel as unknown as { track: jest.Mock };
const as = 'ana@example.com';
const inClub = { local: { screenOpen: 'in_place' } } as const;
const pause = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));
const keptData = () => JSON.stringify([cache.extract(), storage.get('localState'), cacheStorage.get('serverData')]);
const push = messaging as unknown as { report: (kind: 'opened', message: object) => void };
const openLink = (url: string) =>
  jest.mocked(Linking.addEventListener).mock.calls.forEach(([event, listener]) => event === 'url' && listener({ url }));
const silenceConsole = () =>
  (['warn', 'error'] as const).forEach((kind) => jest.spyOn(console, kind).mockImplementation());

/** Runs a hook in the real app. */
async function renderInApp<Result>(hook: () => Result, visitor: Parameters<typeof renderInScreen>[1] = {}) {
  const result = {} as { current: Result };
  function Reader() {
    Object.assign(result, { current: hook() });
    return null;
  }
  await renderInScreen(<Reader />, visitor);
  return result;
}

test('a headless start renders nothing', async () => {
  await render(<HeadlessCheck isHeadless />);
  expect(screen.toJSON()).toBeNull();
});

describe('at the end of a session', () => {
  async function start() {
    const result = await renderInApp(
      function useAccount() {
        const consumer = useConsumer();
        return { consumer, me: useMeQuery({ skip: !consumer.isLoggedIn }), update: useUpdateConsumerMutation()[0] };
      },
      { as },
    );
    await waitFor(() => expect(result.current.me.data).toBeTruthy());
    return result;
  }

  test('late responses and what the shopper typed leave nothing behind', async () => {
    const result = await start();
    cacheAccess.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: 'Portão azul' });
    cacheAccess.writeQuery(GET_TOKENIZED_CARD, { tokenizedCard: { id: '1', installments: 1, securityCode: 'cvv' } });
    // Responses for Ana that arrive after her logout.
    const { fetch } = globalThis;
    globalThis.fetch = (input, init) =>
      fetch(input, init).then((response) => new Promise((resolve) => setTimeout(resolve, 200, response)));
    const calls = [result.current.me.refetch(), result.current.update({ variables: { data: { name: 'Ana Maria' } } })];
    await waitFor(() => expect(sent('UpdateConsumer')).toHaveLength(1), { interval: 5 });

    await act(() => result.current.consumer.handleLogout());
    await pause(1300);
    expect(await Promise.all(calls)).toEqual([{}, {}]);
    expect(keptData()).not.toMatch(/Ana (Beatriz|Maria)|Portão|cvv/);
    expect(messages()).toEqual([]);
  });

  test('mutations that waited for the network are never sent, but the logout is', async () => {
    const result = await start();
    await setOnline(false);
    void result.current.update({ variables: { data: { name: 'Ana Maria' } } });
    void result.current.update({ variables: { data: { name: 'Ana Clara' } }, context: { debounceKey: 'name' } });
    await act(() => result.current.consumer.handleLogout());
    await setOnline(true);
    await waitFor(() => expect(sent('Logout')).toHaveLength(1));
    await pause(500);
    expect(sent('UpdateConsumer')).toEqual([]);
  });
});

test('the hearts of the club’s home are always those of the current shopper', async () => {
  let consumer!: ConsumerContextValue;
  function Home() {
    consumer = useConsumer();
    return <ClubHomeScreen />;
  }
  const hearts = () => screen.queryAllByRole('button', { name: 'Desfavoritar' }).length;
  const changeTo = async (username: string) => {
    const login = await fetchLogin(username);
    await act(() => consumer.handleLogin(...login));
  };
  await renderInScreen(<Home />, { as });
  await waitFor(() => expect(hearts()).toBeGreaterThan(0));
  const anas = hearts();

  await act(() => consumer.handleLogout());
  expect(hearts()).toBe(0);
  await screen.findAllByRole('button', { name: 'Favoritar' });
  await changeTo('bruno@example.com');
  await pause(300);
  expect(hearts()).toBe(0);

  await act(() => consumer.handleLogout());
  await changeTo(as);
  await waitFor(() => expect(hearts()).toBe(anas));
});

test('a query that is skipped while in flight is not loading', async () => {
  const result = await renderInApp(
    function useCompany() {
      return useCompanyQuery({ skip: !useConsumer().isLoggedIn, notifyOnNetworkStatusChange: true });
    },
    { as },
  );
  await waitFor(() => expect(result.current.data).toBeTruthy());
  await setOnline(false);
  await act(async () => void result.current.refetch());
  await waitFor(() => expect(result.current.loading).toBe(true));
  await act(async () => writeTokens({ token: null }));
  expect(result.current.loading).toBe(false);
});

test('the nested lists of a screen are tracked as that screen', async () => {
  await renderScreen('select_store_new', { params: { autoSelectStore: false } });
  await fireEvent.press(await screen.findByRole('radio', { name: 'Mercado Vila' }));
  await waitFor(() => expect(screen.getByTestId('button_select_flag')).not.toBeBusy());
  await press('Button to select flag and continue');
  await waitFor(() => expect(currentRoute()?.name).toBe('store_selection_states'));
  await waitFor(() => expect(sent('TrackUser')).not.toEqual([]));
  await waitForIdle();
  expect(sent('TrackUser').map((sentRecord) => sentRecord.screen)).toEqual(['Home', 'SelectNewStore']);
});

test('a screen does not wait for an identical low-priority request', async () => {
  // Start-up lasts until this request completes.
  sandbox.plan({ operation: 'CheckUpdate', outcome: 'delay', ms: 4000 });
  const departments = await renderInApp(() => useDepartmentsWithSubdepartmentsQuery({ variables: { storeId: '101' } }));
  await waitFor(() => expect(departments.current.data).toBeTruthy(), { timeout: 2000 });
  expect(sent('TrackUser')).toEqual([]);
});

describe('a malformed response', () => {
  test.each([
    ['no data', (response: any) => (response.data = null)],
    ['no configuration', (response: any) => (response.data.configuration = null)],
  ])('with %s can be retried from the splash', async (_, change) => {
    const restoreResponses = changeResponses('Configuration', change);
    await renderApp(inClub);
    await screen.findByText(translate('error.message'));
    restoreResponses();
    await press('Tentar novamente');
    expect(await screen.findByText('Ofertas do Clube')).toBeOnTheScreen();
  });

  describe.each(['error', 'empty'] as const)('(%s)', (outcome) => {
    test.each([
      ['stores', ['GetAllStores'], 'ecommerce', 'O que você procura?'],
      ['units', ['GetUnits'], 'in_place', 'Ofertas do Clube'],
      ['configuration and stores', ['Configuration', 'GetAllStores'], 'ecommerce', 'O que você procura?'],
    ] as const)('without %s keeps what was chosen', async (_, operations, screenOpen, home) => {
      for (const operation of operations) sandbox.plan({ operation, outcome });
      await renderApp({ local: { screenOpen } });
      if (operations.length > 1) await press('Tentar novamente');
      expect(await screen.findByText(home)).toBeOnTheScreen();
    });
  });

  test('without buttons, addresses, terms or names, and with holes in its lists, still renders the club', async () => {
    changeResponses('AppMenuButtons', ({ data }) => (data.appMenuButtons = null));
    changeResponses('Me', ({ data }) => Object.assign(data.me, { addresses: null, lastAcceptedTerms: [null] }));
    changeResponses(
      'GetUnits',
      ({ data }) => data.units.unshift(null) && (data.units[1].location.coordinates[0] = null),
    );
    changeResponses('AppSalesHome', ({ data: { appSales } }) => {
      appSales.appSales = [null, ...appSales.appSales.map((each: object) => ({ ...each, name: null, end_date: null }))];
    });
    await renderApp({ ...inClub, as });
    expect((await screen.findAllByTestId('favoriteTag', { includeHiddenElements: true })).length).toBeGreaterThan(1);
    expect(JSON.stringify(cache.extract())).toMatch(/"coordinates":\[null,-/);
  });

  test('of a cart without its store is taken for the requested store', async () => {
    changeResponses('Cart', ({ data }) => (data.cart.storeId = null));
    const cart = await renderInApp(() => useCartQuery({ variables: { storeId: '9101' } }), { as });
    await waitFor(() => expect(cart.current.data?.cart?.storeId).toBe('9101'));
  });

  test('that crashes a screen leaves the back button and a retry', async () => {
    silenceConsole();
    let isBroken = true;
    function Fragile() {
      if (isBroken) throw new Error('broken');
      return <Text raw>whole</Text>;
    }
    await renderInScreen(<Fragile />);
    isBroken = false;
    await press('Tentar novamente');
    expect(screen.getByText('whole')).toBeOnTheScreen();
    await goBack();
    expect(currentRoute()?.name).toBe('more');
  });

  test('that crashes the whole app is not kept; login and choices are', async () => {
    silenceConsole();
    const restoreResponses = changeResponses(
      'Configuration',
      ({ data }) => (data.configuration.consumerApp.assets.app.colors.composition.components = {}),
    );
    await renderApp({ ...inClub, as });
    await screen.findByText(translate('error.message'));
    await pause(1100);
    expect(cacheStorage.get('serverData')).toBeFalsy();
    restoreResponses();
    await press('Tentar novamente');
    await setOnline(true);
    expect(await screen.findByText('Ofertas do Clube')).toBeOnTheScreen();
    expect(readTokens().token).toBeTruthy();
  });
});

const switchTo = (active: boolean) =>
  sandbox.do({ action: 'changeConfiguration', patch: { club: { app: { active } }, ecommerce: { app: { active } } } });

test('the app follows a retailer that switches both sides off, and on again', async () => {
  const { unmount } = await renderScreen('club_home');
  await waitFor(() => expect(cacheStorage.get('serverData')).toContain('appMenuButtons'));
  await unmount();

  switchTo(false);
  await renderApp(inClub);
  expect(await screen.findByText(translate('screen.unavailable.title'))).toBeOnTheScreen();
  switchTo(true);
  await returnToApp();
  expect(await screen.findByText('Ofertas do Clube')).toBeOnTheScreen();
});

test.each([
  [
    'tapped message',
    'combo',
    () => push.report('opened', { data: { action: '{"type":"ActionViewCombo","comboId":"combo-1"}' } }),
  ],
  ['shared offer', 'offers_product_details', () => openLink('https://demo.example.com/demo/offers/7001')],
  [
    'forced update',
    'update',
    () => {
      sandbox.do({ action: 'setUpdate', status: 'forced' });
      return returnToApp();
    },
  ],
  ['step back', 'more', goBack],
])('a %s closes the sheet that would cover its screen', async (_, route, leave) => {
  const { current: sheets } = await renderInApp(useSheetService);
  await act(async () => sheets.showBottomSheet({ content: () => <Text raw>Covers everything</Text> }));
  await screen.findByText('Covers everything');

  await act(async () => leave());
  await waitFor(() => expect(currentRoute()?.name).toBe(route));
  await waitFor(() => expect(screen.queryByText('Covers everything')).toBeNull());
});

test.each([
  ['home', 'tab_home'],
  ['club_home', 'tab_club_home'],
])('a message that leads to %s opens its tab: the screen alone would have no way back', async (to, tab) => {
  await renderScreen('points_history', { as });
  await act(async () =>
    push.report('opened', { data: { action: JSON.stringify({ type: 'ActionInternalPage', to }) } }),
  );
  await waitFor(() => expect(currentRoute()?.name).toBe(tab));
});

test.each([
  [
    'comes late opens its offer',
    () => new Promise<string>((resolve) => setTimeout(resolve, 500, 'https://demo.example.com/demo/offers/7001')),
    'offers_product_details',
  ],
  ['never comes opens the home', () => new Promise<null>(() => {}), 'tab_club_home'],
])('a start whose link %s', async (_, getInitialURL, route) => {
  jest.mocked(Linking.getInitialURL).mockImplementationOnce(getInitialURL);
  await renderApp(inClub);
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  expect(currentRoute()?.name).toBe(route);
});

test('a first start that finds both sides off continues with the tutorial once they are on', async () => {
  switchTo(false);
  await renderApp({ unit: null, store: null });
  await screen.findByText(translate('screen.unavailable.title'));
  switchTo(true);
  await returnToApp();
  await waitFor(() => expect(currentRoute()?.name).toBe('how_app_works'));
});

test('without a club the choice of a store can be left, and so can the tabs beneath it', async () => {
  await renderApp({ flag: flagIds.express, unit: null, store: null, local: { screenOpen: ScreenOpenTypes.Ecommerce } });
  await waitFor(() => expect(currentRoute()?.name).toBe('delivery_type'));
  await goBack();
  expect(await screen.findByText(translate('screen.config.not_logged'))).toBeOnTheScreen();
  expect(currentRoute()?.name).toBe('tab_more');
  // The hardware back button closes the app now.
  expect(navigationRef.canGoBack()).toBe(false);

  await fireEvent.press(screen.getByRole('tab', { name: 'Meus endereços' }));
  await waitFor(() => expect(currentRoute()?.name).toBe('auth'));
  await goBack();
  await waitFor(() => expect(currentRoute()?.name).toBe('tab_more'));
});

test('a warm start is reported with its first screen', async () => {
  const { unmount } = await renderScreen('club_home');
  await waitFor(() => expect(cacheStorage.get('serverData')).toContain('appMenuButtons'));
  await unmount();

  jest.replaceProperty(Constants.expoConfig!.extra!.tags, 'MIX_PANEL_KEY', 'project');
  await renderApp(inClub);
  await waitFor(() =>
    expect(track.mock.calls.map(([event, { screen }]) => [event, screen])).toEqual([
      ['App open', 'tab_club_home'],
      ['App navigation', 'tab_club_home'],
    ]),
  );
});

test('a tax number stays out of product analytics and of the pictures in crash reports', async () => {
  jest.replaceProperty(Constants.expoConfig!.extra!.tags, 'MIX_PANEL_KEY', 'project');
  await renderScreen('coupons_wallet');
  await goTo('register', { type: 'CPF', username: '52998224725' });
  await goTo('config');
  await goBack();
  const screens = () => track.mock.calls.slice(-3).map(([, { screen }]) => screen);
  await waitFor(() => expect(screens()).toEqual(['register', 'config', 'register']));
  expect(JSON.stringify(track.mock.calls)).not.toContain('52998224725');

  const { beforeSend } = jest.mocked(Sentry.init).mock.lastCall![0] as any;
  const hint = { attachments: [{ filename: 'screenshot.png' }] };
  beforeSend({}, hint);
  expect(hint.attachments).toEqual([]);
});

/** Starts the app once, so that the next start has saved data to render. */
async function startOnce(route: 'home' | 'club_home', visitor?: Visitor, fields = ['units', 'stores']) {
  const { unmount } = await renderScreen(route, visitor);
  for (const field of fields) await waitFor(() => expect(cacheStorage.get('serverData')).toContain(`"${field}":`));
  await unmount();
}

test.each([
  ['shop', 'club unit', 'GetUnits', { unit: 'closed', local: { screenOpen: 'ecommerce' } }, 'O que você procura?'],
  ['club', 'online store', 'GetAllStores', { store: 'closed', ...inClub }, 'Ofertas do Clube'],
  ['choice of a flag', 'club unit', 'GetUnits', { unit: 'closed', ...inClub }, 'Mercado Vila'],
] as const)(
  'a warm start in the %s does not wait to find out that the %s has closed',
  async (side, _, operation, visitor, first) => {
    const startWithRetailerFlagSelector = side === 'choice of a flag';
    sandbox.do({ action: 'changeConfiguration', patch: { consumerApp: { startWithRetailerFlagSelector } } });
    await startOnce(side === 'shop' ? 'home' : 'club_home', visitor);
    sandbox.plan({ operation, outcome: 'delay', ms: 60_000, times: 9 });
    await renderApp(visitor);
    await screen.findByText(first);
  },
);

test('at the next start, the app notices that the selected store is no longer in the shop', async () => {
  await startOnce('home');
  changeResponses('GetAllStores', ({ data }) => data.stores.shift());
  await renderApp({ local: { screenOpen: 'ecommerce' } });
  await waitFor(() => expect(currentRoute()?.name).toBe('delivery_type'));
});

test.each([
  ['shop', 'home', 'GetAllStores', 'delivery_type'],
  ['club', 'club_home', 'GetUnits', 'select_store_new'],
] as const)(
  'a store chosen in the %s is still selected after a start whose list lacked it',
  async (_, home, list, choiceRoute) => {
    // Apollo warns of a list that gets shorter.
    silenceConsole();
    await startOnce(home);
    const restoreList = changeResponses(list, ({ data }) => (data.stores ?? data.units).shift());
    const local = { screenOpen: home === 'home' ? 'ecommerce' : 'in_place' } as const;
    const { unmount } = await renderApp({ local });
    await waitFor(() => expect(stackedRoutes()).toContain(choiceRoute));
    // Until the shorter list is saved.
    await pause(1100);
    await unmount();

    restoreList();
    await renderApp({ local });
    await waitFor(() => expect(currentRoute()?.name).toBe(`tab_${home}`));
    await waitForIdle();
    expect(currentRoute()?.name).toBe(`tab_${home}`);
  },
);

test('a start that gets no new list of units keeps the saved one', async () => {
  await startOnce('club_home');
  changeResponses('GetUnits', ({ data }) => (data.units = null));
  const requestCount = sent('GetUnits').length;
  await renderApp(inClub);
  await waitFor(() => expect(sent('GetUnits').length).toBeGreaterThan(requestCount));
  await waitForIdle();
  expect(currentRoute()?.name).toBe('tab_club_home');
});

describe('with bad reception', () => {
  const visitor = { as, flag: flagIds.emporium, unit: 'u-306', store: null };
  const splash = () => screen.queryByTestId('splash', { includeHiddenElements: true });
  const card = () => screen.queryByRole('tab', { name: 'Carteira' });
  const openCard = async () => {
    await fireEvent.press(card()!);
    expect(await screen.findByLabelText('Código de barras do cartão')).toBeVisible();
  };
  const chooseFlagFirst = (retailerFlagId?: string) =>
    sandbox.do({
      action: 'changeConfiguration',
      patch: { consumerApp: { startWithRetailerFlagSelector: true } },
      retailerFlagId,
    });

  beforeEach(() => {
    const button = retailerState().menuButtons.find(({ link }) => link === 'loyalty_card')!;
    sandbox.do({ action: 'setMenuButtons', buttons: [{ ...button, buttonType: 'MENU' }] });
  });

  /** On phones, the insets come a moment later than the first report of the connection. */
  function delayInsets() {
    const safeArea = jest.requireMock<typeof import('react-native-safe-area-context')>(
      'react-native-safe-area-context',
    );
    const { SafeAreaProvider } = safeArea;
    let hasInsets = false;
    jest.spyOn(safeArea, 'SafeAreaProvider').mockImplementation((props) => {
      hasInsets ||= !useConnection().isOnline;
      return hasInsets ? <SafeAreaProvider {...props} /> : <></>;
    });
  }

  test.each([
    ['', () => {}],
    [', even where shoppers choose a flag at each start', () => chooseFlagFirst(flagIds.emporium)],
  ])('a start without a network shows the loyalty card%s', async (_, configure) => {
    configure();
    await startOnce('club_home', visitor, ['units', 'me']);
    delayInsets();
    await renderApp({ ...visitor, ...inClub, offline: true });
    await waitFor(() => expect(splash()).toBeNull());
    await openCard();
  });

  test('a network that is first reported as unusable does not skip the choice of a flag', async () => {
    chooseFlagFirst();
    await startOnce('club_home');
    delayInsets();
    await renderApp({ ...inClub, offline: true });
    await setOnline(true);
    await waitFor(() => expect(currentRoute()?.name).toMatch(/select_store_new|store_selection/));
  });

  test('a start without a network keeps the splash over the tutorial', async () => {
    await startOnce('club_home');
    delayInsets();
    await renderApp({ local: {}, offline: true });
    await pause(1000);
    expect(currentRoute()?.name).toBe('how_app_works');
    expect(splash()).toBeOnTheScreen();
  });

  test('while no response arrives, the saved menu can be used after two seconds, but not that of another unit', async () => {
    await startOnce('club_home', visitor, ['units', 'me']);
    sandbox.plan({ operation: '*', outcome: 'delay', ms: 60_000, times: 999 });
    // The login of the first start is still saved.
    await renderApp({ ...visitor, ...inClub, as: undefined });
    await waitFor(() => expect(splash()).toBeNull());
    expect(card()).toBeNull();
    await waitFor(() => expect(card()).not.toBeNull());

    await act(() => selectedUnitIdReactiveVar('u-301'));
    await pause(2500);
    expect(card()).toBeNull();
    await act(() => selectedUnitIdReactiveVar('u-306'));
    await waitFor(() => expect(card()).not.toBeNull());
    await openCard();
  });
});
