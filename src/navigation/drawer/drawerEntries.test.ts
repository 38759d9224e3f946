/*
 * Checks which target a menu button gets, depending on its link, its type, its partner and the
 * shopper.
 */
import type { MenuButton } from '@/navigation/router/menu';
import { drawerEntries } from './drawerEntries';

/**
 * Without other fields, a button is internal and has no partner.
 */
const button = (fields: Partial<MenuButton>) =>
  ({ id: 'button', type: 'INTERNAL', fetchCustomUrl: null, ...fields }) as MenuButton;
const member = { isLoggedIn: true, personType: 'NATURAL' };
const site = (uri: string, customUrl: string | null) => ({ route: 'external_site', params: { uri, customUrl } });

// The columns are the case's name, the button's fields, the shopper and the expected target. An
// empty shopper counts as a guest. A button that leads nowhere is dropped from the list, so
// reading its first entry gives undefined, not null.
test.each([
  ['a route', { link: 'points' }, {}, { route: 'points' }],
  ['a route whose key is not its name', { link: 'offers' }, {}, { route: 'club_offers' }],
  ['an unknown route', { link: 'https://example.com' }, {}, undefined],
  ['a property that every object has', { link: 'constructor' }, {}, undefined],
  ['a site', { link: 'https://example.com', type: 'EXTERNAL' }, {}, site('https://example.com', null)],
  ['a partner', { link: 'points', fetchCustomUrl: 'VIP_COMMERCE' }, {}, site('points', 'VIP_COMMERCE')],
  ['a partner for members, as a guest', { link: 'x', fetchCustomUrl: 'ADEKZ' }, {}, undefined],
  ['a partner for members', { link: 'x', fetchCustomUrl: 'ADEKZ' }, member, site('x', 'ADEKZ')],
  ['a partner for people', { link: 'x', fetchCustomUrl: 'CRMALL' }, member, site('x', 'CRMALL')],
  [
    'a partner for people, as a company',
    { link: 'x', fetchCustomUrl: 'CRMALL' },
    { ...member, personType: 'LEGAL' },
    undefined,
  ],
] as const)('the target of a button that links to %s', (_, fields, shopper, target) =>
  expect(drawerEntries([button(fields)], shopper)[0]?.target).toEqual(target),
);
