import { screen, waitFor } from '@testing-library/react-native';
import { readTokens } from '@/client/tokens';
import { biometrics } from '@/platform/biometrics';
import { goBack, messages, press, renderScreen, sandbox, sent, settled, shownRoute, told } from '@/testing/app';
import { pressTwice, type } from '@/testing/places';
import { translate } from '@/translations';

const newestCode = () => (sandbox.do({ action: 'readCodes' }) as { code: string }[])[0]!.code;
const only = (channel: 'email' | 'sms') =>
  sandbox.do({ action: 'setRecoveryChannels', email: channel === 'email', sms: channel === 'sms' });

async function forget(username: string) {
  await type('loginInputUsernameForm', username);
  await press('Avançar para a senha');
  await press('Esqueci minha senha');
}

async function enterCode() {
  await screen.findByText(/Enviamos um código/);
  await type('recoveryTokenInput', newestCode());
  await screen.findByTestId('newPasswordFormInput');
}

test.each([0, 1500])('another username gets a code of its own; the first answer takes %i ms', async (ms) => {
  only('email');
  await renderScreen('auth');
  sandbox.plan({ operation: 'RequestEmailPasswordRecover', outcome: 'delay', ms });
  await forget('ana@example.com');
  await (ms ? screen.findByTestId('recoveryTokenInput') : screen.findByText(/Enviamos/));
  await goBack();
  await goBack();
  await forget('bruno@example.com');

  await screen.findByText(/Enviamos um código.*bruno@example.com/);
  expect(sent('RequestEmailPasswordRecover')).toEqual([
    { consumerIdentifier: 'ana@example.com' },
    { consumerIdentifier: 'bruno@example.com' },
  ]);
});

test('coming back to the code sends no second mail; from the new password the address is asked for', async () => {
  only('email');
  await renderScreen('auth');
  await forget('ana@example.com');
  await screen.findByText(/Enviamos/);
  await goBack();
  await press('Esqueci minha senha');
  await enterCode();
  expect(sent('RequestEmailPasswordRecover')).toHaveLength(1);

  await goBack();
  await type('recoveyMethodInput', 'ana@example.com');
  sandbox.plan({ operation: 'RequestEmailPasswordRecover', outcome: 'error' });
  await press('Avançar e receber o código');
  await told(translate('errors.unexpected'), 'danger');
  await press('Avançar e receber o código');
  await screen.findByTestId('recoveryTokenInput');
  expect(sent('RequestEmailPasswordRecover').at(-1)).toEqual({
    consumerIdentifier: 'ana@example.com',
    email: 'ana@example.com',
  });
});

test('after a failed login only the login is tried again, and the old password is no longer kept', async () => {
  only('sms');
  await biometrics.save({ username: 'ana@example.com', password: 'sandbox123' }, '');
  await renderScreen('auth');
  await forget('11122233396');
  await type('recoveyMethodInput', '19955501001');
  await press('Avançar e receber o código');
  await enterCode();
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  sandbox.plan({ operation: 'Login', outcome: 'error' });
  await press('Confirmar a senha nova');
  await told(translate('errors.unexpected'), 'danger');
  expect(biometrics.has()).toBe(false);

  await press('Confirmar a senha nova');
  await waitFor(() => expect(shownRoute()?.name).toBe('more'));
  expect(sent('ConfirmSmsPasswordRecover')).toHaveLength(1);
});

test.each([
  ['sms', 'ConfirmSmsPasswordRecover'],
  ['email', 'ConfirmPasswordRecover'],
] as const)('by %s, a new password whose answer was lost logs in all the same', async (channel, operation) => {
  only(channel);
  await renderScreen('auth');
  await forget('11122233396');
  await type('recoveyMethodInput', channel === 'sms' ? '19955501001' : 'ana@example.com');
  await press('Avançar e receber o código');
  await enterCode();
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  sandbox.plan({ operation, outcome: 'cut' });
  await press('Confirmar a senha nova');
  await waitFor(() => expect(shownRoute()?.name).toBe('more'));
  expect([readTokens().token, messages()]).toEqual([expect.any(String), []]);
});

test('a new password that is set only after its answer was lost logs in at the next press', async () => {
  only('sms');
  await renderScreen('auth');
  await forget('11122233396');
  await type('recoveyMethodInput', '19955501001');
  await press('Avançar e receber o código');
  await enterCode();
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  sandbox.plan({ operation: 'ConfirmSmsPasswordRecover', outcome: 'linger', ms: 500 });
  await press('Confirmar a senha nova');
  await told(translate('errors.unknown_outcome'), 'danger');
  await new Promise((resolve) => setTimeout(resolve, 500));
  await press('Confirmar a senha nova');
  await waitFor(() => expect(shownRoute()?.name).toBe('more'));
  expect(sent('ConfirmSmsPasswordRecover')).toHaveLength(1);
});

test('a reason is told also where the back end calls it "not logged in"', async () => {
  only('sms');
  await renderScreen('auth');
  await forget('11122233396');
  const refuse = (operation: string, reason: { message?: string; name?: string } = {}) =>
    sandbox.plan({ operation, outcome: 'error', code: 'UNAUTHENTICATED', ...reason });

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
  await type('recoveryTokenInput', '');
  await enterCode();

  refuse('ConfirmSmsPasswordRecover');
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  await press('Confirmar a senha nova');
  await told(translate('errors.unexpected'), 'danger');
});

test('two quick presses ask for one code, and spend it once', async () => {
  only('sms');
  await renderScreen('auth');
  await forget('11122233396');
  await type('recoveyMethodInput', '19955501001');
  await pressTwice('Avançar e receber o código');
  await enterCode();
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  await pressTwice('Confirmar a senha nova');
  await waitFor(() => expect(shownRoute()?.name).toBe('more'));
  await settled();
  const requests = ['RequestSmsPasswordRecover', 'ConfirmSmsPasswordRecover', 'Login'];
  expect([messages(), ...requests.map((request) => sent(request).length)]).toEqual([[], 1, 1, 1]);
});

test('without a channel the store helps', async () => {
  only('email');
  await renderScreen('auth');
  await forget('66677788830');
  await screen.findByText('Voltar para a senha');
});

test('a shopper who went back stays there when the channels come', async () => {
  await renderScreen('auth');
  sandbox.plan({ operation: 'PasswordRecoveryChannels', outcome: 'delay', ms: 1500 });
  await type('loginInputUsernameForm', 'ana@example.com');
  await press('Avançar para a senha');
  // A single press would wait for the answer.
  await pressTwice('Esqueci minha senha');
  await goBack();
  expect(screen.getByTestId('loginButtonUsernameForm')).toBeBusy();
  await waitFor(() => expect(screen.getByTestId('loginButtonUsernameForm')).not.toBeBusy());
  await press('Avançar para a senha');
  await screen.findByTestId('loginInputPasswordForm');
});
