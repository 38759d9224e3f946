import { screen, waitFor } from '@testing-library/react-native';
import { messages, press, renderScreen, sandbox, sent, settled, shownRoute } from '@/testing/app';
import { pressTwice, type } from '@/testing/places';
import { translate } from '@/translations';

test('two quick presses ask for one code, and spend it once', async () => {
  await renderScreen('auth', { params: { redirecting: true } });
  await type('loginInputUsernameForm', '66677788830');
  await press('Avançar para a senha');
  await press('Esqueci minha senha');
  await type('recoveyMethodInput', '19955501007');
  await pressTwice(translate('accessibility.component.forget_password.recovery_methods.button'));

  await screen.findByTestId('recoveryTokenInput');
  const [{ code }] = sandbox.do({ action: 'readCodes' }) as [{ code: string }];
  await type('recoveryTokenInput', code);
  await type('newPasswordFormInput', 'outra-senha');
  await type('enterAgainNewPasswordFormInput', 'outra-senha');
  await pressTwice('Confirmar a senha nova');

  await waitFor(() => expect(shownRoute()?.name).toBe('more'));
  await settled();
  expect(messages()).toEqual([]);
  const requests = ['RequestSmsPasswordRecover', 'ConfirmSmsPasswordRecover', 'Login'];
  expect(requests.map((operation) => sent(operation).length)).toEqual([1, 1, 1]);
});
