/*
 * Runs the reporting hooks inside the app's real providers and checks what reaches Mixpanel,
 * Facebook, Sentry and the back end. `start` saves a login, renders a hook once company and
 * consumer are there, and returns its live result. The third-party services are mocks whose calls
 * are compared, while requests to the back end are read from the sandbox's log. The tags in the
 * Expo config are shared by all tests, so they are set before each one and reset after it.
 */
import * as Sentry from '@sentry/react-native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import * as Mixpanel from 'mixpanel-react-native';
import { Platform } from 'react-native';
import { AppEventsLogger } from 'react-native-fbsdk-next';
import type { ReactNode } from 'react';
import { useActivateUserCashbackMutation } from '@/api';
import { analytics } from '@/platform/analytics';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { AppProviders } from '@/testing/AppProviders';
import { fetchLogin, saveLogin } from '@/testing/logIn';
import { setOnline } from '@/testing/network';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { captureError, useSentry } from './crashReports';
import { EEventName } from './events';
import { useMixPanel } from './useMixPanel';
import { useOperationEvents } from './useOperationEvents';
import { useScreenReports } from './useScreenReports';

withSandbox();
const { init, track } = Mixpanel as unknown as { init: jest.Mock; track: jest.Mock };
const tags = Constants.expoConfig!.extra!.tags;
// Calls would otherwise add up from test to test and break the checks that count them or compare
// the whole list.
beforeEach(() => {
  track.mockClear();
  jest.mocked(AppEventsLogger.logEvent).mockClear();
  Object.assign(tags, { MIX_PANEL_KEY: 'project', FACEBOOK_APP_ID: '1' });
});
afterEach(() => Object.assign(tags, { MIX_PANEL_KEY: '', FACEBOOK_APP_ID: '' }));

/** Renders its children once company and consumer have loaded. */
function Ready({ children }: { children: ReactNode }) {
  // While this returns null, the hook under test isn't mounted, so its first render already has
  // both company and consumer.
  const { company } = useApp();
  const { consumerData } = useConsumer();
  return company && consumerData ? children : null;
}

/**
 * The hook must return something truthy, since that is how the wait below knows that `Ready` has
 * let it mount. Callers read `.current` anew each time, as a later render replaces it.
 */
async function start<Result>(hook: () => Result) {
  await saveLogin();
  const { result } = await renderHook(hook, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <AppProviders>
        <Ready>{children}</Ready>
      </AppProviders>
    ),
  });
  await setOnline(true);
  await waitFor(() => expect(result.current).toBeTruthy());
  return result;
}

test('an event includes shopper, app and company; its own properties take precedence', async () => {
  const mixPanel = await start(useMixPanel);
  mixPanel.current.sendEventToMixPanel({
    eventName: EEventName.SHARE_OFFER,
    args: { origin: 'menu', Domain: 'own' },
    sharedTo: 'others',
  });
  await waitFor(() => expect(track).toHaveBeenCalledTimes(1));
  // `args` is spread flat beside `sharedTo`, and its `Domain` replaces the one that the event
  // would otherwise carry. The whole object is compared, so an extra property with a value fails
  // the test too.
  expect(track.mock.calls[0]).toEqual([
    'Share offer',
    {
      AccountID: 'demo',
      User: { email: 'ana@example.com', id: '1001', name: 'Ana Beatriz Moura', gender: 'F', phone: expect.any(String) },
      AppType: 'Phygital',
      Platform: 'IOS',
      LoggedIn: true,
      Domain: 'own',
      origin: 'menu',
      sharedTo: 'others',
    },
  ]);
  // Mixpanel adds these to its automatic events.
  expect(init).toHaveBeenCalledWith(false, { AccountID: 'demo', Platform: 'IOS' });
});

test('an event has the shopper who is logged in when it is sent', async () => {
  // Both hooks run in one component, so the function that sends events and the consumer come from
  // the same render.
  const hooks = await start(() => ({ ...useMixPanel(), ...useConsumer() }));
  const bruno = await fetchLogin('bruno@example.com');
  await act(() => hooks.current.handleLogin(...bruno));
  // Without this wait the event could still be sent from a render that has the first shopper.
  await waitFor(() => expect(hooks.current.consumerData?.email).toBe('bruno@example.com'));
  hooks.current.sendEventToMixPanel({ eventName: EEventName.SHARE_OFFER });
  await waitFor(() => expect(track.mock.lastCall?.[1].User.email).toBe('bruno@example.com'));
});

