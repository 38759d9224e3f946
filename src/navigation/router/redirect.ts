import type { RouteName } from '@/hooks/routes';
import { routeNamed } from '@/navigation/routerMap';
import type { Company } from '@/state/app/appType';

/** A tab has the requirements of its route. */
const routeOf = (name: string) => name.replace('tab_', '');

export const isProtectedClubRoute = (name: string) => Boolean(routeNamed(routeOf(name))?.needsUnit);

/** Whether this is where the shopper fills the cart or pays for it. */
export const isShopRoute = (name: string) =>
  /^(home|department|search|product_details|combo|shopping_list|cart|checkout)/.test(routeOf(name));

/** What the shopper has chosen, and what determines the screen on which they make a missing choice. */
export interface Choices {
  hasStore: boolean;
  hasUnit: boolean;
  isLoggedIn: boolean;
  /** The names of the tabs that this retailer has. */
  tabs: readonly string[];
  company?: Pick<Company, 'skipInitialStep' | 'hasStoresWithDelivery' | 'hasStoresWithPickUp'>;
}

interface MissingChoice {
  /** The screen on which the choice is made. */
  to: RouteName;
  params?: object;
  /** Set without asking if the stores only offer this one. */
  deliveryType?: 'DELIVERY' | 'PICK_UP';
}

export interface Redirect extends MissingChoice {
  /** The tab beneath, to which Back leads. */
  over: string;
}

/** Cart and checkout need a store too, but ask guests to log in first. */
export const isStoreMissing = (name: string, { hasStore, isLoggedIn }: Choices) =>
  !hasStore && (/^(home|department)$/.test(routeOf(name)) || (isLoggedIn && /^(cart|checkout)/.test(routeOf(name))));

function missingChoiceAt(name: string, choices: Choices): MissingChoice | null {
  if (isProtectedClubRoute(name) && !choices.hasUnit) return { to: 'select_store_new' };
  if (!isStoreMissing(name, choices)) return null;

  const { isLoggedIn, company } = choices;
  if (isLoggedIn) return { to: 'delivery_mode', params: { isRedirecting: true } };
  // These screens choose the first store by themselves.
  if (company?.skipInitialStep) return null;
  if (company?.hasStoresWithDelivery && company.hasStoresWithPickUp) return { to: 'delivery_type' };
  if (company?.hasStoresWithDelivery) return { to: 'address_form', deliveryType: 'DELIVERY' };
  if (company?.hasStoresWithPickUp) return { to: 'select_store', deliveryType: 'PICK_UP' };
  return null;
}

/** Returns the redirect for a shopper who lacks the store or unit that a screen requires; null if none is needed. */
export function redirectFor(name: string, choices: Choices): Redirect | null {
  const missing = missingChoiceAt(name, choices);
  if (!missing) return null;
  // Not a home that would redirect, too: Back would end in a loop.
  const home = ['tab_home', 'tab_club_home'].find(
    (tab) => choices.tabs.includes(tab) && !missingChoiceAt(tab, choices),
  );
  return { ...missing, over: home ?? 'tab_more' };
}
