import { screen, waitFor } from '@testing-library/react-native';
import { readTokens } from '@/client/tokens';
import { currentRoute, expectMessage, messages, press, renderScreen, sandbox, sent, waitForIdle } from '@/testing/app';
import { mockPosition } from '@/testing/places';
import { ids } from '../../../../sandbox/data/people';

const TITLE = 'Validação de cadastro';
const as = 'carla@example.com';

test('the links are sent again by e-mail and SMS, and the shopper can start over', async () => {
  await renderScreen('club_home', { as });
  await press('Reenviar link de ativação');
  await expectMessage('Link de ativação enviado!', 'success');
  expect(sent('ResendSignUpConfirmationApp')).toEqual(
    ['EMAIL', 'SMS'].map((type) => ({ input: { type, userId: ids.carla } })),
  );
  expect(screen.getByRole('button', { name: /^Reenviar link de ativação \d\d$/ })).toBeDisabled();

  await press('Criar um novo cadastro');
  await waitFor(() => expect(currentRoute()).toMatchObject({ name: 'auth', params: { redirecting: true } }));
  expect(readTokens().token).toBeNull();
});

test.each([
  [{ phone: null }, 'Link de ativação enviado!', 'success'],
  [{ phone: null, email: null }, 'Erro ao reenviar o token!', 'danger'],
] as const)('for a shopper with %j, the message is "%s"', async (patch, message, kind) => {
  await renderScreen('club_home', { as });
  sandbox.do({ action: 'changePerson', username: as, patch });
  await press('Reenviar link de ativação');
  await waitFor(() => expect(sent('ResendSignUpConfirmationApp')).toHaveLength(2));
  await waitForIdle();
  expect(messages()).toEqual([{ message, kind }]);
});

test('a screen reader reaches the club once the sign-up is confirmed', async () => {
  const store = { name: /^Sua loja/ };
  await renderScreen('club_home', { as });
  await screen.findByText(TITLE);
  expect(screen.queryByRole('button', store)).toBeNull();

  sandbox.do({ action: 'confirmSignUp', username: as });
  await screen.findByRole('button', store);
});

test('the prompt for missing fields waits for the confirmation', async () => {
  sandbox.do({ action: 'changePerson', username: as, patch: { phone: null } });
  await renderScreen('club_home', { as });
  await screen.findByText(TITLE);
  expect(screen.queryByText('Atualizar seu cadastro')).toBeNull();

  sandbox.do({ action: 'confirmSignUp', username: as });
  await screen.findByText('Atualizar seu cadastro');
  expect(screen.queryByText(TITLE)).toBeNull();
});

test('if the retailer requires no confirmation, the next sheet opens', async () => {
  sandbox.do({ action: 'changePerson', username: as, patch: { phone: null } });
  sandbox.do({ action: 'changeConfiguration', patch: { consumer_activation_after_sign_up: false } });
  await renderScreen('club_home', { as });
  await screen.findByText('Atualizar seu cadastro');
  expect(screen.queryByText(TITLE)).toBeNull();
});

test('the nearest unit is suggested last, even while the record is loading', async () => {
  const NEAR = 'Estamos perto de você';
  mockPosition({ latitude: -22.33, longitude: -47.64 });
  sandbox.plan({ operation: 'Me', outcome: 'delay', ms: 3000 });
  await renderScreen('club_home', { as });
  expect(await screen.findByText(new RegExp(`${TITLE}|${NEAR}`))).toHaveTextContent(TITLE);

  sandbox.do({ action: 'confirmSignUp', username: as });
  await screen.findByText(NEAR);
});
