/*
 * Drives the contact form through the whole app, from opening it to the request that leaves it.
 * The tests call `openAs`, fill in fields by test ID and press the send button through `send`,
 * then look at what `sent` has recorded and at what is on screen. Planned outcomes and changed
 * records come before the step they are meant for, because the form reads the shopper's record as
 * it mounts and a plan concerns a coming request.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute, expectMessage, goBack, goTo, renderScreen, sandbox, sent } from '@/testing/app';
import { pressTwice, type } from '@/testing/interactions';
import { endSession } from '@/testing/loginForm';
import { changeResponses } from '@/testing/sandbox';
import { translate } from '@/translations';

/**
 * Presses twice each time, so a test that counts requests after `send` also shows that the second
 * press adds none.
 */
const send = () => pressTwice(translate('screen.store_forms.form.submit.accessibility'));

/**
 * Without `as`, opens the form as a guest. With an account, it waits for the "Sair" button before
 * going on: `MessageForm` reads the shopper's record once, at its first render, and opened too
 * early it would keep a guest's empty, editable fields.
 */
async function openAs(as?: string) {
  await renderScreen('config', { as });
  if (as) await screen.findByRole('button', { name: 'Sair' });
  if (as) await waitFor(() => expect(sent('AppTerms')).not.toEqual([]));
  await goTo('contact_us');
  await screen.findByTestId('contactUsnameInput');
}

// Each row lists name, document and e-mail address in that order. A guest has no record, so
// nothing is locked. In the last row the address becomes an empty string, which fails `required`,
// so that field alone stays open for typing.
test.each([
  [undefined, [true, true, true]],
  ['cantina@example.com', [false, false, false]],
  // Has no e-mail address.
  ['66677788830', [false, false, true]],
])('as %s, name, document and e-mail address are editable: %j', async (as, editable) => {
  await openAs(as);
  const fields = ['contactUsnameInput', 'contactUsDocumentInput', 'contactUsEmailInput'];
  expect(fields.map((field) => screen.getByTestId(field).props.editable)).toEqual(editable);
});

// Neither `contactUsSchema` nor `submit` trims the address, so the space has to be gone before the
// value reaches them.
test('a trailing space in the e-mail address, as phone keyboards add one, is removed', async () => {
  await openAs();
  await type('contactUsnameInput', 'Nina Valente');
  await type('contactUsEmailInput', 'nina@example.com ');
  await type('contactUsSubjectInput', 'Nota fiscal');
  await type('contactUsMessageInput', 'Preciso da segunda via.');
  await waitFor(() => expect(screen.getByTestId('contactUsSubmitButton')).toBeEnabled());
  await send();
  // With an array, `toMatchObject` also compares the length, so this fails if two messages were
  // sent.
  await waitFor(() => expect(sent('SendEmailToTheCompany')).toMatchObject([{ email: 'nina@example.com' }]));
});

test('a message that failed can be sent again, and two presses send it once', async () => {
  // The digits, `&` and full stops are all within `nameRegex`, so this name counts as valid and
  // doesn't keep the button disabled.
  sandbox.do({ action: 'changePerson', username: 'cantina@example.com', patch: { name: '3 Irmãos & Cia. Ltda.' } });
  // Old records may have a space after the e-mail address.
  changeResponses('Me', ({ data }) => (data.me.email += ' '));
  await openAs('cantina@example.com');
  // The sender's details are filled in already; the empty subject and message are what keeps the
  // button disabled.
  expect(screen.getByTestId('contactUsSubmitButton')).toBeDisabled();
  await type('contactUsSubjectInput', 'Nota fiscal');
  await type('contactUsMessageInput', 'Preciso da segunda via.');
  // Concerns one request only: the second `send` below succeeds without another plan.
  sandbox.plan({ operation: 'SendEmailToTheCompany', outcome: 'error' });
  await send();
  await expectMessage(translate('screen.store_forms.form.error_message'), 'danger');

  await send();
  await expectMessage('Mensagem enviada com sucesso!', 'success');
  await waitFor(() => expect(currentRoute()?.name).toBe('config'));
  // Four presses, two requests: the one that failed and its repeat.
  expect(sent('SendEmailToTheCompany')).toHaveLength(2);
  // There's no `fileName` or `fileBase64`, because `submit` adds them only when a file was chosen.
  // The address has lost the space that the changed response gave it.
  expect(sent('SendEmailToTheCompany')[1]).toEqual({
    name: '3 Irmãos & Cia. Ltda.',
    documentNo: '44.555.666/0001-81',
    email: 'cantina@example.com',
    subject: 'Nota fiscal',
    message: 'Preciso da segunda via.',
    storeId: 'u-301',
    typeMessage: 'CONTACT_US',
  });
});

test('a message that was sent while another screen covers the form is no longer in it', async () => {
  await openAs('cantina@example.com');
  await type('contactUsSubjectInput', 'Nota fiscal');
  await type('contactUsMessageInput', 'Preciso da segunda via.');
  // The delay keeps the request open long enough for `goTo` to cover the form before the answer
  // arrives.
  sandbox.plan({ operation: 'SendEmailToTheCompany', outcome: 'delay', ms: 200 });
  await send();
  await goTo('notifications');
  await expectMessage('Mensagem enviada com sucesso!', 'success');
  await goBack();
  // `reset` returns to the default values, not to empty ones: the typed texts go, while the
  // address from the shopper's record remains.
  expect(screen.getByTestId('contactUsSubjectInput')).toHaveDisplayValue('');
  expect(screen.getByTestId('contactUsMessageInput')).toHaveDisplayValue('');
  expect(screen.getByTestId('contactUsEmailInput')).toHaveDisplayValue('cantina@example.com');
  expect(screen.getByTestId('contactUsSubmitButton')).toBeDisabled();
});

// A logout mounts a new form without a shopper, so the address is empty and editable. An expiry
// leaves the mounted form alone, with its locked address and the subject typed so far.
test.each([
  ['logout', '', true, ''],
  ['expiry', 'cantina@example.com', false, 'Nota fiscal'],
] as const)(
  'after the session’s end (%s), an open form has the e-mail address "%s"',
  async (end, email, editable, subject) => {
    await openAs('cantina@example.com');
    await type('contactUsSubjectInput', 'Nota fiscal');
    await endSession(end);
    const field = screen.getByTestId('contactUsEmailInput');
    expect(field).toHaveDisplayValue(email);
    expect(field.props.editable).toBe(editable);
    expect(screen.getByTestId('contactUsSubjectInput')).toHaveDisplayValue(subject);
  },
);
