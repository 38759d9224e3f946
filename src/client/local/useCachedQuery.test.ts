/*
 * Tests `useCachedQuery` with the app's own cache: hooks are mounted and unmounted around cache
 * writes, and the tests compare what they return and how often they render.
 */
import { act, renderHook } from '@testing-library/react-native';
import { withSandbox } from '@/testing/sandbox';
import { cache, cacheAccess } from '../cache';
import { RECENT_SEARCHES, TOKEN_QUERY } from './documents';
import { useCachedQuery } from './useCachedQuery';

withSandbox();

const search = (...searchTerms: string[]) => act(async () => cacheAccess.writeQuery(RECENT_SEARCHES, { searchTerms }));
const reader = () => renderHook(() => useCachedQuery(RECENT_SEARCHES)?.searchTerms);

test('components follow a value until the last one unmounts, and a new one reads what was written meanwhile', async () => {
  const [first, second] = [await reader(), await reader()];
  expect(first.result.current).toBeUndefined();
  // The second reader still listens, so the shared watcher must survive this.
  await first.unmount();
  await search('café');
  expect(second.result.current).toEqual(['café']);

  await second.unmount();
  // Nobody listens now, so no watcher sees this write. The third reader gets it only because a
  // source without listeners reads the cache afresh.
  await search('leite');
  const third = await reader();
  expect(third.result.current).toEqual(['leite']);
  await act(async () => void cache.evict({ fieldName: 'searchTerms' }));
  expect(third.result.current).toBeUndefined();
});

test('an equal value or a change to another field does not cause a re-render', async () => {
  await search('café');
  const render = jest.fn(() => useCachedQuery(RECENT_SEARCHES));
  await renderHook(render);
  // A new array with equal content: the source must keep returning the old one, or React would
  // render again.
  await search('café');
  await act(async () => cacheAccess.writeQuery(TOKEN_QUERY, { token: 'new' }));
  expect(render).toHaveBeenCalledTimes(1);
});
