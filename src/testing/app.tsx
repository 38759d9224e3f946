import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { enableFreeze } from 'react-native-screens';
import { App } from '@/App';
import { queueLink } from '@/client/links/queueLink';
import type { LocalState } from '@/client/local/LocalState';
import {
  closedPopUpsReactiveVar,
  lastPendingOrderReviewDismissReactiveVar,
  selectedFlagIdReactiveVar,
  selectedStoreIdReactiveVar,
  selectedUnitIdReactiveVar,
} from '@/client/local/persistedVariables';
import type { RouteName, RouteParams } from '@/hooks/routes';
import { snackBarList } from '@/hooks/snackBarList';
import { navigationRef, resetStack } from '@/navigation/navigationRef';
import { routeNamed } from '@/navigation/routerMap';
import { storage } from '@/platform/storage';
import { unreviewedOrderId } from '../../sandbox/data/orders';
import { firstPopUpIds } from '../../sandbox/data/showcase';
import { saveLogin } from './logIn';
import { setOnline } from './network';
import { sandbox, withSandbox } from './sandbox';

export { sandbox, sent } from './sandbox';

// Importing this file gives each test a clean device and a back end of its own.
withSandbox();
// Inside `act`, React retries the frozen screens of a deep stack in an endless loop.
enableFreeze(false);
configure({ asyncUtilTimeout: 10_000 });
// The app also updates between two lines of a test, by responses and timers: React mustn't warn of a missing `act`.
beforeEach(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));

/** The shopper, and what earlier starts of the app left on the device. */
export interface Visitor {
  /** The username of the logged-in shopper. */
  as?: string;
  /** Unit and store are those of Mercado Vila Centro by default; null for none. */
  unit?: string | null;
  store?: string | null;
  flag?: string;
  /** More saved state, such as the delivery type, the current address and the side that was open last. */
  local?: Partial<LocalState>;
  /** Lets the shop's home ask Ana to review her last order. */
  reviewPrompt?: boolean;
  /** Lets the pop-ups of Mercado Vila Centro open. */
  popUps?: boolean;
  /** Starts the app without a network. */
  offline?: boolean;
}

type ScreenOptions<Name extends RouteName> = Visitor & {
  params?: RouteParams[Name];
  /** The tab beneath the screen. By default it's the settings ("more"), which send no requests. */
  over?: `tab_${string}`;
};

/** Starts the real app, which chooses its first screen. Without `screenOpen` in `local`, it's the first start. */
export async function renderApp({
  as,
  unit = 'u-301',
  store = '101',
  flag,
  local,
  reviewPrompt,
  popUps,
  offline = false,
}: Visitor = {}) {
  if (as) await saveLogin(as);
  if (local) storage.set('localState', JSON.stringify(local));
  selectedUnitIdReactiveVar(unit);
  selectedStoreIdReactiveVar(store);
  if (flag) selectedFlagIdReactiveVar(flag);
  if (!reviewPrompt && !lastPendingOrderReviewDismissReactiveVar())
    lastPendingOrderReviewDismissReactiveVar({ orderId: unreviewedOrderId, dismissDate: Date.now() });
  if (!popUps) closedPopUpsReactiveVar(firstPopUpIds);
  queueLink.close();
  const view = await render(<App />);
  await setOnline(!offline);
  return view;
}

const restorers: (() => void)[] = [];
afterEach(() => restorers.splice(0).forEach((restore) => restore()));

function replaceScreen(name: RouteName, replace: (Original: ComponentType) => ComponentType) {
  const route = routeNamed(name)!;
  const original = route.screen!;
  route.screen = Object.assign(replace(original), { preload: original.preload });
  restorers.unshift(() => (route.screen = original));
}

/** Opens a screen in the real app; "home" and "club_home" open as their tabs. */
export async function renderScreen<Name extends RouteName>(route: Name, options: ScreenOptions<Name> = {}) {
  const { params = {}, over, local, ...visitor } = options;
  const isTab = route === 'home' || route === 'club_home';
  let isOpen = false;
  // Until the screen is open, the homes render nothing and send no requests: plans and log are for the screen alone.
  for (const home of isTab || over ? [] : (['home', 'club_home'] as const)) {
    replaceScreen(
      home,
      (Home) =>
        function DeferredHome() {
          return isOpen ? <Home /> : null;
        },
    );
  }
  const beneath = over ? { name: 'tab_menu', state: { routes: [{ name: over }] } } : { name: 'more' };
  const removeListener = navigationRef.addListener('ready', () => {
    if (!isTab) resetStack([beneath, { name: route, params }]);
  });

  await routeNamed(route)?.screen?.preload();
  const screenOpen = route === 'home' ? 'ecommerce' : 'in_place';
  const view = await renderApp({ ...visitor, local: { screenOpen, ...local } });
  const isReady = () => navigationRef.isReady() && currentRoute()?.name.match(/^(?!tab_menu|main_stack)/);
  // The first start in a test file also waits until Jest has transformed the app's code.
  await waitFor(() => expect(isReady()).toBeTruthy(), { interval: 5, timeout: 50_000 });
  await act(async () => {});
  removeListener();
  isOpen = true;
  return view;
}

/** Renders an element in the real app, in place of a screen: the job form, unless `at` names another. */
export async function renderInScreen<Name extends RouteName = 'work_us'>(
  element: ReactNode,
  { at = 'work_us' as Name, ...options }: ScreenOptions<Name> & { at?: Name } = {},
) {
  replaceScreen(at, () => () => element);
  return renderScreen(at, options);
}

/** Waits until the screen sends no more requests and has rendered the last response. */
export async function waitForIdle() {
  let requestCount;
  do {
    requestCount = sandbox.log().length;
    await new Promise((resolve) => setTimeout(resolve, 150));
  } while (requestCount !== sandbox.log().length);
}

/** Returns the route on top, with its params. */
export const currentRoute = () => navigationRef.getCurrentRoute();

/** Returns the names of the stack's routes, from bottom to top. */
export const stackedRoutes = () => navigationRef.getRootState()!.routes[0]!.state!.routes.map(({ name }) => name);

export const goTo = <Name extends RouteName>(route: Name, params?: RouteParams[Name]) =>
  act(async () => navigationRef.navigate<string>(route, params ?? {}));

export const goBack = () => act(async () => navigationRef.goBack());

/** Returns the visible snack bars as `{ message, kind }`. */
export const messages = () => snackBarList.get().map(({ message, kind }) => ({ message, kind }));

// On a busy machine a snack bar can come and go while one press loads the next screen's code.
let recentMessages = messages();
snackBarList.subscribe(() => recentMessages.push(...messages()));
beforeEach(() => void (recentMessages = []));

/** Waits until a snack bar shows this message, or has shown it since the last call. */
export async function expectMessage(message: string, kind?: string) {
  await waitFor(() => expect(recentMessages).toContainEqual({ message, kind: kind ?? expect.any(String) }));
  recentMessages = messages();
}

/** Presses the button with this name, once it's there and enabled. */
export const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false }));
