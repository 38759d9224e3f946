/*
 * Follows messages from two callers through the shared snackBarList on fake time: replacing,
 * expiring and showing again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { snackBarList } from './snackBarList';
import { useSnackBar } from './useSnackBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const shownMessages = () => snackBarList.get().map(({ message, kind }) => [message, kind]);

test('each caller has one snack bar, which can show again after it has gone', async () => {
  const first = await renderHook(useSnackBar);
  const second = await renderHook(useSnackBar);

  first.result.current.showSnackbar('Salvo', 'success');
  // At 3 seconds 'Salvo' is still due to expire. The same caller's next message takes its place in
  // the list, while the second caller's is added.
  await act(() => jest.advanceTimersByTime(3000));
  first.result.current.showSnackbar('Sem estoque', 'danger');
  second.result.current.showSnackbar('Atenção', 'warning');
  expect(shownMessages()).toEqual([
    ['Sem estoque', 'danger'],
    ['Atenção', 'warning'],
  ]);

  // The timer of the replaced message doesn't remove the new one.
  await act(() => jest.advanceTimersByTime(1000));
  expect(shownMessages()).toHaveLength(2);
  // Now 6 seconds after both were shown, which is enough for either to expire.
  await act(() => jest.advanceTimersByTime(5000));
  expect(shownMessages()).toEqual([]);

  first.result.current.showSnackbar('Salvo', 'success');
  expect(shownMessages()).toEqual([['Salvo', 'success']]);
  // The list outlives the test, so its last timer runs out before real timers return.
  await act(() => jest.runAllTimers());
});
