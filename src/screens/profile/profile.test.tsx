/*
 * Tests the profile and the password change through the rendered app, with a sandbox in place of
 * the back end. A test usually opens a screen, types, plans how the next operation will respond,
 * presses a button and then checks the message, the requests sent and what remains of the session
 * and the saved login. The plan has to come before the press that sends the operation. Visible
 * texts are matched in Portuguese.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ME_QUERY, writeMeCache } from '@/api';
import { cacheAccess } from '@/client/cache';
import { readTokens } from '@/client/tokens';
import { biometrics } from '@/platform/biometrics';
import { currentRoute, expectMessage, press, renderScreen, sandbox, sent, stackedRoutes } from '@/testing/app';
import { pressTwice, type } from '@/testing/interactions';
import { setOnline } from '@/testing/network';
import { translate } from '@/translations';

const as = 'ana@example.com';
const saveLogin = () => biometrics.save({ username: as, password: 'sandbox123' }, '');

test('a record that arrives late does not overwrite what was typed; the shopper’s own e-mail address in capitals does not count as taken', async () => {
  // The name and the e-mail address are typed first, so that the record written to the cache
  // afterwards finds a form with changes in it.
  await renderScreen('my_profile', { as });
  // Phones turn two spaces into ". ".
  await type('completeNameInput', 'Ana. Moura');
  await type('emailInput', 'Ana@example.com');
  // Only the phone differs from the cached record. Waiting for it to appear in its formatted form
  // proves that the late record has reached the form before the save.
  await act(async () => writeMeCache({ ...cacheAccess.readQuery(ME_QUERY)!.me!, phone: '19911112222' }));
  await screen.findByDisplayValue('(19) 91111-2222');

  await press('Salvar meus dados');
  await expectMessage('Dados salvos com sucesso', 'success');
  // The name comes from the typing, without its dot, and the phone from the late record. The
  // address differs from the stored one by its capital letter, so it is sent too.
  expect(sent('UpdateConsumer')).toEqual([
    {
      data: { name: 'Ana Moura', phone: '19911112222', birthDate: '1988-04-17', gender: 'F', email: 'Ana@example.com' },
    },
  ]);
  expect(sent('CheckConsumerHasLoginAndPassword')).toEqual([]);
});

test('a company can clear its optional fields', async () => {
  await renderScreen('my_profile', { as: 'cantina@example.com' });
  expect(await screen.findByTestId('telephone')).toHaveDisplayValue('(19) 3555-0123');
  await type('telephone', '');
  await type('stateRegistration', '');
  await press('Salvar meus dados');
  await expectMessage('Dados salvos com sucesso');
  const name = 'Cantina Sabor da Serra Ltda.';
  // The two cleared fields must arrive as null: `toEqual` would fail if their keys were missing.
  // The untouched e-mail address isn't sent.
  expect(sent('UpdateConsumer')).toEqual([
    { data: { name, phone: '19955501003', landline: null, stateRegistration: null, gender: 'U' } },
  ]);
});

// Each row holds the stored value and the one expected in the request: the dots are dropped from a
// number, and the word passes unchanged.
test.each([
  ['ISENTO', 'ISENTO'],
  ['110.042.490.114', '110042490114'],
])('an old record can be saved: its state registration "%s" is sent as "%s"', async (stateRegistration, expected) => {
  await renderScreen('my_profile', { as: 'cantina@example.com' });
  // The trailing space in the address is deliberate. It must not count as a change, which the last
  // expectation checks.
  const old = { email: 'cantina@example.com ', stateRegistration };
  await act(async () => writeMeCache({ ...cacheAccess.readQuery(ME_QUERY)!.me!, ...old }));
  // Another field has to change first, because the save button appears only in a form with
  // changes.
  await type('cell', '19911112222');
  await press('Salvar meus dados');
  await expectMessage('Dados salvos com sucesso');
  const { data } = sent('UpdateConsumer')[0]!;
  expect(data).toMatchObject({ phone: '19911112222', stateRegistration: expected });
  expect(data).not.toHaveProperty('email');
});

test.each([
  ['error', 'Este e-mail já está sendo utilizado.'],
  ['empty', translate('errors.unexpected')],
] as const)('the response "%s" is reported as a failure, and the changes stay', async (outcome, message) => {
  await renderScreen('my_profile', { as });
  await type('emailInput', 'ana.moura@example.com');
  // The message has capitals, to show that its case doesn't matter. It is planned for both rows,
  // but the empty response is expected to give the general text.
  sandbox.plan({ operation: 'UpdateConsumer', outcome, message: 'It belongs to Another User' });
  await press('Salvar meus dados');
  await expectMessage(message, 'danger');
  // The typed address is still on display, so the screen neither went back nor reset the form.
  expect(screen.getByTestId('emailInput')).toHaveDisplayValue('ana.moura@example.com');
});

test('a change whose response was lost is reported as saved', async () => {
  await renderScreen('my_profile', { as });
  await type('emailInput', 'ana.moura@example.com');
  // The app gets no response to this update, yet it must find out that the change was made and
  // report success.
  sandbox.plan({ operation: 'UpdateConsumer', outcome: 'cut' });
  await press('Salvar meus dados');
  await expectMessage('Dados salvos com sucesso', 'success');
});

test('a deletion removes the saved login at once, and ends the session when its sheet closes', async () => {
  await saveLogin();
  await renderScreen('my_profile', { as });
  await press('Solicitar exclusão de dados');
  // The delay keeps the request running for 300 ms, so that the second press and the loss of the
  // connection both fall within it.
  sandbox.plan({ operation: 'CreateConsumerDeleteRequest', outcome: 'delay', ms: 300 });
  await pressTwice('Confirmar');
  // With weak reception, a response may still arrive after the probe has failed.
  await setOnline(false);
  await screen.findByText('Solicitação realizada!');
  expect(sent('CreateConsumerDeleteRequest')).toHaveLength(1);
  // While the success sheet is open, the saved login is already gone but the session still has its
  // token.
  expect([biometrics.has(), Boolean(readTokens().token)]).toEqual([false, true]);

  // Both sheets have a button with this test ID. The success sheet is rendered after the screen,
  // so its button is the last match.
  await fireEvent.press(screen.getAllByTestId('confirm').at(-1)!);
  await waitFor(() => expect(readTokens().token).toBeNull());
  // Going home before the logout keeps the profile's redirect from putting the login on the stack.
  expect(stackedRoutes()).not.toContain('auth');
});

test('a deletion that fails goes home, still logged in', async () => {
  await saveLogin();
  await renderScreen('my_profile', { as });
  const message = 'This user already has a pending delete data request';
  sandbox.plan({ operation: 'CreateConsumerDeleteRequest', outcome: 'error', message });
  await press('Solicitar exclusão de dados');
  await press('Confirmar');
  await expectMessage('Esse usuário já possui um pedido pendente de deleção de conta', 'danger');
  await waitFor(() => expect(currentRoute()?.name).toMatch('club_home'));
  // A refused request must leave both the saved login and the session in place.
  expect([biometrics.has(), Boolean(readTokens().token)]).toEqual([true, true]);
});

test('a new password must differ from the old one, and setting it removes the saved login', async () => {
  await saveLogin();
  await renderScreen('change_password', { as });
  // The current password is typed last, so the new one is valid until then. Only the revalidation
  // that the current field triggers can bring up the message.
  await type('new_password_input', 'outra-senha');
  await type('confirm_password_input', 'outra-senha');
  await type('current_password_input', 'outra-senha');
  await screen.findByText('A nova senha não pode ser igual ao campo senha atual.');
  await type('current_password_input', 'sandbox123');
  await pressTwice('Redefinir senha');
  await expectMessage('Senha alterada com sucesso.', 'success');
  expect(sent('ChangePassword')).toHaveLength(1);
  expect(biometrics.has()).toBe(false);
});

/**
 * Fills in a valid form without sending it, so that each test can plan its responses before the
 * press.
 */
