/*
 * Runs the whole login in a small navigator against the sandbox: the username check, the password,
 * biometrics, Google and the ways back. `open` puts the login on top of `favorites`, so most
 * outcomes can be read from the current route, the stored token and the messages shown. Failures
 * and slow answers are planned in the sandbox for a named operation, before the step that sends
 * it.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { authenticateAsync } from 'expo-local-authentication';
import Constants from 'expo-constants';
import { canUseBiometricAuthentication, getItemAsync } from 'expo-secure-store';
import { readTokens } from '@/client/tokens';
import { snackBarList } from '@/hooks/snackBarList';
import { biometrics } from '@/platform/biometrics';
import { AppProviders } from '@/testing/AppProviders';
import { setOnline } from '@/testing/network';
import { pressTwice, pressWithoutWaiting } from '@/testing/interactions';
import { sandbox, sent, withSandbox } from '@/testing/sandbox';
import { translate } from '@/translations';
import { AuthScreen } from './AuthScreen';

/**
 * The `mock` prefix lets the factory below use this variable although Jest hoists `jest.mock`
 * above it. An empty `email` means that nobody is signed in to Google.
 */
const mockGoogle = { email: '', signOut: jest.fn() };
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: () => {},
    hasPlayServices: async () => true,
    // The sandbox accepts the e-mail address as a token.
    signIn: async () => ({ data: { idToken: mockGoogle.email, user: { email: mockGoogle.email } } }),
    hasPreviousSignIn: () => mockGoogle.email !== '',
    signOut: async () => {
      mockGoogle.signOut();
      mockGoogle.email = '';
    },
  },
}));

// Only Android builds with a client id offer the Google sign-in.
jest.mock('@/platform/googleSignIn', () => jest.requireActual('@/platform/googleSignIn/index.android'));
Constants.expoConfig!.extra!.tags.OAUTH_WEB_CLIENT_ID = 'client';

withSandbox();
// A login saved by an earlier test could otherwise log in by itself in the next one.
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await biometrics.remove();
});

const shownMessages = () => snackBarList.get().map(({ message }) => message);
// The list of messages lives outside the rendered tree, so unmounting doesn't empty it, and the
// tests compare it exactly.
afterEach(() => snackBarList.get().forEach(({ id }) => snackBarList.hide(id)));

/**
 * Lets the tests navigate and read the current route from outside the tree.
 */
const ref = createNavigationContainerRef<any>();
const Stack = createNativeStackNavigator();
const EmptyScreen = () => null;

/**
 * Begins at `favorites`, so the login has a route below it. With the default `redirecting`, a
 * successful login returns there; that is why tests take `favorites` to mean that the shopper got
 * through.
 */
