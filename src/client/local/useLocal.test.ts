/*
 * Tests `useLocal` by writing to the cache while readers come and go, then checks the values they
 * return and the number of renders.
 */
import { act, renderHook } from '@testing-library/react-native';
import { withSandbox } from '@/testing/sandbox';
import { cache, cacheAccess } from '../cache';
import { RECENT_SEARCHES, TOKEN_QUERY } from './documents';
import { useLocal } from './useLocal';

withSandbox();

const search = (...searchTerms: string[]) => act(async () => cacheAccess.writeQuery(RECENT_SEARCHES, { searchTerms }));
const reader = () => renderHook(() => useLocal(RECENT_SEARCHES)?.searchTerms);

test('readers follow a value until the last has left, and a new one finds what was written meanwhile', async () => {
  const [first, second] = [await reader(), await reader()];
  expect(first.result.current).toBeUndefined();
  // Only one of two readers leaves, so the watch they share must go on for the other.
  await first.unmount();
  await search('café');
  expect(second.result.current).toEqual(['café']);

  await second.unmount();
  await search('leite');
  const third = await reader();
  expect(third.result.current).toEqual(['leite']);
  // Without the field the cache's answer is incomplete, which must reach the reader as undefined
  // and not as the last known value.
  await act(async () => void cache.evict({ fieldName: 'searchTerms' }));
  expect(third.result.current).toBeUndefined();
});

test('nothing is drawn again for an equal value or for another one', async () => {
  await search('café');
  const draw = jest.fn(() => useLocal(RECENT_SEARCHES));
  await renderHook(draw);
  await search('café');
  // Another root field changes here, which must leave the snapshot for the search terms untouched.
  await act(async () => cacheAccess.writeQuery(TOKEN_QUERY, { token: 'new' }));
  // The one call is the first render.
  expect(draw).toHaveBeenCalledTimes(1);
});
