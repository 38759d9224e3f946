/*
 * Checks the pure functions behind the store details with small literal inputs, without rendering
 * a screen.
 */
import { contactsOf, findStore, sidesOf, weekFrom } from './detailRules';

// Each digit is one day index. From 3 the week runs 3 4 5 6, wraps around to 0 1 2 and ends with
// 7, the holidays, which stay last whatever today is.
test.each([
  [0, '01234567'],
  [3, '34560127'],
  [6, '60123457'],
])('on day %i the week runs %s', (today, days) =>
  expect(weekFrom(today, {}).map(({ day }) => day)).toEqual([...days].map(Number)),
);

test('a slot without an end is left out', () => {
  // The second slot has no `finish` and is dropped alone, without closing the day. Monday's null
  // gives an empty list, like a missing day.
  const sunday = [{ start: '08:00', finish: '12:00' }, { start: '14:00' }];
  const [first, second] = weekFrom(0, { sunday, monday: null });
  expect([first!.slots, second!.slots]).toEqual([['08:00 - 12:00'], []]);
});

test.each([
  ['PHYGITAL', 'phygital', 'u', { unitId: 'u', storeId: 's' }],
  ['PHYGITAL', 'club', 'u', { unitId: 'u' }],
  ['PHYGITAL', 'ecommerce', 'u', { storeId: 's' }],
  ['CLUB', 'phygital', null, {}],
  ['ALL', 'phygital', 'u', {}],
] as const)('a %s store in a %s app with unit %s has the sides %j', (storeType, appType, clubId, sides) =>
  expect(sidesOf({ storeType, clubId, ecommerceId: 's' }, appType)).toEqual(sides),
);

// Id 2 is the `ecommerceId` of the first store and the `id` of the second. The match by `id` has
// to win, although the other store comes first in the list.
test.each([
  ['2', '2'],
  ['9', '2'],
  ['7', undefined],
])('the directory’s id %s finds store %s', (storeId, id) => {
  const stores = [
    { id: '1', ecommerceId: '2' },
    { id: '2', ecommerceId: '9' },
  ];
  expect(findStore(stores, storeId)?.id).toBe(id);
});

test('an empty contact falls back to the company’s, and is left out without one', () => {
  const store = { phone: '', whatsapp: '', relationshipEmail: 'loja@example.com' };
  const company = { phone: '(19) 3555-0100', contactEmail: 'sac@example.com' };
  // WhatsApp is empty in the store and missing in the company, so it drops out.
  expect(contactsOf(store, company).map(({ url }) => url)).toEqual(['tel:+551935550100', 'mailto:loja@example.com']);
});
