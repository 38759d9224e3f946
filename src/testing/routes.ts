/*
 * Supplies params for opening routes in tests and collects the names from `routerMap` whose entry
 * has a screen, so entries without one are left out of `routes`.
 */
import type { RouteName, RouteParams } from '@/hooks/routes';
import { routerMap } from '@/navigation/routerMap';

/**
 * Maps each route to its own name if `{}` isn't enough as its params, and to `never` if it is;
 * indexing with `RouteName` then joins the names, and `never` drops out. Params `{ id: string }`
 * keep the name, `{ id?: string }` don't. `Pick` makes the kept ones compulsory in `params`, and
 * `Partial` leaves the others optional.
 */
type NeedsParams = { [Name in RouteName]: {} extends RouteParams[Name] ? never : Name }[RouteName];

/** Params that lead to Ana's records. A new route that needs params is a type error here. */
export const params: Pick<RouteParams, NeedsParams> & Partial<RouteParams> = {
  club_shopping_list_details: { id: 'club-list-1001-1' },
  combo: { id: 'combo-1' },
  coupon_details: { id: 'benefit-1001-0' },
  economizer_details: { id: '1001-2000' },
  external_site: { uri: 'https://example.com' },
  flyer_details: { id: 'flyer-week' },
  offers_product_details: { id: '7001' },
  offers_schedule: { scheduleId: 'schedule-7' },
  order_details: { id: '5825' },
  order_review: { id: '5819' },
  pix: { id: '5825' },
  product_details: { id: '5001' },
  raffle_detail: { id: 'raffle-1' },
  raffle_products_group: { raffle_id: 'raffle-2', group_id: 'raffle-2-group-101' },
  raffle_rules: { raffle_id: 'raffle-1' },
  raffle_rules_web_view: { url: 'https://example.com/rules.pdf' },
  register: { type: 'EMAIL', username: 'nova@example.com' },
  search: { q: 'leite' },
  shopping_list_details: { id: 'list-1001-1' },
  store_details: { id: 'place-101' },
  voucher_activation: { id: 'voucher-500', points: '500', money: '5', expiration: '30' },
};

/** All routes with a screen of their own. */
export const routes = Object.values(routerMap).flatMap(({ name, screen }) => (screen ? [name] : []));
