import type { MenuButton } from '@/navigation/router/menu';
import { drawerEntries } from './drawerEntries';

const button = (more: Partial<MenuButton>) =>
  ({ id: 'button', type: 'INTERNAL', fetchCustomUrl: null, ...more }) as MenuButton;
const member = { isLoggedIn: true, personType: 'NATURAL' };
const site = (uri: string, customUrl: string | null) => ({ route: 'external_site', params: { uri, customUrl } });

test.each([
  ['a route', { link: 'points' }, {}, { route: 'points' }],
  ['a route whose key is not its name', { link: 'offers' }, {}, { route: 'club_offers' }],
  ['no route', { link: 'https://example.com' }, {}, undefined],
  ['the name of a property that every object has', { link: 'constructor' }, {}, undefined],
  ['a site', { link: 'https://example.com', type: 'EXTERNAL' }, {}, site('https://example.com', null)],
  ['a partner', { link: 'points', fetchCustomUrl: 'VIP_COMMERCE' }, {}, site('points', 'VIP_COMMERCE')],
  ['a partner for members, to a guest', { link: 'x', fetchCustomUrl: 'ADEKZ' }, {}, undefined],
  ['a partner for members', { link: 'x', fetchCustomUrl: 'ADEKZ' }, member, site('x', 'ADEKZ')],
  ['a partner for people', { link: 'x', fetchCustomUrl: 'CRMALL' }, member, site('x', 'CRMALL')],
  [
    'a partner for people, to a company',
    { link: 'x', fetchCustomUrl: 'CRMALL' },
    { ...member, personType: 'LEGAL' },
    undefined,
  ],
] as const)('%s', (_, fields, shopper, target) =>
  expect(drawerEntries([button(fields)], shopper)[0]?.target).toEqual(target),
);
