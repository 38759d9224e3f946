/*
 * Pins two results of `redirectFor`: the screen on which a missing choice is made, and the tab to
 * which Back leads. The rows start from a shopper who has chosen nothing and set only what matters
 * to them.
 */
import { redirectFor, type Choices } from './redirect';

/**
 * There's no company here, so a guest's `tab_home` doesn't redirect: without known services no
 * screen is picked.
 */
const noChoices: Choices = {
  hasStore: false,
  hasUnit: false,
  isLoggedIn: false,
  tabs: ['tab_home', 'tab_club_home'],
};
const withServices = (delivery: boolean, pickUp: boolean, skipInitialStep = false): Choices => ({
  ...noChoices,
  company: { hasStoresWithDelivery: delivery, hasStoresWithPickUp: pickUp, skipInitialStep },
});

// `cart` redirects only after login; a guest without a store gets through to it.
test.each([
  ['tab_home', 'delivery_type', withServices(true, true)],
  ['tab_home', 'address_form', withServices(true, false)],
  ['tab_home', 'select_store', withServices(false, true)],
  ['tab_home', 'delivery_mode', { ...withServices(false, false, true), isLoggedIn: true }],
  ['tab_home', undefined, withServices(true, true, true)],
  ['tab_home', undefined, withServices(false, false)],
  ['tab_home', undefined, { ...withServices(true, true), hasStore: true }],
  ['department', 'delivery_type', withServices(true, true)],
  ['cart', 'delivery_mode', { ...noChoices, isLoggedIn: true }],
  ['cart', undefined, noChoices],
  // With only one side, some of the back end's buttons are tabs.
  ['tab_cart', 'delivery_mode', { ...noChoices, isLoggedIn: true }],
  ['tab_club_home', 'select_store_new', noChoices],
  ['raffle', 'select_store_new', noChoices],
  // Campaign banners open it from the shop's home, too.
  ['offers_schedule', 'select_store_new', noChoices],
  // Its key in the route table is a different one.
  ['club_offers', 'select_store_new', noChoices],
  ['raffle', undefined, { ...noChoices, hasUnit: true }],
  ['coupons_wallet', undefined, noChoices],
] as const)('%s redirects to %s', (route, target, choices) => expect(redirectFor(route, choices)?.to).toBe(target));

// `tab_home` is tried first, then `tab_club_home`; either counts only if it's in `tabs` and
// wouldn't redirect itself. In the last row `tab_home` wouldn't redirect, as there's no company,
// but it isn't among the tabs, which leaves `tab_more`.
test.each([
  ['tab_home', 'tab_club_home', { ...withServices(true, true), hasUnit: true }],
  ['tab_club_home', 'tab_home', { ...noChoices, hasStore: true }],
  // Both homes would redirect.
  ['tab_home', 'tab_more', withServices(true, true)],
  ['tab_home', 'tab_more', { ...withServices(true, true), tabs: ['tab_home', 'tab_orders'] }],
  ['tab_club_home', 'tab_more', { ...noChoices, tabs: ['tab_club_home'] }],
] as const)('after the redirect from %s, Back leads to %s', (route, over, choices) =>
  expect(redirectFor(route, choices)?.over).toBe(over),
);
