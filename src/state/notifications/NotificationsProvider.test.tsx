/*
 * Drives NotificationsProvider inside a small navigator: tests report messages through the push
 * module and press notifications. They then read the outcome from the phone's badge and shown
 * list, the sandbox's request log and the route text on screen. Each test goes through start,
 * which waits for a badge of 3, so the expected counts build on that number. The phone object
 * outlives a single test and is therefore reset before each one.
 */
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import * as messaging from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { NotificationIcon } from '@/components/company/NotificationIcon/NotificationIcon';
import { Text } from '@/components/Text/Text';
import { AppProviders } from '@/testing/AppProviders';
import { saveLogin } from '@/testing/logIn';
import { setOnline } from '@/testing/network';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { NotificationsProvider } from './NotificationsProvider';

withSandbox();
beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation(() => {});
  // Object.assign returns phone itself, so splice empties the existing shown array in place and
  // whatever else holds that array sees it empty too.
  Object.assign(phone, { badge: 0 }).shown.splice(0);
});
// Without this, calls recorded by the openURL spy would carry over into the next case that expects
// none.
afterEach(() => jest.restoreAllMocks());

/**
 * The cast reaches report, which the module's own types don't declare.
 */
const push = messaging as unknown as {
  report: (kind: 'foreground' | 'background' | 'opened', message: object) => void;
};
const { phone, press } = Notifications as unknown as {
  phone: { shown: { identifier: string; content: { title?: string } }[]; badge: number };
  press: () => void;
};

const Stack = createNativeStackNavigator();
/**
 * Prints the route as text, so that a test can check navigation by looking for a string. Without
 * params it prints {}, as in "club_home {}".
 */
function Screen() {
  const { name, params } = useRoute();
  return (
    <>
      <Text raw>{`${name} ${JSON.stringify(params ?? {})}`}</Text>
      <NotificationIcon />
    </>
  );
}
/**
 * The first route is where the navigator starts, which is why a tap that opens nothing leaves
 * club_home on screen.
 */
const routes = ['club_home', 'notifications', 'product_details', 'external_site'];

/**
 * Unmounting the provider also removes the navigator, while AppProviders and NavigationContainer
 * stay mounted.
 */
const App = ({ isProviderUnmounted = false }) => (
  <AppProviders>
    <NavigationContainer>
      {!isProviderUnmounted && (
        <NotificationsProvider>
          <Stack.Navigator>
            {routes.map((name) => (
              <Stack.Screen key={name} name={name} component={Screen} />
            ))}
          </Stack.Navigator>
        </NotificationsProvider>
      )}
    </NavigationContainer>
  </AppProviders>
);

/**
 * The provider sets the badge only once the list has loaded, so a badge of 3 also tells that the
 * first request is done.
 */
async function start() {
  const app = await render(<App />);
  await setOnline(true);
  await waitFor(() => expect(phone.badge).toBe(3));
  return app;
}
const requests = (operation: string) => sandbox.log().filter((entry) => entry.operation === operation);
/**
 * Gives unwanted work 30 ms to happen. A check that something is absent would otherwise pass
 * before it had a chance to appear.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 30)));

const offer = { title: 'Café pela metade', body: 'Só hoje' };
const toProduct = { data: { action: '{"type":"ActionViewProduct","productId":"42"}' } };
/**
 * What Screen prints once the action in toProduct has been carried out.
 */
const product = 'product_details {"id":"42"}';

test('a message is shown and counted while the app is open, and carries out its action once when tapped', async () => {
  await start();
  // The two steps are separate: this one adds the message to the back end's list, the next reports
  // its arrival. The refetch then lifts the badge from 3 to 4.
  sandbox.do({ action: 'sendMessage', ...offer });
  await act(async () => push.report('foreground', { notification: offer, ...toProduct }));
  await waitFor(() => expect(phone.badge).toBe(4));
  expect(phone.shown).toMatchObject([{ content: offer }]);
  expect(screen.queryByText(product)).toBeNull();

  await act(async () => press());
  // Repeats the tap. The expected array below has one entry, and toMatchObject also compares
  // lengths, so a second tracked click would fail the test.
  await act(async () => press());
  expect(await screen.findByText(product)).toBeVisible();
  await waitFor(() =>
    expect(requests('TrackUserClick')).toMatchObject([
      {
        variables: {
          userClickInfo: { click_target_id: phone.shown[0]!.identifier, click_target_type: 'NOTIFICATION' },
        },
      },
    ]),
  );
});

test('a message in the background only refreshes the list, until it is tapped', async () => {
  await start();
  sandbox.do({ action: 'sendMessage', ...offer });
  await act(async () => push.report('background', { notification: offer, ...toProduct }));
  await waitFor(() => expect(phone.badge).toBe(4));
  // The provider shows nothing itself for a background arrival; only the refetch has run.
  expect(phone.shown).toEqual([]);
  expect(screen.queryByText(product)).toBeNull();

  await act(async () => push.report('opened', { notification: offer, ...toProduct }));
  expect(await screen.findByText(product)).toBeVisible();
  await waitFor(() => expect(requests('TrackUserClick')).toHaveLength(1));
});

