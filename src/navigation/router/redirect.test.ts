import { redirectFor, type Choices } from './redirect';

const nothing: Choices = {
  hasStore: false,
  hasUnit: false,
  isLoggedIn: false,
  tabs: ['tab_home', 'tab_club_home'],
};
const serving = (delivery: boolean, pickUp: boolean, skipInitialStep = false): Choices => ({
  ...nothing,
  company: { hasStoresWithDelivery: delivery, hasStoresWithPickUp: pickUp, skipInitialStep },
});

test.each([
  ['tab_home', 'delivery_type', serving(true, true)],
  ['tab_home', 'address_form', serving(true, false)],
  ['tab_home', 'select_store', serving(false, true)],
  ['tab_home', 'delivery_mode', { ...serving(false, false, true), isLoggedIn: true }],
  ['tab_home', undefined, serving(true, true, true)],
  ['tab_home', undefined, serving(false, false)],
  ['tab_home', undefined, { ...serving(true, true), hasStore: true }],
  ['department', 'delivery_type', serving(true, true)],
  ['cart', 'delivery_mode', { ...nothing, isLoggedIn: true }],
  ['cart', undefined, nothing],
  // With only one side, some of the back end's buttons are tabs.
  ['tab_cart', 'delivery_mode', { ...nothing, isLoggedIn: true }],
  ['tab_club_home', 'select_store_new', nothing],
  ['raffle', 'select_store_new', nothing],
  // Campaign banners open it from the shop's home, too.
  ['offers_schedule', 'select_store_new', nothing],
  // Its key in the route table is a different one.
  ['club_offers', 'select_store_new', nothing],
  ['raffle', undefined, { ...nothing, hasUnit: true }],
  ['coupons_wallet', undefined, nothing],
] as const)('%s redirects to %s', (route, target, choices) => expect(redirectFor(route, choices)?.to).toBe(target));

test.each([
  ['tab_home', 'tab_club_home', { ...serving(true, true), hasUnit: true }],
  ['tab_club_home', 'tab_home', { ...nothing, hasStore: true }],
  // Both homes would redirect.
  ['tab_home', 'tab_more', serving(true, true)],
  ['tab_home', 'tab_more', { ...serving(true, true), tabs: ['tab_home', 'tab_orders'] }],
  ['tab_club_home', 'tab_more', { ...nothing, tabs: ['tab_club_home'] }],
] as const)('after the redirect from %s, Back leads to %s', (route, over, choices) =>
  expect(redirectFor(route, choices)?.over).toBe(over),
);
