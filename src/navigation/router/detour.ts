import type { RouteName } from '@/hooks/routes';
import { routeNamed } from '@/navigation/routerMap';
import type { Company } from '@/state/app/appType';

/** A tab needs what its route needs. */
const routeOf = (name: string) => name.replace('tab_', '');

export const isProtectedClubRoute = (name: string) => Boolean(routeNamed(routeOf(name))?.needsUnit);

/** What the shopper has chosen, and what decides how a choice is offered. */
export interface Choices {
  hasStore: boolean;
  hasUnit: boolean;
  isLoggedIn: boolean;
  /** The names of the tabs that this retailer has. */
  tabs: readonly string[];
  company?: Pick<Company, 'skipInitialStep' | 'hasStoresWithDelivery' | 'hasStoresWithPickUp'>;
}

interface Question {
  /** Where the choice is made. */
  to: RouteName;
  params?: object;
  /** Known without asking, where the stores serve in one way only. */
  deliveryType?: 'DELIVERY' | 'PICK_UP';
}

export interface Detour extends Question {
  /** The tab to which the way back leads. */
  over: string;
}

/** The cart and its checkout are a store's too. They ask strangers for a login first. */
export const isStoreMissing = (name: string, { hasStore, isLoggedIn }: Choices) =>
  !hasStore && (/^(home|department)$/.test(routeOf(name)) || (isLoggedIn && /^(cart|checkout)/.test(routeOf(name))));

function questionAt(name: string, choices: Choices): Question | null {
  if (isProtectedClubRoute(name) && !choices.hasUnit) return { to: 'select_store_new' };
  if (!isStoreMissing(name, choices)) return null;

  const { isLoggedIn, company } = choices;
  if (isLoggedIn) return { to: 'delivery_mode', params: { isRedirecting: true } };
  // These screens take the first store without a question.
  if (company?.skipInitialStep) return null;
  if (company?.hasStoresWithDelivery && company.hasStoresWithPickUp) return { to: 'delivery_type' };
  if (company?.hasStoresWithDelivery) return { to: 'address_form', deliveryType: 'DELIVERY' };
  if (company?.hasStoresWithPickUp) return { to: 'select_store', deliveryType: 'PICK_UP' };
  return null;
}

/** The way by which a shopper reaches a screen that shows nothing without a store or a unit; null where it's free. */
export function detourFor(name: string, choices: Choices): Detour | null {
  const question = questionAt(name, choices);
  if (!question) return null;
  // A home that asks too would lead her round in circles.
  const home = ['tab_home', 'tab_club_home'].find((tab) => choices.tabs.includes(tab) && !questionAt(tab, choices));
  return { ...question, over: home ?? 'tab_more' };
}