test('start-up keeps the notifications on the phone, and opens a message once although its tap is reported twice', async () => {
  const opened = { ...toProduct, messageId: 'a' };
  // The same message, with the same messageId, comes in as the one that launched the app and again
  // as an opened one further down.
  jest.mocked(messaging.getInitialNotification).mockResolvedValueOnce(opened as messaging.RemoteMessage);
  // Already on the phone before the provider mounts. A badge of 0 set before the list has loaded
  // would make a phone remove it.
  phone.shown.push({ identifier: 'b', content: offer });
  await start();
  await act(async () => push.report('opened', opened));
  expect(await screen.findByText(product)).toBeVisible();
  await waitFor(() => expect(requests('TrackUserClick')).not.toEqual([]));
  await settle();
  expect(requests('TrackUserClick')).toHaveLength(1);
  expect(phone.shown).toHaveLength(1);
});

test('a tap while the provider is unmounted is handled once it mounts again, and listeners are not duplicated', async () => {
  const { rerender } = await start();
  await rerender(<App isProviderUnmounted />);
  await act(async () => push.report('opened', toProduct));
  expect(requests('TrackUserClick')).toEqual([]);

  await rerender(<App />);
  expect(await screen.findByText(product)).toBeVisible();
  // A listener left over from the first mount would show this message a second time.
  await act(async () => push.report('foreground', { notification: offer }));
  expect(phone.shown).toHaveLength(1);
  await waitFor(() => expect(requests('TrackUserClick')).toHaveLength(1));
});

// The first three cases make messageAction return null. The other three parse into objects, so
// they get past it and have to be turned down when the action is opened.
test.each([
  ['without an action', undefined],
  ['with a broken action', '{"type":'],
  ['with an action that is not an object', 'null'],
  ['with an unknown action', '{"type":"constructor"}'],
  ['with a page that does not exist', '{"type":"ActionInternalPage","to":"no_such_page"}'],
  ['with an unsafe URL', '{"type":"ActionExternalLink","to":"javascript:alert(1)"}'],
])('a message %s opens nothing', async (_, action) => {
  const openURL = jest.spyOn(Linking, 'openURL');
  await start();
  await act(async () => push.report('opened', { data: action && { action } }));
  await settle();
  expect(screen.getByText('club_home {}')).toBeVisible();
  expect(openURL).not.toHaveBeenCalled();
});

test('a message without a title is not shown, and the list is not refetched', async () => {
  await start();
  // Starting up makes requests of its own, so the count is compared with this one instead of with
  // 0.
  const before = requests('PushMessages').length;
  await act(async () => push.report('foreground', { notification: { body: 'Só hoje' } }));
  await settle();
  expect(phone.shown).toEqual([]);
  expect(requests('PushMessages')).toHaveLength(before);
});

test.each([
  ['a guest', undefined, 0],
  ['a shopper', 'bruno@example.com', 1],
])('the unread count of %s is cleared when the bell is pressed', async (_, username, markRequestCount) => {
  // The login has to be saved before start renders the providers.
  if (username) await saveLogin(username);
  await start();
  // Puts a notification on the phone to be cleared. The sandbox's list doesn't grow, so the bell
  // still says 3.
  await act(async () => push.report('foreground', { notification: offer }));
  // Faked only from here on, to skip the 2000 ms debounce before the messages are marked as read;
  // 2500 ms gets past it.
  jest.useFakeTimers({ advanceTimers: true });
  await fireEvent.press(screen.getByLabelText('Notificações, 3'));
  // Holds before any request is sent, because the seen ids already take the messages out of the
  // count.
  expect(phone).toEqual({ shown: [], badge: 0 });

  await act(() => jest.advanceTimersByTimeAsync(2500));
  jest.useRealTimers();
  await waitFor(() => expect(requests('MarkAllPushMessagesAsRead')).toHaveLength(markRequestCount));
  // For the shopper, the completed mutation has emptied the seen ids by now, so the 0 rests on the
  // cached messages being marked as read.
  expect(phone.badge).toBe(0);
});

test('the device is registered later if the push service failed', async () => {
  jest.mocked(messaging.getToken).mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
  await start();
  expect(requests('AddUserPushToken')).toEqual([]);
  // Registration runs when isOnline turns true, so the network has to go away before it can
  // trigger another attempt.
  await setOnline(false);
  await setOnline(true);
  await waitFor(() => expect(requests('AddUserPushToken')).toHaveLength(1));
});

test('a push token that the back end did not accept is sent again when the network returns, until it is accepted', async () => {
  sandbox.plan({ operation: 'AddUserPushToken', outcome: 'error' });
  await start();
  for (let times = 0; times < 2; times++) {
    await setOnline(false);
    await setOnline(true);
    await settle();
  }
  // One refused request from start and one accepted on the first return of the network; the second
  // return must add none.
  expect(requests('AddUserPushToken')).toHaveLength(2);
});
