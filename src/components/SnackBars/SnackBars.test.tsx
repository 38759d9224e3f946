import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useSnackBar } from '@/hooks/useSnackBar';
import { SnackBars } from './SnackBars';

let showSnackbar: ReturnType<typeof useSnackBar>['showSnackbar'];
function Caller() {
  const snackBar = useSnackBar();
  useEffect(() => {
    ({ showSnackbar } = snackBar);
  });
  return null;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a message has the colours of its kind, and the next one replaces it', async () => {
  await render(
    <>
      <Caller />
      <SnackBars />
    </>,
  );
  await act(() => showSnackbar('Salvo', 'success'));
  expect(screen.getByText('Salvo')).toHaveStyle({ color: '#4A803C' });

  await act(() => showSnackbar('Sem **estoque**', 'danger'));
  expect(screen.queryByText('Salvo')).toBeNull();
  expect(screen.getByTestId('snackBar_danger')).toHaveStyle({ backgroundColor: '#FFEDE9', borderLeftColor: '#D03111' });

  await act(() => jest.runAllTimers());
  expect(screen.queryByTestId('snackBar_danger')).toBeNull();
});

test('on an iPhone a message is above a modal that opened before it', async () => {
  await render(
    <>
      <Caller />
      <SnackBars />
    </>,
  );
  const layer = () => screen.container.queryAll(({ type }) => type === 'RNSFullWindowOverlay')[0];
  const before = layer();
  expect(layer() === before).toBe(true);
  await act(() => showSnackbar('Salvo', 'success'));
  expect(layer() === before).toBe(false);
  await act(() => jest.runAllTimers());
});
