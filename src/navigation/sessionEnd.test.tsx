import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '@/hooks/routes';
import { press, renderScreen, sandbox, sent, shownRoute } from '@/testing/app';
import { type } from '@/testing/places';

const as = 'ana@example.com';
const arriveAt = (route: RouteName) => waitFor(() => expect(shownRoute()?.name).toBe(route));

async function logInAgain() {
  await fireEvent.changeText(await screen.findByTestId('loginInputUsernameForm'), as);
  await press('Avançar para a senha');
  await fireEvent.changeText(await screen.findByTestId('loginInputPasswordForm'), 'sandbox123');
  await press('Entrar na conta');
}

test('a form that meets the end of its session opens the login, and is as it was on the way back', async () => {
  await renderScreen('cashback', { as });
  await press('Ativar cashback');
  const amount = () => screen.findByLabelText('CASHBACK A SER ATIVADO:');
  await fireEvent.changeText(await amount(), 'R$ 7,00');
  sandbox.do({ action: 'endSessions' });
  await press('Continuar');
  await arriveAt('auth');
  await logInAgain();
  await arriveAt('cashback_activation');
  expect((await amount()).props.value).toBe('7,00');
});

test('a profile waits for her with what she typed', async () => {
  await renderScreen('my_profile', { as });
  await type('completeNameInput', 'Ana Moura');
  sandbox.do({ action: 'endSessions' });
  await press('Salvar meus dados');
  await arriveAt('auth');
  await logInAgain();
  await arriveAt('my_profile');
  expect(await screen.findByTestId('completeNameInput')).toHaveDisplayValue('Ana Moura');
  await press('Salvar meus dados');
  await waitFor(() => expect(sent('UpdateConsumer')).toHaveLength(2));
  expect(sent('UpdateConsumer')[1]).toMatchObject({ data: { name: 'Ana Moura', gender: 'F' } });
});

test('where a stranger may stay, she is told that a login is needed', async () => {
  await renderScreen('club_offers', { as });
  await screen.findAllByRole('button', { name: 'Favoritar' });
  sandbox.do({ action: 'endSessions' });
  await fireEvent.press(screen.getAllByRole('button', { name: 'Favoritar' })[0]!);
  await screen.findByRole('heading', { name: 'Login necessário' });
  await press('Confirmar');
  await arriveAt('auth');
});
