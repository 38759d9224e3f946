import { nextCursor, nextPage } from './paging';

test.each([
  [{ page: 1, records: 25 }, 10, 2],
  [{ page: 3, records: 25 }, 10, undefined],
  [{ page: 1, records: 0 }, 10, undefined],
  [{ records: 11 }, undefined, 1],
])('after %j with %s a page comes page %s', (answer, pageSize, page) =>
  expect(nextPage(answer, { pageSize })).toEqual(page && { page }),
);

test('ends without a further cursor', () => {
  expect(nextCursor({ nextCursor: 'c' }, {})).toEqual({ cursor: 'c' });
  expect(nextCursor({ nextCursor: '' }, {})).toBeUndefined();
});
