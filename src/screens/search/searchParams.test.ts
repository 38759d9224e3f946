/*
 * Checks how route params become search criteria, and how criteria turn into filters and back when
 * the shopper clears them.
 */
import { hasBadge, selectionOf } from '@/components/search/Filter/filters';
import { filtersOf, fromRoute, withSelection, type Facets } from './searchParams';

const facets = { brands: [{ id: 'b1', name: 'Vila' }], price: { minimumPrice: 2.49, maximumPrice: 30.1 } } as Facets;

// A price needs both ends, and a minimum of 0 counts as missing.
test.each([
  [
    { minimumPrice: 5, maximumPrice: 9 },
    { minimumPrice: 5, maximumPrice: 9 },
  ],
  [{ minimumPrice: 5 }, undefined],
  [{ minimumPrice: 0, maximumPrice: 9 }, undefined],
])('the params %j restrict the price to %j', (params, price) => expect(fromRoute(params).price).toEqual(price));

// Sorting alone earns no badge. The price 5 to 31 does, though its upper end equals the default,
// because the lower end differs from 2.
test.each([
  [{ sortBy: 'LOWER_PRICE' as const }, false],
  [{ brandIds: ['b1'] }, true],
  [{ price: { minimumPrice: 5, maximumPrice: 31 } }, true],
])('%j shows a badge on the button: %j; clearing removes it and keeps the page', (chosen, showsBadge) => {
  const params = { departmentId: '77777', slugPage: 'natal', ...chosen };
  const filters = filtersOf(params, facets);
  expect(hasBadge(filters)).toBe(showsBadge);

  const cleared = withSelection(params, selectionOf(filters, 'default'));
  // Clearing sets the whole range, 2.49 to 30.1 rounded outwards, rather than removing the price.
  expect(cleared).toMatchObject({
    slugPage: 'natal',
    sortBy: 'RELEVANCE',
    price: { minimumPrice: 2, maximumPrice: 31 },
  });
  expect(hasBadge(filtersOf(cleared, facets))).toBe(false);
});
