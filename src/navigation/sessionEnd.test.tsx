/*
 * Checks what becomes of a screen when the session ends while it's in use. The same consumer
 * returns to the same route with what they typed, except for passwords, while another consumer
 * gets the screen with their own data. Some tests end the sessions in the sandbox and let the next
 * press run into it; the others call `endSession` and log in directly afterwards.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RouteName } from '@/hooks/routes';
import { currentRoute, messages, press, renderScreen, sandbox, sent } from '@/testing/app';
import { endSession, logInOnScreen } from '@/testing/loginForm';
import { type } from '@/testing/interactions';
import { translate } from '@/translations';

const as = 'ana@example.com';
/**
 * Navigation follows a request or a login, so the route has to be awaited rather than read once.
 */
const waitForRoute = (route: RouteName) => waitFor(() => expect(currentRoute()?.name).toBe(route));

test('a form that is sent after the end of the session opens the login, and keeps its values', async () => {
  await renderScreen('cashback', { as });
  await press('Ativar cashback');
  // A function, so that the field is looked up again after the login instead of being kept from
  // before it.
  const amount = () => screen.findByLabelText('CASHBACK A SER ATIVADO:');
  await fireEvent.changeText(await amount(), 'R$ 7,00');
  sandbox.do({ action: 'endSessions' });
  await press('Continuar');
  await logInOnScreen(as);
  await waitForRoute('cashback_activation');
  // The field holds the amount without the currency sign that was typed: "R$ 7,00" became "7,00".
  expect((await amount()).props.value).toBe('7,00');
});

test.each([true, false])(
  'the profile keeps unsaved changes during a new login; logged in from the start: %s',
  async (isLoggedIn) => {
    await renderScreen('my_profile', { as: isLoggedIn ? as : undefined });
    // A guest has to log in before the form shows. This covers a screen that was opened before
    // there was any session.
    if (!isLoggedIn) await logInOnScreen(as);
    await type('completeNameInput', 'Ana Moura');
    sandbox.do({ action: 'endSessions' });
    await press('Salvar meus dados');
    await waitForRoute('auth');
    // The login opens instead of an error or a success message.
    expect(messages()).toEqual([]);
    await logInOnScreen(as);
    await waitForRoute('my_profile');
    expect(await screen.findByTestId('completeNameInput')).toHaveDisplayValue('Ana Moura');
    await press('Salvar meus dados');
    // The first request is the one that met the ended session, the second is the repeated save
    // after the login.
    await waitFor(() => expect(sent('UpdateConsumer')).toHaveLength(2));
    // The gender wasn't typed here, so it shows that the rest of the record is still sent along
    // with the new name.
    expect(sent('UpdateConsumer')[1]).toMatchObject({ data: { name: 'Ana Moura', gender: 'F' } });
  },
);

test('a review keeps its text during a new login', async () => {
  await renderScreen('order_review', { as, params: { id: '5819' } });
  const comment = () => screen.findByLabelText('Deixe um comentário(opcional):');
  await fireEvent.changeText(await comment(), 'Tudo fresco');
  await endSession();
  await logInOnScreen(as);
  await waitForRoute('order_review');
  expect(await comment()).toHaveDisplayValue('Tudo fresco');
});

// The counterpart of the tests above: the unsaved name must not reach the next consumer, who sees
// the name from their own record.
test('another consumer finds their own record where the last one was typing', async () => {
  await renderScreen('my_profile', { as });
  await type('completeNameInput', 'Ana Moura');
  await endSession();
  await logInOnScreen('heitor@example.com');
  expect(await screen.findByTestId('completeNameInput')).toHaveDisplayValue('Heitor Brandão');
});

test('a remounted screen keeps the buttons of its header', async () => {
  // Both consumers get the same items, so that the cart has something to show after either login.
  for (const username of [as, 'heitor@example.com'])
    sandbox.do({ action: 'fillCart', username, items: { 5001: 2 }, storeId: '9101' });
  await renderScreen('cart', { as, local: { deliveryType: 'PICK_UP' } });
  const options = () => screen.findByRole('button', { name: translate('screen.cart.options') });
  await options();
  await endSession();
  await logInOnScreen('heitor@example.com');
  // The header belongs to the navigator and not to the screen, so a remounted screen has to set
  // its buttons again.
  await options();
});

test('a password that is sent after the end of the session is cleared, and not told as changed', async () => {
  await renderScreen('change_password', { as });
  await type('current_password_input', 'sandbox123');
  await type('new_password_input', 'outra-senha');
  await type('confirm_password_input', 'outra-senha');
  sandbox.do({ action: 'endSessions' });
  await press('Redefinir senha');
  await waitForRoute('auth');
  expect(messages()).toEqual([]);
  await logInOnScreen(as);
  // Unlike the other forms, this one doesn't keep its values, even for the same consumer.
  expect(await screen.findByTestId('current_password_input')).toHaveDisplayValue('');
});

test('on a screen that guests may use, a prompt says that a login is needed', async () => {
  await renderScreen('club_offers', { as });
  await screen.findAllByRole('button', { name: 'Favoritar' });
  sandbox.do({ action: 'endSessions' });
  // The button is pressed only after the sessions ended, so it's this press that brings up the
  // prompt. The login follows once that is confirmed.
  await fireEvent.press(screen.getAllByRole('button', { name: 'Favoritar' })[0]!);
  await screen.findByRole('heading', { name: 'Login necessário' });
  await press('Confirmar');
  await waitForRoute('auth');
});
