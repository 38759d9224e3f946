import type { MenuButton } from '../ButtonIcon';
import { shortcutTarget, shownShortcuts } from './shortcutRules';

const isRoute = (name: string) => ['favorites', 'club_offers', 'stores'].includes(name);
const button = (id: string, overrides: Partial<MenuButton> = {}) =>
  ({ id, link: id, type: 'INTERNAL', ...overrides }) as MenuButton;

test('a shortcut shows if it leads somewhere for this shopper, and only one for each link', () => {
  const buttons = [
    button('favorites'),
    button('offers'),
    button('constructor'),
    button('green_coupon', { type: 'EXTERNAL' }),
    button('green_coupon', { link: 'other' }),
    button('FlyersScreen'),
    button('adekz'),
    button('stores', { link: 'favorites' }),
    button('first', { type: 'NONE', link: null }),
    button('second', { type: 'NONE', link: '' }),
  ];
  const shown = (isLoggedIn: boolean) => shownShortcuts(buttons, { isLoggedIn, isRoute }).map(({ id }) => id);
  expect(shown(true)).toEqual(['favorites', 'offers', 'green_coupon', 'FlyersScreen', 'adekz', 'first', 'second']);
  expect(shown(false)).not.toContain('adekz');
});

test.each([
  [button('favorites'), { route: 'favorites', params: {} }],
  [button('offers'), { route: 'club_offers', params: {} }],
  [button('FlyersScreen', { link: 'x' }), { route: 'flyer_screen' }],
  [button('green_coupon'), { route: 'external_site', params: { customUrl: 'CUPOM_VERDE', uri: '' } }],
  [button('adekz'), { route: 'external_site', params: { customUrl: 'ADEKZ', uri: '' } }],
  [
    button('blog', { type: 'EXTERNAL', link: 'https://example.com' }),
    { route: 'external_site', params: { uri: 'https://example.com' } },
  ],
  [button('nowhere', { type: 'NONE', link: null }), null],
])('%j opens its target', (shortcut, target) => expect(shortcutTarget(shortcut, isRoute)).toEqual(target));
