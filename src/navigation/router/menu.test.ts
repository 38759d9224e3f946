/*
 * Pins how `splitMenu` deals out buttons to tab bar and drawer. Each test makes its input with
 * `button`, splits it for an app type and compares the resulting lists in order, because the first
 * suitable buttons get the free tabs.
 */
import { IAppType } from '@/state/app/appType';
import { splitMenu, type MenuButton } from './menu';

/**
 * Each pair is [club, ecommerce], the order in which `button` reads it.
 */
const sides = { both: [true, true], club: [true, false], shop: [false, true], none: [false, false] } as const;

/**
 * `overrides` is spread last, so a test can give a button a link that differs from its id.
 */
const button = (id: string, side: keyof typeof sides, overrides: Partial<MenuButton> = {}): MenuButton => ({
  id,
  link: id,
  title: id,
  icon: 'star',
  iconType: 'EXTERNAL',
  type: 'INTERNAL',
  flagText: '',
  fetchCustomUrl: null,
  club: sides[side][0],
  ecommerce: sides[side][1],
  ...overrides,
});

const links = (list: MenuButton[]) => list.map(({ link }) => link);
const fixed = ['notifications', 'config'];

// In a club app `club_home` takes the first of three tabs and `points` and `cashback` the others,
// so `raffle` goes to the drawer although it's a club button too. With both sides or none, no
// button of the input becomes a tab.
test.each([
  [IAppType.Phygital, ['home', 'club_home'], ['points', 'orders', 'cashback', 'raffle', 'stores']],
  [IAppType.ClubOnly, ['club_home', 'points', 'cashback'], ['orders', 'raffle', 'stores']],
  [IAppType.EcommerceOnly, ['home', 'orders', 'stores'], ['points', 'cashback', 'raffle']],
  [IAppType.Unavailable, [], ['points', 'orders', 'cashback', 'raffle', 'stores']],
])('the buttons are divided between tab bar and drawer; app type: %s', (appType, bottom, drawer) => {
  const buttons = [
    button('points', 'club'),
    button('orders', 'shop'),
    button('cashback', 'club'),
    button('raffle', 'club'),
    button('stores', 'both'),
  ];
  const menu = splitMenu(buttons, appType);
  expect(links(menu.listBottom)).toEqual(bottom);
  expect(links(menu.listDrawer)).toEqual([...fixed, ...drawer]);
});

test('buttons without a side, the back end’s own settings and what the drawer already has are left out', () => {
  const buttons = [
    button('config', 'both', { link: 'settings' }),
    button('messages', 'both', { link: 'notifications' }),
    button('nowhere', 'none'),
    // Two tabs with the same name would break the tab navigator.
    button('start', 'club', { link: 'club_home' }),
  ];
  const menu = splitMenu(buttons, IAppType.ClubOnly);
  expect(links(menu.listBottom)).toEqual(['club_home']);
  // `club_home` is in both lists: as a tab it would be a duplicate, but the drawer didn't have
  // that link yet.
  expect(links(menu.listDrawer)).toEqual([...fixed, 'club_home']);
});

test('buttons that cannot be tabs are in the drawer, and the next ones take their places', () => {
  const partner = button('external_site', 'club', { fetchCustomUrl: 'VIP_COMMERCE' });
  const buttons = [button('offers', 'club'), partner, button('points', 'club'), button('cashback', 'club')];
  const menu = splitMenu(buttons, IAppType.ClubOnly);
  // `offers` comes while two tabs are still free, so it's `tabsOf` that keeps it out.
  expect(links(menu.listBottom)).toEqual(['club_home', 'points', 'cashback']);
  expect(links(menu.listDrawer)).toEqual([...fixed, 'offers', 'external_site']);
});

// Writing to a frozen object throws in strict mode, so a change in place would fail here.
// `slice(2)` drops the two fixed buttons.
test('the buttons of flyers and the green coupon are adapted, without changing the response', () => {
  const flyers = Object.freeze(button('FlyersScreen', 'club', { link: 'old' }));
  const coupon = Object.freeze(button('green_coupon', 'club'));
  expect(splitMenu([flyers, coupon], IAppType.Phygital).listDrawer.slice(2)).toEqual([
    { ...flyers, id: 'flyer_screen', link: 'flyer_screen' },
    { ...coupon, type: 'EXTERNAL', fetchCustomUrl: 'CUPOM_VERDE' },
  ]);
});
