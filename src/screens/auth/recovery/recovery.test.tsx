/*
 * Walks through the password recovery in the rendered app, from the username form to the login,
 * with a sandbox that answers the requests. `forgetPassword` opens the recovery and `enterCode`
 * brings it to the new password. Outcomes set with `sandbox.plan` must be in place before the
 * press that sends the request, and allowed channels before the recovery opens. `sent` returns the
 * variables of an operation's requests, so the tests can check what was sent and how often,
 * besides what the shopper sees.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { readTokens } from '@/client/tokens';
import { biometrics } from '@/platform/biometrics';
import {
  currentRoute,
  expectMessage,
  goBack,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  waitForIdle,
} from '@/testing/app';
import { pressTwice, type } from '@/testing/interactions';
import { changeResponses } from '@/testing/sandbox';
import { translate } from '@/translations';

/**
 * Takes the first entry, so it relies on the sandbox listing the newest code first, and throws if
 * no code exists yet.
 */
const newestCode = () => (sandbox.do({ action: 'readCodes' }) as { code: string }[])[0]!.code;
/**
 * Sets both channels at once, so allowing one switches off the other: 'sms' gives email false and
 * sms true.
 */
const allowOnly = (channel: 'email' | 'sms') =>
  sandbox.do({ action: 'setRecoveryChannels', email: channel === 'email', sms: channel === 'sms' });

/**
 * What follows depends on the username: an e-mail address gets its code at once, while for a tax
 * number the tests type a contact first.
 */
async function forgetPassword(username: string) {
  await type('loginInputUsernameForm', username);
  await press('Avançar para a senha');
  await press('Esqueci minha senha');
}

/**
 * The text has to show before the code is read, because it tells that the request was answered.
 * Nothing is pressed after typing: the complete code leads to the next form by itself.
 */
async function enterCode() {
  await screen.findByText(/Enviamos um código/);
  await type('recoveryTokenInput', newestCode());
  await screen.findByTestId('newPasswordFormInput');
}

// With 0 ms the first response is there before the shopper goes back. With 1500 ms it may still be
// in flight when the username changes, and `requestCode` must then discard it as 'outdated'.
test.each([0, 1500])('another username gets a code of its own; the first response takes %i ms', async (ms) => {
  allowOnly('email');
  await renderScreen('auth');
  sandbox.plan({ operation: 'RequestEmailPasswordRecover', outcome: 'delay', ms });
  await forgetPassword('ana@example.com');
  // The text comes with the response, so the delayed case waits for the input instead, which shows
  // earlier.
  await (ms ? screen.findByTestId('recoveryTokenInput') : screen.findByText(/Enviamos/));
  await goBack();
  await goBack();
  await forgetPassword('bruno@example.com');

  await screen.findByText(/Enviamos um código.*bruno@example.com/);
  expect(sent('RequestEmailPasswordRecover')).toEqual([
    { consumerIdentifier: 'ana@example.com' },
    { consumerIdentifier: 'bruno@example.com' },
  ]);
});

test('returning to the code sends no new e-mail; Back from the new password asks for the e-mail address', async () => {
  allowOnly('email');
  await renderScreen('auth');
  await forgetPassword('ana@example.com');
  await screen.findByText(/Enviamos/);
  await goBack();
  // The code requested before still counts, so this opens its form without a second request.
  await press('Esqueci minha senha');
  await enterCode();
  expect(sent('RequestEmailPasswordRecover')).toHaveLength(1);

  // Back skips the code, which has been used, and lands on the form for the address. The planned
  // error hits one request, so the second press succeeds.
  await goBack();
  await type('recoveyMethodInput', 'ana@example.com');
  sandbox.plan({ operation: 'RequestEmailPasswordRecover', outcome: 'error' });
  await press('Avançar e receber o código');
  await expectMessage(translate('errors.unexpected'), 'danger');
  await press('Avançar e receber o código');
  await screen.findByTestId('recoveryTokenInput');
  // The username is itself an e-mail address, so `requestEmail` sends it as `consumerIdentifier`
  // and not as `documentNo` with `email`.
  expect(sent('RequestEmailPasswordRecover').at(-1)).toEqual({ consumerIdentifier: 'ana@example.com' });
});

test('after a failed login only the login is retried, and the old password is no longer saved', async () => {
  allowOnly('sms');
  // Without a saved password, the later check that there is none would prove nothing.
  await biometrics.save({ username: 'ana@example.com', password: 'sandbox123' }, '');
  await renderScreen('auth');
  await forgetPassword('11122233396');
  await type('recoveyMethodInput', '19955501001');
  await press('Avançar e receber o código');
  await enterCode();
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  // The password change succeeds and the login after it fails, so the saved password is out of
  // date and has to go.
  sandbox.plan({ operation: 'Login', outcome: 'error' });
  await press('Confirmar a senha nova');
  await expectMessage(translate('errors.unexpected'), 'danger');
  expect(biometrics.has()).toBe(false);

  await press('Confirmar a senha nova');
  await waitFor(() => expect(currentRoute()?.name).toBe('more'));
  // Still one confirmation after two presses: the second press went straight to the login.
  expect(sent('ConfirmSmsPasswordRecover')).toHaveLength(1);
});

