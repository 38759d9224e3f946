import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '@/hooks/routes';
import { press, renderScreen, sandbox, sent, shownRoute } from '@/testing/app';
import { endSession, logInHere } from '@/testing/loginForm';
import { type } from '@/testing/places';
import { translate } from '@/translations';

const as = 'ana@example.com';
const arriveAt = (route: RouteName) => waitFor(() => expect(shownRoute()?.name).toBe(route));

test('a form that meets the end of its session opens the login, and is as it was on the way back', async () => {
  await renderScreen('cashback', { as });
  await press('Ativar cashback');
  const amount = () => screen.findByLabelText('CASHBACK A SER ATIVADO:');
  await fireEvent.changeText(await amount(), 'R$ 7,00');
  sandbox.do({ action: 'endSessions' });
  await press('Continuar');
  await logInHere(as);
  await arriveAt('cashback_activation');
  expect((await amount()).props.value).toBe('7,00');
});

test.each([true, false])(
  'a profile waits for her with what she typed; logged in from the start: %s',
  async (isMember) => {
    await renderScreen('my_profile', { as: isMember ? as : undefined });
    if (!isMember) await logInHere(as);
    await type('completeNameInput', 'Ana Moura');
    sandbox.do({ action: 'endSessions' });
    await press('Salvar meus dados');
    await logInHere(as);
    await arriveAt('my_profile');
    expect(await screen.findByTestId('completeNameInput')).toHaveDisplayValue('Ana Moura');
    await press('Salvar meus dados');
    await waitFor(() => expect(sent('UpdateConsumer')).toHaveLength(2));
    expect(sent('UpdateConsumer')[1]).toMatchObject({ data: { name: 'Ana Moura', gender: 'F' } });
  },
);

test('a review waits for her too', async () => {
  await renderScreen('order_review', { as, params: { id: '5819' } });
  const comment = () => screen.findByLabelText('Deixe um comentário(opcional):');
  await fireEvent.changeText(await comment(), 'Tudo fresco');
  await endSession();
  await logInHere(as);
  await arriveAt('order_review');
  expect(await comment()).toHaveDisplayValue('Tudo fresco');
});

test('another consumer finds his own record where the last one was typing', async () => {
  await renderScreen('my_profile', { as });
  await type('completeNameInput', 'Ana Moura');
  await endSession();
  await logInHere('heitor@example.com');
  expect(await screen.findByTestId('completeNameInput')).toHaveDisplayValue('Heitor Brandão');
});

test('a screen that was made anew still has the buttons of its header', async () => {
  for (const username of [as, 'heitor@example.com'])
    sandbox.do({ action: 'fillCart', username, items: { 5001: 2 }, storeId: '9101' });
  await renderScreen('cart', { as, local: { deliveryType: 'PICK_UP' } });
  const options = () => screen.findByRole('button', { name: translate('screen.cart.options') });
  await options();
  await endSession();
  await logInHere('heitor@example.com');
  await options();
});

test('a password waits for nobody', async () => {
  await renderScreen('change_password', { as });
  await type('current_password_input', 'sandbox123');
  await endSession();
  await logInHere(as);
  expect(await screen.findByTestId('current_password_input')).toHaveDisplayValue('');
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
