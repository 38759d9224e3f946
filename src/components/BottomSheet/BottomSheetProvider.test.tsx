/*
 * Drives the shared sheet as other code does, through the service from `useBottomSheet`, and
 * checks what the provider renders. A small screen inside the provider hands the service and the
 * open flag out to the tests. The cases cover closing, replacing and reopening sheets, and
 * confirmations whose action the test can settle by hand.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from '@/components/Text/Text';
import { tap } from '@/testing/interactions';
import { BottomSheetProvider } from './BottomSheetProvider';
import { useBottomSheet } from './useBottomSheet';

let sheets: ReturnType<typeof useBottomSheet>;
function Screen() {
  const service = useBottomSheet();
  // Runs after each render of the screen, so `sheets.isBottomSheetOpen` is as fresh as the last
  // one.
  useEffect(() => {
    sheets = service;
  });
  return null;
}
const content = (text: string) =>
  function Content() {
    return <Text raw>{text}</Text>;
  };
/**
 * A promise runs its executor synchronously, so `callbacks` already holds the real functions when
 * it is spread into the result.
 */
function defer() {
  const callbacks: { resolve: () => void; reject: () => void } = { resolve: () => {}, reject: () => {} };
  const promise = new Promise<void>((resolve, reject) => Object.assign(callbacks, { resolve, reject }));
  return { promise, ...callbacks };
}
/**
 * The provider keeps the content while the sheet closes, so the text goes later than the open
 * flag.
 */
const waitUntilGone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

beforeEach(() =>
  render(
    <BottomSheetProvider>
      <Screen />
    </BottomSheetProvider>,
  ),
);

test('a sheet opens with its title, and `onClose` runs once, whether its button or code closes it', async () => {
  const onClose = jest.fn();
  const open = () => act(() => sheets.showBottomSheet({ title: 'lang', content: content('first'), onClose }));

  await open();
  expect(screen.getByRole('heading', { name: 'pt' })).toBeOnTheScreen();
  expect(sheets.isBottomSheetOpen).toBe(true);
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(sheets.isBottomSheetOpen).toBe(false);
  await waitUntilGone('first');

  await open();
  await act(() => sheets.handleCloseBottomSheet());
  await waitUntilGone('first');
  // Two openings, one closed by the button and one by code, give one call each.
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('each sheet starts with the defaults, and a replaced one runs its own `onClose`', async () => {
  const [first, second] = [jest.fn(), jest.fn()];
  await act(() => sheets.showBottomSheet({ title: 'lang', isClosable: false, content: content('1'), onClose: first }));
  expect(screen.queryByTestId('close')).toBeNull();

  // Sets neither `title` nor `isClosable`, so the values of the first sheet would show here if
  // they stuck.
  await act(() => sheets.showBottomSheet({ content: content('2'), onClose: second }));
  expect(screen.getByText('2')).toBeOnTheScreen();
  expect(screen.queryByRole('heading')).toBeNull();
  expect(screen.getByTestId('close')).toBeOnTheScreen();
  // Being replaced counts as a close for the first sheet; the second is still open.
  expect([first, second].map((handler) => handler.mock.calls.length)).toEqual([1, 0]);

  await act(() => sheets.showBottomSheetAction({ title: 'lang', buttonTitle: 'lang', action: jest.fn() }));
  expect(screen.queryByText('2')).toBeNull();
  await fireEvent.press(screen.getByTestId('cancelAction'));
  expect([first, second].map((handler) => handler.mock.calls.length)).toEqual([1, 1]);
});

test('a sheet that is reopened while closing stays open', async () => {
  await act(() => sheets.showBottomSheet({ content: content('first') }));
  await act(() => sheets.handleCloseBottomSheet());
  await act(() => sheets.showBottomSheet({ content: content('second') }));
  // Well past the 32 ms after which a sheet reports its close, so a stale report would have closed
  // the second sheet by now.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(screen.getByText('second')).toBeOnTheScreen();
  expect(sheets.isBottomSheetOpen).toBe(true);
});

describe('a confirmation', () => {
  const openConfirmation = (action: () => Promise<unknown>) =>
    act(() => sheets.showBottomSheetAction({ title: 'lang', buttonTitle: 'component.button.delete', action }));
  const pressDelete = () => fireEvent.press(screen.getByRole('button', { name: 'Excluir' }));

  test('names its sheet for screen readers', async () => {
    await act(() =>
      sheets.showBottomSheetAction({ title: 'Excluir a lista?', buttonTitle: 'lang', action: jest.fn() }),
    );
    // A confirmation draws its title in the content and not in the header, so the sheet gets it as
    // a label.
    expect(await screen.findByLabelText('Excluir a lista?')).toBeOnTheScreen();
  });

  test('runs its action once and closes when that settles, even if it fails', async () => {
    for (const outcome of ['resolve', 'reject'] as const) {
      const deferred = defer();
      const action = jest.fn(() => deferred.promise);
      await openConfirmation(action);
      await tap(screen.getByRole('button', { name: 'Excluir' }), 2);
      // The action is still pending here, so this press must not start it again.
      await pressDelete();
      expect(action).toHaveBeenCalledTimes(1);
      expect(screen.getByTestId('confirmAction')).toBeBusy();

      // The async callback lets `act` flush the promise chain that leads from the action to the
      // close.
      await act(async () => deferred[outcome]());
      expect(sheets.isBottomSheetOpen).toBe(false);
    }
  });

  test('can be cancelled while its action runs, which then leaves the next one open', async () => {
    const deferred = defer();
    await openConfirmation(() => deferred.promise);
    await pressDelete();
    await fireEvent.press(screen.getByRole('button', { name: 'Cancelar' }));
    expect(sheets.isBottomSheetOpen).toBe(false);

    await openConfirmation(jest.fn());
    // The new sheet mounts its content afresh, so the loading state of the first run isn't carried
    // over.
    expect(screen.getByTestId('confirmAction')).not.toBeBusy();
    // The first action settles now and asks for a close, but that close is bound to the first
    // sheet and must not touch this one.
    await act(async () => deferred.resolve());
    expect(sheets.isBottomSheetOpen).toBe(true);
  });

  test('closes when it is requested a second time', async () => {
    await openConfirmation(jest.fn());
    // The two actions are different functions, so a repeat isn't recognised by the action.
    await openConfirmation(jest.fn());
    expect(sheets.isBottomSheetOpen).toBe(false);
  });
});