test.each([
  ['sms', 'ConfirmSmsPasswordRecover'],
  ['email', 'ConfirmPasswordRecover'],
] as const)('by %s, a new password whose response was lost still logs in', async (channel, operation) => {
  allowOnly(channel);
  await renderScreen('auth');
  await forgetPassword('11122233396');
  await type('recoveyMethodInput', channel === 'sms' ? '19955501001' : 'ana@example.com');
  await press('Avançar e receber o código');
  await enterCode();
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  // The back end sets the password but its response gets lost. The app finds out by logging in
  // with the new password, and shows no message.
  sandbox.plan({ operation, outcome: 'cut' });
  await press('Confirmar a senha nova');
  await waitFor(() => expect(currentRoute()?.name).toBe('more'));
  expect([readTokens().token, messages()]).toEqual([expect.any(String), []]);
});

test('a new password that is set only after its response was lost logs in at the next press', async () => {
  allowOnly('sms');
  await renderScreen('auth');
  await forgetPassword('11122233396');
  await type('recoveyMethodInput', '19955501001');
  await press('Avançar e receber o código');
  await enterCode();
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  // Here the password is set 500 ms after the response is lost, so the app can't tell the outcome
  // yet. The wait below lets the change take effect before the second press, which must not
  // confirm again.
  sandbox.plan({ operation: 'ConfirmSmsPasswordRecover', outcome: 'linger', ms: 500 });
  await press('Confirmar a senha nova');
  await expectMessage(translate('errors.unknown_outcome'), 'danger');
  await new Promise((resolve) => setTimeout(resolve, 500));
  await press('Confirmar a senha nova');
  await waitFor(() => expect(currentRoute()?.name).toBe('more'));
  expect(sent('ConfirmSmsPasswordRecover')).toHaveLength(1);
});

test('the reason of an error shows even if its code is "not logged in"', async () => {
  allowOnly('sms');
  await renderScreen('auth');
  await forgetPassword('11122233396');
  // Without a reason, just the code remains, and the general message is expected.
  const refuse = (operation: string, reason: { message?: string; name?: string } = {}) =>
    sandbox.plan({ operation, outcome: 'error', code: 'UNAUTHENTICATED', ...reason });

  // `requestCode` recognises this message and returns 'doesNotMatch', although the error's code is
  // about the login.
  refuse('RequestSmsPasswordRecover', { message: 'Consumer not found' });
  await type('recoveyMethodInput', '19955501001');
  await press('Avançar e receber o código');
  await screen.findByText('O número digitado não corresponde ao cadastrado.');
  await type('recoveyMethodInput', '19955501001');
  await press('Avançar e receber o código');

  await screen.findByText(/Enviamos um código/);
  refuse('ValidateSmsPasswordRecover', { name: 'ExpiredPhoneValidationCodeError' });
  await type('recoveryTokenInput', newestCode());
  await screen.findByText(/^O código digitado expirou/);
  // The input is emptied because `enterCode` types the same code again; no other one was
  // requested.
  await type('recoveryTokenInput', '');
  await enterCode();

  refuse('ConfirmSmsPasswordRecover');
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  await press('Confirmar a senha nova');
  await expectMessage(translate('errors.unexpected'), 'danger');
});

test('two quick presses request one code, and use it once', async () => {
  allowOnly('sms');
  await renderScreen('auth');
  await forgetPassword('11122233396');
  await type('recoveyMethodInput', '19955501001');
  await pressTwice('Avançar e receber o código');
  await enterCode();
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  await pressTwice('Confirmar a senha nova');
  await waitFor(() => expect(currentRoute()?.name).toBe('more'));
  // Lets stray requests finish, so that a second one would be counted below.
  await waitForIdle();
  const requests = ['RequestSmsPasswordRecover', 'ConfirmSmsPasswordRecover', 'Login'];
  expect([messages(), ...requests.map((request) => sent(request).length)]).toEqual([[], 1, 1, 1]);
});

test('after a request that sent no SMS, the earlier code still counts', async () => {
  allowOnly('sms');
  await renderScreen('auth');
  await forgetPassword('11122233396');
  // A `retryAfter` of 0 allows sending again at once. If no SMS was sent, the response also gets a
  // request ID that fits no code; `requestSms` has to keep the first ID, or the code typed at the
  // end would be refused.
  changeResponses('RequestSmsPasswordRecover', ({ data: { requestSmsPasswordRecover: response } }) =>
    Object.assign(response, { retryAfter: 0 }, !response.messageSent && { requestId: 'unused' }),
  );
  await type('recoveyMethodInput', '19955501001');
  await press('Avançar e receber o código');
  await press('Reenviar código de segurança');
  await waitForIdle();
  const [first, ...others] = sent('RequestSmsPasswordRecover');
  // Exactly one more request, with the same phone number, which `requestSms` takes from `info.sms`
  // when sending again.
  expect(others).toEqual([first]);
  await enterCode();
});

test('without a channel, the store’s contacts show', async () => {
  allowOnly('email');
  await renderScreen('auth');
  await forgetPassword('66677788830');
  await screen.findByText('Voltar para a senha');
});

test('a shopper who went back stays there when the channels arrive', async () => {
  await renderScreen('auth');
  sandbox.plan({ operation: 'PasswordRecoveryChannels', outcome: 'delay', ms: 1500 });
  await type('loginInputUsernameForm', 'ana@example.com');
  await press('Avançar para a senha');
  // `press` would wait for the response.
  await pressTwice('Esqueci minha senha');
  await goBack();
  // Still busy after going back, so the response is pending. Once it has arrived, the next press
  // must lead to the password as usual, not to the recovery.
  expect(screen.getByTestId('loginButtonUsernameForm')).toBeBusy();
  await waitFor(() => expect(screen.getByTestId('loginButtonUsernameForm')).not.toBeBusy());
  await press('Avançar para a senha');
  await screen.findByTestId('loginInputPasswordForm');
});
