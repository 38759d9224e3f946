/*
 * Follows a message from `showSnackbar` to the screen: its colours, its replacement, its end by a
 * tap or by time, and its layer on iOS. `Caller` hands the hook's function to the tests. Fake
 * timers let them skip the time that a message stays.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useSnackBar } from '@/hooks/useSnackBar';
import { SnackBars } from './SnackBars';

let showSnackbar: ReturnType<typeof useSnackBar>['showSnackbar'];
function Caller() {
  const snackBar = useSnackBar();
  // Without a dependency list it runs after each render, so the tests call the current function.
  useEffect(() => {
    ({ showSnackbar } = snackBar);
  });
  return null;
}

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <>
      <Caller />
      <SnackBars />
    </>,
  );
});
afterEach(() => jest.useRealTimers());

test('a message has the colours of its kind, and the next one replaces it', async () => {
  await act(() => showSnackbar('Salvo', 'success'));
  expect(screen.getByText('Salvo')).toHaveStyle({ color: '#4A803C' });

  await act(() => showSnackbar('Sem **estoque**', 'danger'));
  expect(screen.queryByText('Salvo')).toBeNull();
  expect(screen.getByTestId('snackBar_danger')).toHaveStyle({ backgroundColor: '#FFEDE9', borderLeftColor: '#D03111' });

  await act(() => jest.runAllTimers());
  expect(screen.queryByTestId('snackBar_danger')).toBeNull();
});

test('a tap hides a message, and the next one shows', async () => {
  await act(() => showSnackbar('Salvo', 'success'));
  await fireEvent.press(screen.getByText('Salvo'));
  expect(screen.queryByText('Salvo')).toBeNull();
  await act(() => showSnackbar('Sem estoque', 'danger'));
  expect(screen.getByText('Sem estoque')).toBeOnTheScreen();
  // The list of messages outlives the rendered tree, so this one has to expire before the next
  // test.
  await act(() => jest.runAllTimers());
});

test('on an iPhone a message is above a modal that opened before it', async () => {
  // The native overlay that holds the messages on iOS. A different instance means that it was
  // mounted again.
  const layer = () => screen.container.queryAll(({ type }) => type === 'RNSFullWindowOverlay')[0];
  const before = layer();
  expect(layer() === before).toBe(true);
  await act(() => showSnackbar('Salvo', 'success'));
  // The first message changes the layer's `key` from `'true'` to `'false'`, so React replaces the
  // layer.
  expect(layer() === before).toBe(false);
  await act(() => jest.runAllTimers());
});
