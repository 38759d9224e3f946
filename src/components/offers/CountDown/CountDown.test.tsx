/*
 * Runs the countdown against a fake clock, so that the display and the end message can be checked
 * at exact seconds. In the long test, each stage continues from the time the previous one reached.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from '@/components/Text/Text';
import { snackBarList } from '@/hooks/snackBarList';
import { CountDown } from './CountDown';
import { formatTime } from './remaining';

// One day is the boundary: 86399 is still shown as a clock, 86400 as days and hours. 90060 is
// 86400 + 3600 + 60, and the last minute isn't shown.
test.each([
  [59, '00:00:59'],
  [3725, '01:02:05'],
  [86399, '23:59:59'],
  [86400, '1D:00Hrs'],
  [90060, '1D:01Hrs'],
])('%i seconds are shown as %s', (seconds, text) => expect(formatTime(seconds)).toBe(text));

const countDown = (until: string, props: object = {}) => (
  <CountDown until={until} whenCountDownEnd={<Text raw>Expirado</Text>} {...props} />
);
const advanceTime = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers({ now: new Date('2031-03-31T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

test('the time alternates with the title, ends once, restarts if `until` changes, and is on time after a pause', async () => {
  const show = jest.spyOn(snackBarList, 'show').mockImplementation();
  const props = { offerTypeTitle: <Text raw>Desconto</Text>, snackBar: { message: 'Acabou', type: 'danger' } };
  const { rerender } = await render(countDown('2031-03-31T12:00:12Z', props));
  expect(screen.getByText('00:00:12')).toBeVisible();
  await advanceTime(5000);
  expect(screen.getByText('Desconto')).toBeVisible();
  await advanceTime(5000);
  expect(screen.getByText('00:00:02')).toBeVisible();
  expect(show).not.toHaveBeenCalled();
  await advanceTime(9000);
  expect(screen.getByText('Expirado')).toBeVisible();
  expect(show).toHaveBeenCalledTimes(1);

  // The clock is at 12:00:19, so exactly an hour is left.
  await rerender(countDown('2031-03-31T13:00:19Z', props));
  expect(screen.getByText('01:00:00')).toBeVisible();
  // While the phone sleeps, no timer runs.
  jest.setSystemTime(new Date('2031-03-31T13:00:00Z'));
  // The jump to 13:00:00 fires no timers. The next tick sees 13:00:01 and has to derive 18 seconds
  // from the clock rather than count down from an hour.
  await advanceTime(1000);
  expect(screen.getByText('00:00:18')).toBeVisible();
});

test('an invalid time never ends', async () => {
  await render(countDown('amanhã'));
  await advanceTime(9000);
  // The pattern matches any text, so neither a time nor 'Expirado' may appear.
  expect(screen.queryByText(/./)).toBeNull();
});
