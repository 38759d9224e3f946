/*
 * Checks which route or URL an action leads to, and which actions lead nowhere. A table pairs raw
 * actions with the exact target they should give, resolved against one small tree of departments.
 * Two further tests cover departments that haven't loaded and types that must throw.
 */
import { actionTarget, type Departments } from './actionTarget';

const fruit = { __typename: 'Department' as const, id: '11', name: 'Frutas', slug: 'frutas' };
/**
 * Department 1 holds 11 as its child, while 2 has null instead of a list, so the lookup for a
 * parent must cope with both.
 */
const departments: Departments = [
  { ...fruit, id: '2', avatarImage: null, children: null },
  { ...fruit, id: '1', avatarImage: null, children: [fruit] },
];
const search = (params: object) => ({ route: 'search', params });

// Null means that the action opens nothing. `toEqual` compares all the params, so a row also
// proves what is dropped: the empty brand id, or a minimum price of 5 without a maximum.
test.each([
  [
    { __typename: 'ActionSearch', search: 'café', brandIds: ['7', '', '9'], minimumPrice: 5 },
    search({ q: 'café', brandIds: ['7', '9'] }),
  ],
  [
    { __typename: 'ActionSearch', search: '', brandIds: [null], minimumPrice: 5, maximumPrice: 9, sortBy: 'PRICE' },
    search({ q: '', minimumPrice: 5, maximumPrice: 9, sortBy: 'PRICE' }),
  ],
  [{ __typename: 'ActionViewDepartment', departmentId: '1' }, search({ departmentId: '1' })],
  [{ __typename: 'ActionViewDepartment', departmentId: '11' }, search({ departmentId: '1', subdepartmentId: '11' })],
  [
    { __typename: 'ActionViewDepartment', departmentId: '77777', slug: 'natal', search: 'vinho' },
    search({ departmentId: '77777', slugPage: 'natal', q: 'vinho' }),
  ],
  [{ __typename: 'ActionViewDepartment', departmentId: '2', slug: 'natal' }, search({ departmentId: '2' })],
  [
    { __typename: 'ActionViewProduct', productId: 42 },
    { route: 'product_details', params: { id: '42' } },
  ],
  [{ __typename: 'ActionViewProduct', productId: { $gt: '' } }, null],
  [
    { __typename: 'ActionViewSales', offersScheduleId: 's' },
    { route: 'offers_schedule', params: { scheduleId: 's' } },
  ],
  [{ __typename: 'ActionExternalLink', to: 'https://example.com' }, { url: 'https://example.com' }],
  [{ __typename: 'ActionExternalLink' }, null],
  [
    { __typename: 'ActionViewFetchExternalUrl', to: 'CUPOM_VERDE' },
    { route: 'external_site', params: { uri: '', customUrl: 'CUPOM_VERDE' } },
  ],
  [
    { __typename: 'ActionInternalPage', to: 'ecommerce' },
    { route: 'tab_menu', params: { screen: 'tab_home' } },
  ],
  [
    { __typename: 'ActionInternalPage', to: 'club_offers_activated' },
    { route: 'club_offers', params: { type: 'activatable' } },
  ],
  [
    { __typename: 'ActionInternalPage', to: 'club_offers_x' },
    { route: 'club_offers', params: { type: 'general' } },
  ],
  [
    { __typename: 'ActionInternalPage', to: 'offers' },
    { route: 'club_offers', params: {} },
  ],
  [
    { __typename: 'ActionInternalPage', to: 'points' },
    { route: 'points', params: {} },
  ],
  [{ __typename: 'ActionExtraPage' }, null],
])('%j', (action, target) => expect(actionTarget(action, departments)).toEqual(target));

// Without the list, 11 goes out as a plain `departmentId` instead of as the `subdepartmentId` of
// 1.
test('a sub-department has no parent until the departments have loaded', () => {
  expect(actionTarget({ __typename: 'ActionViewDepartment', departmentId: '11' })).toEqual(
    search({ departmentId: '11' }),
  );
});

// Plain objects inherit `toString`, so that row fails if the type is looked up without checking
// for own keys.
test.each(['ActionNew', 'toString', undefined])('the unknown type %s throws', (type) =>
  expect(() => actionTarget({ __typename: type })).toThrow('Unknown action'),
);
