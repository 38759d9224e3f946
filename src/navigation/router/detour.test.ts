/*
 * Lists the screen expected for a shopper who opens a route, one row for each pairing of route and
 * choices. Only `to` is compared, and `?.` turns a null detour into the undefined that some rows
 * expect.
 */
import { detourFor, type Choices } from './detour';

const nothing: Choices = { hasStore: false, hasUnit: false, isLoggedIn: false };
const serving = (delivery: boolean, pickUp: boolean, skipInitialStep = false): Choices => ({
  ...nothing,
  company: { hasStoresWithDelivery: delivery, hasStoresWithPickUp: pickUp, skipInitialStep },
});

// Login is looked at before `skipInitialStep`, so the fourth row expects `delivery_mode` although
// that flag is set.
test.each([
  ['tab_home', 'delivery_type', serving(true, true)],
  ['tab_home', 'address_form', serving(true, false)],
  ['tab_home', 'select_store', serving(false, true)],
  ['tab_home', 'delivery_mode', { ...serving(false, false, true), isLoggedIn: true }],
  ['tab_home', undefined, serving(true, true, true)],
  ['tab_home', undefined, serving(false, false)],
  ['tab_home', undefined, { ...serving(true, true), hasStore: true }],
  ['tab_club_home', 'select_store_new', nothing],
  ['raffle', 'select_store_new', nothing],
  ['raffle', undefined, { ...nothing, hasUnit: true }],
  ['coupons_wallet', undefined, nothing],
] as const)('%s sends to %s', (route, target, choices) => expect(detourFor(route, choices)?.to).toBe(target));
