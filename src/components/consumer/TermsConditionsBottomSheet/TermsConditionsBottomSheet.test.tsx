/*
 * Checks when the answers appear, which callbacks they call and when the sheet opens. Nothing is
 * laid out in these tests, so they fire the layout, size and scroll events of the list themselves.
 * The callbacks write their names to the shared `calls`, which shows their number as well as their
 * order.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Platform, ScrollView } from 'react-native';
import { TermsConditionsBottomSheet } from './TermsConditionsBottomSheet';
import type { TermsConditionsProps } from './TermsConditionsBottomSheetProvider';

const calls: string[] = [];
const call = (name: string) => () => void calls.push(name);
// Empties the array in place, because the callbacks hold on to this one.
beforeEach(() => calls.splice(0));
// Restores `Platform.OS` as well, which one of the tests replaces.
afterEach(() => jest.restoreAllMocks());

/**
 * The test's props come last, so an explicit `rejectAction: undefined` removes the default one.
 */
const Terms = (props: TermsConditionsProps) => (
  <TermsConditionsBottomSheet
    content="Termos"
    hasTermsToAccept
    action={call('accept')}
    rejectAction={call('reject')}
    onClose={call('close')}
    {...props}
  />
);
const list = () => screen.getByTestId('termsFlatListScroll');
const canAccept = () => screen.queryByTestId('termsReadAndAgree') !== null;
/**
 * Reports the visible height first and then that of the text. A text of 0 hasn't rendered yet.
 */
const fireLayout = async (content: number, visible = 500) => {
  await fireEvent(list(), 'layout', { nativeEvent: { layout: { height: visible } } });
  await fireEvent(list(), 'contentSizeChange', 300, content);
};
const scrollTo = (y: number) => fireEvent(list(), 'scroll', { nativeEvent: { contentOffset: { y } } });

test('a text must be read to its end, and so must a new one', async () => {
  const { rerender } = await render(<Terms />);
  // An empty list fits into the 500 visible points, but mustn't count as read.
  await fireLayout(0);
  expect(canAccept()).toBe(false);
  await fireLayout(1400);
  expect(canAccept()).toBe(false);
  // The visible part ends at 860 + 500 = 1360, which is 40 short of the end and too far from it.
  await scrollTo(860);
  expect(canAccept()).toBe(false);
  // Ends at 1380. The last 20 points may be missing.
  await scrollTo(880);
  expect(canAccept()).toBe(true);

  await rerender(<Terms content="Outros termos" />);
  // The new text is as long as the old one, so only a forgotten scroll position keeps the buttons
  // away.
  await fireLayout(1400);
  expect(canAccept()).toBe(false);
});

test('the arrow, pressed before the text has rendered, scrolls to its end as soon as it has', async () => {
  const scrollToEnd = jest.mocked(ScrollView.prototype.scrollToEnd).mockClear();
  await render(<Terms />);
  await fireLayout(0);
  expect(scrollToEnd).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByTestId('termsReadOn'));
  // Forgets a call made by the press itself, so that the expectation below is about the arrival of
  // the text.
  scrollToEnd.mockClear();
  await fireLayout(1400);
  expect(scrollToEnd).toHaveBeenCalled();
});

test.each([
  ['termsReadAndAgree', ['accept', 'close']],
  ['termsReject', ['reject', 'close']],
  ['close', ['reject', 'close']],
])('pressing %s calls each callback once: %j', async (button, expected) => {
  await render(<Terms />);
  // A text of 400 fits into 500, so the buttons appear without scrolling.
  await fireLayout(400);
  await fireEvent.press(screen.getByTestId(button));
  expect(calls).toEqual(expected);
});

test('the hardware back button rejects once, even if it is pressed again while the sheet closes', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await render(<Terms />);
  await fireEvent(screen.root!, 'requestClose');
  // The second press must not add to `calls`.
  await fireEvent(screen.root!, 'requestClose');
  expect(calls).toEqual(['reject', 'close']);
});

// The sheet is closable if the shopper may reject the terms or needn't agree to them. Only the
// last case has neither an agreement nor a rejection, and its button just closes.
test.each<[TermsConditionsProps, boolean, string]>([
  [{ rejectAction: undefined }, false, 'Termos e condições: Li e concordo com os termos'],
  [{}, true, 'Termos e condições: Li e concordo com os termos'],
  [{ rejectAction: undefined, agreementRequired: false }, true, 'Termos e condições: Fechar'],
])('with the props %j the sheet can be closed without an answer: %s', async (props, isClosable, answer) => {
  await render(<Terms {...props} />);
  await fireLayout(400);
  expect(screen.queryByTestId('close') !== null).toBe(isClosable);
  expect(screen.getByRole('button', { name: answer })).toBeOnTheScreen();
});

test('the sheet opens once it has a text, and again when `hasTermsToAccept` becomes true again', async () => {
  const { rerender } = await render(<Terms content="" />);
  expect(screen.queryByText('Termos e condições')).toBeNull();
  await rerender(<Terms />);
  expect(screen.getByText('Termos e condições')).toBeOnTheScreen();

  // Withdrawing the prop doesn't close an open sheet. The shopper still has to do that.
  await rerender(<Terms hasTermsToAccept={false} />);
  expect(screen.getByText('Termos e condições')).toBeOnTheScreen();
  await fireEvent.press(screen.getByTestId('close'));
  await waitFor(() => expect(screen.queryByText('Termos')).toBeNull());
  // The prop went from true to false and back, which opens the sheet although the text is the
  // same.
  await rerender(<Terms />);
  expect(screen.getByText('Termos')).toBeOnTheScreen();
});
