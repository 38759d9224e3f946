/*
 * Pins the route that `firstRoute` picks from the configuration, the app type and the side opened
 * last. No row sets `isOffline`, so the selector is never held back by a lost connection.
 */
import { IAppType, type Configuration } from '@/state/app/appType';
import { firstRoute } from './firstRoute';

const plain = { consumerApp: { startWithRetailerFlagSelector: false } } as Configuration;
const withSelector = { consumerApp: { startWithRetailerFlagSelector: true } } as Configuration;
const withSelectorAndClub = { ...withSelector, club: { app: { active: true } } } as Configuration;

// The third and fourth rows differ only in `screenOpen`: without it the selector is skipped, even
// with the club active. The fifth has no club, so it falls through to `home`.
test.each([
  [undefined, null, IAppType.Loading, 'in_place'],
  ['unavaliable', plain, IAppType.Unavailable, undefined],
  ['how_app_works', withSelectorAndClub, IAppType.Phygital, undefined],
  ['select_store_new', withSelectorAndClub, IAppType.Phygital, 'ecommerce'],
  ['home', withSelector, IAppType.EcommerceOnly, 'ecommerce'],
  ['club_home', plain, IAppType.Phygital, 'in_place'],
  // The company is still loading.
  ['home', plain, IAppType.Loading, 'ecommerce'],
] as const)('the app starts at %s', (route, configuration, appType, screenOpen) =>
  expect(firstRoute({ configuration, appType, screenOpen })).toBe(route),
);
