import { IAppType, type Configuration } from '@/state/app/appType';
import { firstRoute } from './firstRoute';

const known = { consumerApp: { startWithRetailerFlagSelector: false } } as Configuration;
const choosing = { consumerApp: { startWithRetailerFlagSelector: true } } as Configuration;
const inClub = { ...choosing, club: { app: { active: true } } } as Configuration;

test.each([
  [undefined, null, IAppType.Loading, 'in_place'],
  ['unavaliable', known, IAppType.Unavailable, undefined],
  ['how_app_works', inClub, IAppType.Phygital, undefined],
  ['select_store_new', inClub, IAppType.Phygital, 'ecommerce'],
  ['home', choosing, IAppType.EcommerceOnly, 'ecommerce'],
  ['club_home', known, IAppType.Phygital, 'in_place'],
  // The company is still loading.
  ['home', known, IAppType.Loading, 'ecommerce'],
] as const)('the app starts at %s', (route, configuration, appType, screenOpen) =>
  expect(firstRoute({ configuration, appType, screenOpen })).toBe(route),
);
