/*
 * Feeds single buttons to `tabsOf` and checks which become tabs, and with what name, title and
 * `isExternal`.
 */
import type { MenuButton } from '@/navigation/router/menu';
import { tabsOf } from './tabsOf';

/**
 * All buttons share the title 'Do menu', so a tab with that title took it from the button, not
 * from its route.
 */
const button = (link: string | null, type = 'INTERNAL') => ({ id: link, link, type, title: 'Do menu' }) as MenuButton;

test.each([
  [button('cashback'), 'tab_cashback', 'Cashback', false],
  // A route without a title of its own.
  [button('economizer'), 'tab_economizer', 'Do menu', false],
  [button('https://example.com', 'EXTERNAL'), 'tab_https://example.com', 'Do menu', true],
])('$link has a tab', (given, name, title, isExternal) =>
  expect(tabsOf([given])).toEqual([expect.objectContaining({ name, title, isExternal })]),
);

// The URL has the default type INTERNAL here, so it finds no route, while the same URL as EXTERNAL
// has a tab above.
test.each([
  button('offers'),
  button('tab_menu'),
  button('main_stack'),
  button('https://example.com'),
  { ...button('external_site'), fetchCustomUrl: 'VIP_COMMERCE' } as const,
])('$link has no tab', (given) => expect(tabsOf([given])).toEqual([]));

test('the tabs of a button without a link and of one with an empty link have different names', () => {
  // Null becomes `tab_null` and the empty link `tab_`.
  const [first, second] = tabsOf([button(null, 'EXTERNAL'), button('', 'EXTERNAL')]);
  expect(second!.name).not.toBe(first!.name);
});
