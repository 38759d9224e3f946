/*
 * Tests the swiper on fake timers: the pause before the steps appear, the buttons of the pages,
 * and the return to the first step when new steps arrive.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Swiper } from './Swiper';

const steps = ['Um', 'Dois', 'Três'].map((title) => ({ title, text: `Texto ${title}` }));
const advanceTime = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('steps that arrive during the initial pause show when it ends', async () => {
  const { rerender } = await render(<Swiper steps={[]} />);
  await advanceTime(600);
  await rerender(<Swiper steps={steps} />);
  expect(screen.queryByText('Um')).toBeNull();
  // The pause began at mounting, so the timer set then ends it at 600 + 400 = 1000 ms, although
  // the new steps set another one that runs until 1600.
  await advanceTime(400);
  expect(screen.getByText('Um')).toBeOnTheScreen();
});

test('every step but the last has a button to the next', async () => {
  await render(<Swiper steps={steps} skipAllButton={false} from={1} />);
  await advanceTime(1000);
  const buttons = (id: string) => screen.queryAllByTestId(id, { includeHiddenElements: true }).length;
  expect([1, 2, 3].map((step) => buttons(`tutorialButtonStep_${step}`))).toEqual([1, 1, 0]);
  expect(buttons('tutorialButtonSkip_1')).toBe(0);
});

test('new steps start from the first, and so do the dots', async () => {
  const { rerender } = await render(<Swiper steps={steps} />);
  await advanceTime(1000);
  const current = () => screen.getByRole('button', { selected: true });
  await fireEvent.scroll(screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0]!, {
    nativeEvent: { contentOffset: { x: 750 }, layoutMeasurement: { width: 750 } },
  });
  expect(current()).toHaveAccessibleName('Dois');
  // The copy has the same steps but is another array, which is enough to restart the pause and
  // remount the pages.
  await rerender(<Swiper steps={[...steps]} />);
  await advanceTime(1000);
  expect(current()).toHaveAccessibleName('Um');
});
