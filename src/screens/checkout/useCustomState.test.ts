/*
 * Runs the hook through two commits: three changes batched in one `act`, then a single change. The
 * last assertion also requires `merge` to keep its identity between renders.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useCustomState } from './useCustomState';

test('changes are merged in order, and the last `afterCommit` runs once with all of them', async () => {
  const { result } = await renderHook(() => useCustomState({ a: 0, b: 0, c: 0 }));
  const [, merge] = result.current;
  const [replaced, afterCommit] = [jest.fn(), jest.fn()];
  await act(async () => {
    merge({ a: 1 }, replaced);
    merge({ b: 2 }, afterCommit);
    merge({ a: 3 });
  });
  // This change brings no callback, so a second call of `afterCommit` would mean that the first
  // commit had left it pending.
  await act(async () => merge({ c: 4 }));

  expect(replaced).not.toHaveBeenCalled();
  expect(afterCommit.mock.calls).toEqual([[{ a: 3, b: 2, c: 0 }]]);
  expect(result.current).toEqual([{ a: 3, b: 2, c: 4 }, merge]);
});