async function typeNewPassword() {
  await renderScreen('change_password', { as });
  await type('current_password_input', 'sandbox123');
  await type('new_password_input', 'outra-senha');
  await type('confirm_password_input', 'outra-senha');
}

test('a new password whose response was lost is checked by a login that leaves the session alone', async () => {
  await typeNewPassword();
  // Kept for comparison: the check logs in again, but the shopper must end up with these same
  // tokens.
  const session = readTokens();
  sandbox.plan({ operation: 'ChangePassword', outcome: 'status', status: 502 });
  await press('Redefinir senha');
  await expectMessage(translate('errors.unknown_outcome'), 'danger');
  expect([sent('Login').length, sent('Logout').length]).toEqual([2, 0]);

  // The form keeps its values after an unknown outcome, so a second press sends the same passwords
  // again.
  sandbox.plan({ operation: 'ChangePassword', outcome: 'cut' });
  await press('Redefinir senha');
  await expectMessage('Senha alterada com sucesso.', 'success');
  expect(readTokens()).toEqual(session);
  // The retry was checked by a login before it was sent, and again after its response was lost. The session that the
  // last login opened has been closed.
  await waitFor(() => expect([sent('Login').length, sent('Logout').length]).toEqual([4, 1]));
});

test('a wrong password is recognised under any HTTP status, and a response without an error means success', async () => {
  await typeNewPassword();
  sandbox.plan({ operation: 'ChangePassword', outcome: 'error', name: 'PasswordNotMatchError', status: 400 });
  // If the app checked the new password now, the login would reject it with the same HTTP status.
  sandbox.plan({ operation: 'Login', outcome: 'error', name: 'InvalidPasswordError', status: 400 });
  await press('Redefinir senha');
  await screen.findByText('Senha atual incorreta.');

  // The rejected field blocks the button until it is typed again, even with the same text.
  await type('current_password_input', 'sandbox123');
  // An empty response counts as success here, whereas for the profile update it counts as a
  // failure.
  sandbox.plan({ operation: 'ChangePassword', outcome: 'empty' });
  await press('Redefinir senha');
  await expectMessage('Senha alterada com sucesso.', 'success');
});
