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
import { leaveLoggedIn } from './logIn';
import { setOnline } from './network';
import { sandbox, withSandbox } from './sandbox';

export { sandbox, sent } from './sandbox';

// Whoever imports this file gets a new phone and a back end of its own for each test.
withSandbox();
// Inside `act`, React retries the frozen screens of a deep stack without a pause and without an end.
enableFreeze(false);
configure({ asyncUtilTimeout: 10_000 });
// The whole app moves by its own answers and timers, also between two lines of a test: that needs no `act`.
beforeEach(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }));

/** What earlier starts left on the phone. */
export interface Visitor {
  /** The username of who is logged in. */
  as?: string;
  /** Mercado Vila Centro, unless another is named; null for none. */
  unit?: string | null;
  store?: string | null;
  flag?: string;
  /** Such as the delivery type, the current address and the side that was opened last. */
  local?: Partial<LocalState>;
  /** Ana hasn't yet put off the review of her last order: the shop's home asks for it. */
  reviewPrompt?: boolean;
  /** The pop-ups of Mercado Vila Centro haven't been closed yet. */
  popUps?: boolean;
}

type Opening<Name extends RouteName> = Visitor & {
  params?: RouteParams[Name];
  /** The tab beneath the screen. Without one the settings stand there ("more"), which ask the back end for nothing. */
  over?: `tab_${string}`;
};

/** A start of the real app, which goes wherever it would. Without a side in `local` it's the first start. */
export async function renderApp({
  as,
  unit = 'u-301',
  store = '101',
  flag,
  local,
  reviewPrompt,
  popUps,
}: Visitor = {}) {
  if (as) await leaveLoggedIn(as);
  if (local) storage.set('localState', JSON.stringify(local));
  selectedUnitIdReactiveVar(unit);
  selectedStoreIdReactiveVar(store);
  if (flag) selectedFlagIdReactiveVar(flag);
  if (!reviewPrompt && !lastPendingOrderReviewDismissReactiveVar())
    lastPendingOrderReviewDismissReactiveVar({ orderId: unreviewedOrderId, dismissDate: Date.now() });
  if (!popUps) closedPopUpsReactiveVar(firstPopUpIds);
  queueLink.close();
  const view = await render(<App />);
  await setOnline(true);
  return view;
}

const undo: (() => void)[] = [];
afterEach(() => undo.splice(0).forEach((restore) => restore()));

function replaceScreen(name: RouteName, replace: (Own: ComponentType) => ComponentType) {
  const route = routeNamed(name)!;
  const own = route.screen!;
  route.screen = Object.assign(replace(own), { preload: own.preload });
  undo.unshift(() => (route.screen = own));
}

/** The real app with this screen open; "home" and "club_home" open as their tabs. */
export async function renderScreen<Name extends RouteName>(route: Name, opening: Opening<Name> = {}) {
  const { params = {}, over, local, ...visitor } = opening;
  const isTab = route === 'home' || route === 'club_home';
  let isOpen = false;
  // On the way to the screen the homes ask for nothing: plans and log are the screen's.
  for (const home of isTab || over ? [] : (['home', 'club_home'] as const)) {
    replaceScreen(
      home,
      (Home) =>
        function Held() {
          return isOpen ? <Home /> : null;
        },
    );
  }
  const beneath = over ? { name: 'tab_menu', state: { routes: [{ name: over }] } } : { name: 'more' };
  const stop = navigationRef.addListener('ready', () => {
    if (!isTab) resetStack([beneath, { name: route, params }]);
  });

  await routeNamed(route)?.screen?.preload();
  const screenOpen = route === 'home' ? 'ecommerce' : 'in_place';
  const view = await renderApp({ ...visitor, local: { screenOpen, ...local } });
  const isThere = () => navigationRef.isReady() && shownRoute()?.name.match(/^(?!tab_menu|main_stack)/);
  // A file's first start also waits for the app's code to be prepared.
  await waitFor(() => expect(isThere()).toBeTruthy(), { interval: 5, timeout: 50_000 });
  await act(async () => {});
  stop();
  isOpen = true;
  return view;
}

/** The real app with this piece in the place of a screen: of the job form, unless `at` names another. */
export async function renderPiece<Name extends RouteName = 'work_us'>(
  piece: ReactNode,
  { at = 'work_us' as Name, ...opening }: Opening<Name> & { at?: Name } = {},
) {
  replaceScreen(at, () => () => piece);
  return renderScreen(at, opening);
}

/** Until the screen has stopped asking, and has drawn the last answer. */
export async function settled() {
  let asked;
  do {
    asked = sandbox.log().length;
    await new Promise((resolve) => setTimeout(resolve, 150));
  } while (asked !== sandbox.log().length);
}

/** The route on top, with its params. */
export const shownRoute = () => navigationRef.getCurrentRoute();

/** The names of the stack's routes, the lowest first. */
export const stackedRoutes = () => navigationRef.getRootState()!.routes[0]!.state!.routes.map(({ name }) => name);

export const goTo = <Name extends RouteName>(route: Name, params?: RouteParams[Name]) =>
  act(async () => navigationRef.navigate<string>(route, params ?? {}));

export const goBack = () => act(async () => navigationRef.goBack());

/** The snack bars that show, as `{ message, kind }`. */
export const messages = () => snackBarList.get().map(({ message, kind }) => ({ message, kind }));

// On a busy machine a snack bar can come and go while one press loads the next screen's code.
let recentMessages = messages();
snackBarList.subscribe(() => recentMessages.push(...messages()));
beforeEach(() => void (recentMessages = []));

/** Waits until the shopper is told this, or was since the last such wait. */
export async function told(message: string, kind?: string) {
  await waitFor(() => expect(recentMessages).toContainEqual({ message, kind: kind ?? expect.any(String) }));
  recentMessages = messages();
}

/** Presses the button of this name, once it's there and enabled. */
export const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false }));
