/*
 * Checks how the next page or cursor is derived from a list's response, and when there is none.
 */
import { nextCursor, nextPage } from './paging';

// 25 records at 10 a page make 3 pages, so page 3 is the last. Without a page the count starts at
// 0, and without a page size 10 is used.
test.each([
  [{ page: 1, records: 25 }, 10, 2],
  [{ page: 3, records: 25 }, 10, undefined],
  [{ page: 1, records: 0 }, 10, undefined],
  [{ records: 11 }, undefined, 1],
])('after %j with a page size of %s comes page %s', (response, pageSize, page) =>
  expect(nextPage(response, { pageSize })).toEqual(page && { page }),
);

test('the list ends without a next cursor', () => {
  expect(nextCursor({ nextCursor: 'c' }, {})).toEqual({ cursor: 'c' });
  expect(nextCursor({ nextCursor: '' }, {})).toBeUndefined();
});
