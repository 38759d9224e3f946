/*
 * Exercises the `beforeSend` function that `useSentry` passes to Sentry. A helper renders the hook
 * and reads the options from the mocked `Sentry.init`; the tests then call `beforeSend` by hand
 * and look at what it returns and which attachments it leaves in the hint.
 */
import { renderHook } from '@testing-library/react-native';
import * as Sentry from '@sentry/react-native';
import type { RouteName } from '@/hooks/routes';
import { setCurrentScreen, useSentry } from './crashReports';

const attachments = [{ filename: 'screenshot.png' }, { filename: 'view-hierarchy.json' }, { filename: 'log.txt' }];
const initOptions = async () => {
  await renderHook(useSentry);
  return jest.mocked(Sentry.init).mock.lastCall![0] as any;
};

test.each<[RouteName | `tab_${RouteName}`, string[]]>([
  ['club_home', ['screenshot.png', 'view-hierarchy.json', 'log.txt']],
  ['auth', ['log.txt']],
  ['register', ['log.txt']],
  ['change_password', ['log.txt']],
  ['my_profile', ['log.txt']],
  ['checkout_payment_method', ['log.txt']],
  ['checkout_summary', ['log.txt']],
  ['pix', ['log.txt']],
  ['loyalty_card', ['log.txt']],
  ['tab_loyalty_card', ['log.txt']],
  ['contact_us', ['log.txt']],
  ['work_us', ['log.txt']],
  ['external_site', ['log.txt']],
])('a crash on the screen %s is sent with %j', async (screen, expected) => {
  const { beforeSend, ...others } = await initOptions();
  // Sentry's native SDK would take screenshots of any screen.
  expect(others).not.toMatchObject({ attachScreenshot: true });
  expect(others).not.toMatchObject({ attachViewHierarchy: true });
  setCurrentScreen(screen);
  // Filtering puts a new array into `hint` and leaves the shared `attachments` whole, so the next
  // row again starts with three files.
  const hint = { attachments };
  expect(beforeSend({}, hint)).toEqual({});
  expect(hint.attachments.map(({ filename }) => filename)).toEqual(expected);
});

test('a failed request is not reported, unless another error caused it', async () => {
  const { beforeSend } = await initOptions();
  // The order of the types matters: only the first one decides, so 'FetchError' in second place
  // doesn't drop the event.
  const event = (...types: string[]) => ({ exception: { values: types.map((type) => ({ type })) } });
  expect(beforeSend(event('FetchError'), {})).toBeNull();
  expect(beforeSend(event('TypeError', 'FetchError'), {})).not.toBeNull();
});
