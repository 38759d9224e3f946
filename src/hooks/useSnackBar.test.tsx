import { act, renderHook } from '@testing-library/react-native';
import { snackBarList } from './snackBarList';
import { useSnackBar } from './useSnackBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const shown = () => snackBarList.get().map(({ message, kind }) => [message, kind]);

test('each caller has one snack bar, which can show again after it has gone', async () => {
  const first = await renderHook(useSnackBar);
  const second = await renderHook(useSnackBar);

  first.result.current.showSnackbar('Salvo', 'success');
  await act(() => jest.advanceTimersByTime(3000));
  first.result.current.showSnackbar('Sem estoque', 'danger');
  second.result.current.showSnackbar('Atenção', 'warning');
  expect(shown()).toEqual([
    ['Sem estoque', 'danger'],
    ['Atenção', 'warning'],
  ]);

  // The timer of the replaced message doesn't remove the new one.
  await act(() => jest.advanceTimersByTime(1000));
  expect(shown()).toHaveLength(2);
  await act(() => jest.advanceTimersByTime(5000));
  expect(shown()).toEqual([]);

  first.result.current.showSnackbar('Salvo', 'success');
  expect(shown()).toEqual([['Salvo', 'success']]);
  await act(() => jest.runAllTimers());
});