async function open(params: object = { redirecting: true }) {
  await render(
    <AppProviders>
      <NavigationContainer ref={ref}>
        <Stack.Navigator>
          <Stack.Screen name="favorites" component={EmptyScreen} />
          <Stack.Screen name="auth" component={AuthScreen} />
          <Stack.Screen name="register" component={EmptyScreen} />
          <Stack.Screen name="message" component={EmptyScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>,
  );
  await setOnline(true);
  await act(async () => ref.navigate('auth', params));
}
const currentRoute = () => ref.getCurrentRoute();

async function openPasswordForm() {
  await fireEvent.changeText(screen.getByTestId('loginInputUsernameForm'), 'ana@example.com');
  // Validation is asynchronous, so the button becomes enabled some time after the text has
  // changed.
  await waitFor(() => expect(screen.getByTestId('loginButtonUsernameForm')).toBeEnabled());
  await fireEvent.press(screen.getByTestId('loginButtonUsernameForm'));
  await screen.findByTestId('loginInputPasswordForm');
}
async function enterPassword(password: string) {
  await fireEvent.changeText(screen.getByTestId('loginInputPasswordForm'), password);
  await waitFor(() => expect(screen.getByTestId('loginButtonPasswordForm')).toBeEnabled());
  await fireEvent.press(screen.getByTestId('loginButtonPasswordForm'));
}

/**
 * Its password is not the `sandbox123` that the sandbox accepts, so a kept login can be told from
 * a replaced one, and using it is refused.
 */
const savedLogin = { username: 'ana@example.com', password: 'an older one' };

describe('on a device with biometrics', () => {
  beforeEach(() => jest.mocked(canUseBiometricAuthentication).mockReturnValue(true));
  // Later tests count on a device without biometrics.
  afterEach(() => jest.mocked(canUseBiometricAuthentication).mockReturnValue(false));

  // The columns are whether the box is ticked, whether the identification succeeds, and what is
  // saved after the login, where null stands for nothing. Each case makes a failed attempt first
  // and then a successful one.
  test.each([
    [
      'replaced if the box is ticked and the shopper identified',
      true,
      true,
      { username: 'ana@example.com', password: 'sandbox123' },
    ],
    ['kept if the box is ticked but the shopper not identified', true, false, savedLogin],
    ['deleted if the box is not ticked', false, true, null],
  ])('after a login, the saved one is %s', async (_, isTicked, success, expected) => {
    // The shopper declines to use the saved login.
    jest.mocked(getItemAsync).mockRejectedValueOnce(new Error('User canceled the authentication'));
    jest.mocked(authenticateAsync).mockResolvedValueOnce({ success } as never);
    await biometrics.save(savedLogin, '');
    await open();
    await openPasswordForm();
    if (isTicked) await fireEvent.press(await screen.findByRole('checkbox', { name: /salvar a biometria/ }));

    // A wrong password leaves the saved login as it is.
    await enterPassword('sandbox124');
    await screen.findByText('Senha incorreta.');
    await expect(biometrics.read('')).resolves.toEqual(savedLogin);

    // Each submit prepares the credential again, so the second attempt gets its own answer; the
    // first was used up by a `Once` mock.
    jest.mocked(authenticateAsync).mockResolvedValueOnce({ success } as never);
    await enterPassword('sandbox123');
    await waitFor(() => expect(currentRoute()?.name).toBe('favorites'));
    await expect(biometrics.read('')).resolves.toEqual(expected);
    expect(biometrics.has()).toBe(expected !== null);
  });

  // Nothing is typed or pressed here: opening the screen is enough.
  test('a saved login logs in by itself', async () => {
    await biometrics.save({ username: 'ana@example.com', password: 'sandbox123' }, '');
    await open();
    await waitFor(() => expect(currentRoute()?.name).toBe('favorites'));
    expect(readTokens().token).toBeTruthy();
  });

  // The first case plans nothing, as the sandbox refuses the outdated password by itself; the
  // saved login is then deleted and its button disappears. The second failure says nothing about
  // the password, so both remain.
  test.each([
    ['the back end refuses the saved login', {}, 'Login inválido! Entre com o usuário e a senha', false],
    ['something else fails', { outcome: 'error' }, translate('errors.unexpected'), true],
  ] as const)('when %s, a message says so', async (_, plan, message, isStillSaved) => {
    if ('outcome' in plan) sandbox.plan({ operation: 'Login', ...plan });
    await biometrics.save(savedLogin, '');
    await open();
    await waitFor(() => expect(shownMessages()).toEqual([message]));
    await waitFor(() => expect(biometrics.has()).toBe(isStillSaved));
    expect(screen.queryByTestId('loginBiometric') !== null).toBe(isStillSaved);
  });
});

test('a device without biometrics doesn’t offer to save the login', async () => {
  await open();
  await openPasswordForm();
  expect(screen.queryByRole('checkbox')).toBeNull();
});

// Unknown usernames open the registration with their type and value passed along: the first is
// recognised as an e-mail address, the second as a CPF. The blocked shopper stays on the login and
// gets a message.
test.each([
  ['nova@example.com', 'register', { type: 'EMAIL', username: 'nova@example.com' }, []],
  ['52998224725', 'register', { type: 'CPF', username: '52998224725' }, []],
  ['iara@example.com', 'auth', { redirecting: true }, ['Usuário bloqueado']],
])('%s leads to %s', async (username, name, params, messages) => {
  await open();
  await fireEvent.changeText(screen.getByTestId('loginInputUsernameForm'), username);
  await waitFor(() => expect(screen.getByTestId('loginButtonUsernameForm')).toBeEnabled());
  await fireEvent.press(screen.getByTestId('loginButtonUsernameForm'));
  // Route and messages are compared as one object, so that the retry waits until both are right.
  // `toMatchObject` ignores the route's other fields, such as its key.
  await waitFor(() =>
    expect({ ...currentRoute(), shown: shownMessages() }).toMatchObject({ name, params, shown: messages }),
  );
});

// With five characters, just the named exception counts as a wrong password. With four, an error
// without that name does too, because the limit is `length <= 4`. A dropped request never reached
// a verdict, so even four characters give the general message.
test.each([
  ['12345', { outcome: 'error', name: 'InvalidPasswordError', code: 'UNAUTHENTICATED' }, true],
  ['1234', { outcome: 'error' }, true],
  ['12345', { outcome: 'error' }, false],
  ['1234', { outcome: 'drop' }, false],
] as const)('the password %s with the failure %j counts as wrong: %s', async (password, plan, isWrong) => {
  await open();
  await openPasswordForm();
  sandbox.plan({ operation: 'Login', ...plan });
  await enterPassword(password);
  await waitFor(() =>
    expect({ isWrong: screen.queryByText('Senha incorreta.') !== null, shown: shownMessages() }).toEqual({
      isWrong,
      shown: isWrong ? [] : [translate('errors.unexpected')],
    }),
  );
});

// The first step back swaps the password form for the username and stays on `auth`; the second, if
// there is one, leaves for `favorites`. In both cases the late answer must not store a token.
test.each([
  ['to the username', 'auth', () => {}],
  ['out of the login', 'favorites', () => act(async () => ref.goBack())],
])('a slow login logs nobody in after going back %s', async (_, name, goFurtherBack) => {
  await open();
  await openPasswordForm();
  sandbox.plan({ operation: 'Login', outcome: 'delay', ms: 500 });
  await fireEvent.changeText(screen.getByTestId('loginInputPasswordForm'), 'sandbox123');
  // Two quick presses must send a single request, which the next line checks.
  await pressTwice('Entrar na conta');
  await waitFor(() => expect(sent('Login')).toHaveLength(1));
  await act(async () => ref.goBack());
  await goFurtherBack();
  // Waits longer than the planned 500 ms, so the answer has come in before the check; a shorter
  // wait would pass without testing anything.
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect([readTokens().token, currentRoute()?.name]).toEqual([null, name]);
});

// The answer for this unknown username would open the registration, but by then `message` has the
// focus, and the login must not navigate.
test('a slow username check doesn’t open the registration over another screen', async () => {
  await open();
  sandbox.plan({ operation: 'CheckConsumerHasLoginAndPassword', outcome: 'delay', ms: 500 });
  await fireEvent.changeText(screen.getByTestId('loginInputUsernameForm'), 'nova@example.com');
  await pressWithoutWaiting('Avançar para a senha');
  await act(async () => ref.navigate('message'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(currentRoute()?.name).toBe('message');
});

// No username has been checked, so the contacts have no form before them and Back removes the
// route.
test('opened for the contacts, the login shows them, and Back leaves it', async () => {
  await open({ form: 'contacts' });
  await fireEvent.press(await screen.findByTestId('contactsBackButton'));
  await waitFor(() => expect(currentRoute()?.name).toBe('favorites'));
});

// Offline, the screen's own content is replaced by the notice, so the button has to be drawn
// outside it.
test('over the retailer’s picture, the back button also works offline', async () => {
  await open();
  await setOnline(false);
  await screen.findByText('Tentando reconectar');
  await fireEvent.press(screen.getByTestId('backButton'));
  await waitFor(() => expect(currentRoute()?.name).toBe('favorites'));
});

describe('with a Google account', () => {
  beforeEach(() => mockGoogle.signOut.mockClear());

  // The mock reads the address when the sign-in is called, so it is enough to set it just before
  // the press.
  const signIn = async (email: string) => {
    await open();
    const button = await screen.findByText('Continuar com Google');
    mockGoogle.email = email;
    await fireEvent.press(button);
  };

  test('a shopper is logged in', async () => {
    await signIn('ana@example.com');
    await waitFor(() => expect(currentRoute()?.name).toBe('favorites'));
    expect(readTokens().token).toBeTruthy();
  });

  // The registration must open with either status, because the login goes by the error's message.
  test.each([200, 400])('a new shopper (HTTP %i) registers; the next does not see their e-mail', async (status) => {
    const message = 'Consumer not found';
    sandbox.plan({ operation: 'LoginWithGoogle', outcome: 'error', message, status });
    await signIn('nova@example.com');
    await waitFor(() =>
      expect(currentRoute()).toMatchObject({ name: 'register', params: { username: 'nova@example.com' } }),
    );
    await act(async () => ref.goBack());
    // The account must not stay signed in, nor its address remain in the input, for whoever uses
    // the device next.
    expect(mockGoogle.signOut).toHaveBeenCalled();
    expect(screen.getByTestId('loginInputUsernameForm')).toHaveDisplayValue('');
  });

  test('a failure shows a message, and signs out of Google', async () => {
    sandbox.plan({ operation: 'LoginWithGoogle', outcome: 'error' });
    await signIn('ana@example.com');
    // The message is shown before the sign-out begins, so once this call is seen the message can
    // be checked without waiting.
    await waitFor(() => expect(mockGoogle.signOut).toHaveBeenCalled());
    expect(shownMessages()).toEqual([translate('errors.unexpected')]);
  });
});