test('a screen is reported to the back end and Facebook, and to Mixpanel only with its key', async () => {
  // Overrides the key from `beforeEach`, and does so before anything renders.
  tags.MIX_PANEL_KEY = '';
  const reports = await start(useScreenReports);
  // `advanceTimers` lets the fake clock run on with real time; otherwise `waitFor` and delayed
  // work could hang. The back end is expected to get 03:00:05 UTC as 00:00:05, three hours behind.
  jest.useFakeTimers({ now: new Date('2026-03-01T03:00:05Z'), advanceTimers: true });
  await act(async () => reports.current.reportNavigation({ screen: 'tab_home' }));
  // The report is sent after start-up, with the time at which the screen was shown.
  jest.setSystemTime(new Date('2026-03-01T03:00:09Z'));
  await waitFor(() => expect(sandbox.log().at(-1)?.operation).toBe('TrackUser'));
  jest.useRealTimers();

  expect(sandbox.log().at(-1)!.variables).toMatchObject({
    screen: 'EcommerceHome',
    generalTrackingInfo: { timestamp: '2026-03-01 00:00:05', unitId: 'none' },
    userTrackingInfo: { os: 'IOS', os_version: '18.5', app_store_version: '1.0.0/1', app_codepush_version: '' },
  });
  // The update check uses the API level on Android.
  const updateCheck = sandbox.log().find(({ operation }) => operation === 'CheckUpdate');
  // The two requests differ on purpose: the report above has '18.5' from the device, this one
  // `Platform.Version` as a string.
  expect(updateCheck?.variables).toMatchObject({ os_version: String(Platform.Version) });
  // One navigation makes two Facebook events, the app's own and a standard content view, both with
  // the reported name 'EcommerceHome' instead of the route `tab_home`.
  expect(jest.mocked(AppEventsLogger.logEvent).mock.calls).toEqual([
    ['Tela', { 'Nome da Tela': 'EcommerceHome' }],
    ['fb_mobile_content_view', { fb_content: 'EcommerceHome' }],
  ]);
  expect(track).not.toHaveBeenCalled();
});

test('errors of reporting services never reach the app', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const services = [AppEventsLogger.logEvent, Sentry.init, Sentry.captureException].map((send) => jest.mocked(send));
  // Each service throws on its next call only, so later calls work as usual. An error that escaped
  // would fail the test in the render or in the calls below.
  services.forEach((send) =>
    send.mockImplementationOnce(() => {
      throw new Error('No such service');
    }),
  );
  const reports = await start(() => {
    useSentry();
    return useScreenReports();
  });
  reports.current.reportNavigation({ screen: 'tab_home' });
  captureError(new Error('Caught'));
  // Proves that the throwing mocks were reached; without it the test would also pass if nothing
  // had been sent.
  services.forEach((send) => expect(send).toHaveBeenCalled());
});

test('an activated cashback is reported, unless the call passes an `onCompleted` of its own', async () => {
  const calls: string[] = [];
  // Events and callbacks go into the same array, which therefore shows their order as well as
  // their number.
  const trackEvent = jest.spyOn(analytics, 'trackEvent').mockImplementation((_, event) => calls.push(event));
  const activate = await start(() => {
    useOperationEvents();
    return useActivateUserCashbackMutation({ onCompleted: () => calls.push('screen') })[0];
  });
  await act(() => activate.current({ variables: { amount: 5 } }));
  await waitFor(() => expect(calls).toHaveLength(2));
  // `splice(0)` returns the entries and empties the array, so the second half starts from zero.
  expect(calls.splice(0)).toEqual(['Cashback activate', 'screen']);
  expect(trackEvent).toHaveBeenCalledWith('project', 'Cashback activate', expect.objectContaining({ value: 5 }));

  // The call's own `onCompleted` takes the place of the hook's, and with it the report is skipped:
  // neither 'Cashback activate' nor 'screen' is added.
  await act(() => activate.current({ variables: { amount: 5 }, onCompleted: () => calls.push('call') }));
  expect(calls).toEqual(['call']);
});
