/*
 * Drives the cashback screen as a guest and as two signed-in accounts, one starting with inactive
 * cashback and one with active. Each test plans the outcome of an operation in the sandbox before
 * the step that triggers it, then checks what the shopper sees, which requests were sent and, in
 * some tests, which events were tracked. The order matters: a plan made too early would be used up
 * by an earlier request of the same operation.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, expectMessage, goBack, messages, press, renderScreen, sandbox, sent } from '@/testing/app';
import { tracked } from '@/testing/events';
import { setOnline } from '@/testing/network';
import { translate } from '@/translations';

const ana = { as: 'ana@example.com' };
/**
 * Matches on the kind alone, so the negative checks below notice a success message whatever its
 * text.
 */
const success = expect.objectContaining({ kind: 'success' });

test('an activation is sent once, and shows even if refetching the balance fails', async () => {
  await renderScreen('cashback', ana);
  await press('Ativar cashback');
  const field = await screen.findByLabelText('CASHBACK A SER ATIVADO:');
  // Planned after the screen has loaded, so that the error meets the refetch and not the first
  // load. The amount shown below therefore can't depend on that refetch succeeding.
  sandbox.plan({ operation: 'GetUserCashback', outcome: 'error' });
  // The delay keeps the first submission pending while the second one is fired; only one request
  // may result.
  sandbox.plan({ operation: 'ActivateUserCashback', outcome: 'delay', ms: 200 });
  // The digits are read as cents: 1234 becomes 12.34 in the request and 12,34 on the screen.
  await fireEvent.changeText(field, '1234');
  await fireEvent(field, 'submitEditing');
  await fireEvent(field, 'submitEditing');

  await expectMessage('Seu cashback foi ativado com sucesso!', 'success');
  expect(currentRoute()?.name).toBe('cashback');
  expect(await screen.findByText('12,34')).toBeOnTheScreen();
  expect(sent('ActivateUserCashback')).toEqual([{ amount: 12.34 }]);
  expect(tracked('Cashback activate')).toMatchObject([{ value: '12,34' }]);
});

test('a failure that arrives after the modal was closed shows a message, and closes nothing else', async () => {
  await renderScreen('cashback', ana);
  await press('Ativar cashback');
  sandbox.plan({ operation: 'ActivateUserCashback', outcome: 'error' });
  // Going offline holds the failure back until the modal has been closed; it arrives once the
  // network is on again.
  await setOnline(false);
  await fireEvent.press(screen.getByText('Continuar', { includeHiddenElements: true }));
  await goBack();
  await setOnline(true);

  await expectMessage('Não foi possível concluir a operação. Tente novamente em alguns minutos.', 'danger');
  // goBack has already closed the modal, so a handler that closed it once more would leave this
  // route.
  expect(currentRoute()?.name).toBe('cashback');
  // One request is the first load; the other follows the failed activation.
  await waitFor(() => expect(sent('GetUserCashback')).toHaveLength(2));
  expect(messages()).not.toContainEqual(success);
});

test('a failed deactivation can be retried, and its own response updates the balance', async () => {
  await renderScreen('cashback', { as: 'cantina@example.com' });
  // Goes through the button and the sheet each time, because the sheet closes after a failure too
  // and a retry has to open it again.
  const deactivate = async () => {
    await press('Desativar cashback');
    await fireEvent.press(await screen.findByTestId('confirmInactivation'));
  };
  sandbox.plan({ operation: 'InactivateUserCashback', outcome: 'error' });
  await deactivate();
  await expectMessage('Não foi possível concluir a operação. Tente novamente em alguns minutos.', 'danger');
  await waitFor(() => expect(screen.queryByTestId('confirmInactivation')).toBeNull());
  expect(messages()).not.toContainEqual(success);

  // Two balance requests in a row fail, so the button can change to "Ativar cashback" only through
  // the mutation's own response.
  sandbox.plan({ operation: 'GetUserCashback', outcome: 'error', times: 2 });
  await deactivate();
  await expectMessage('Seu cashback foi desativado com sucesso!', 'success');
  expect(await screen.findByRole('button', { name: 'Ativar cashback' })).toBeOnTheScreen();
  // There were two attempts but one event: the failed attempt isn't tracked.
  expect(tracked('Cashback deactivate')).toHaveLength(1);
});

test('an activation whose response was lost is looked up in the balance, if need be at the next press', async () => {
  await renderScreen('cashback', ana);
  await press('Ativar cashback');
  sandbox.plan({ operation: 'ActivateUserCashback', outcome: 'cut' });
  // Both queries that could reveal the new balance fail, so the first press ends with an unknown
  // outcome.
  for (const operation of ['GetUserCashbackHome', 'GetUserCashback']) sandbox.plan({ operation, outcome: 'error' });
  await press('Continuar');
  await expectMessage(translate('errors.unknown_outcome'), 'danger');

  await press('Ativar cashback');
  await press('Continuar');
  await expectMessage('Seu cashback foi ativado com sucesso!', 'success');
  await screen.findByRole('button', { name: 'Desativar cashback' });
  // The second press finds the activation in the balance instead of sending it again, which could
  // activate twice.
  expect(sent('ActivateUserCashback')).toHaveLength(1);
});

test('a deactivation whose response was lost is recognised as done', async () => {
  await renderScreen('cashback', { as: 'cantina@example.com' });
  await press('Desativar cashback');
  // Unlike in the test above, the balance queries still answer here, so the lookup succeeds
  // without another press.
  sandbox.plan({ operation: 'InactivateUserCashback', outcome: 'cut' });
  await fireEvent.press(await screen.findByTestId('confirmInactivation'));
  await expectMessage('Seu cashback foi desativado com sucesso!', 'success');
  await screen.findByRole('button', { name: 'Ativar cashback' });
});

test('a balance that failed to load is not shown as 0; counting the events leaves the history complete', async () => {
  sandbox.plan({ operation: 'GetUserCashback', outcome: 'error' });
  await renderScreen('cashback', ana);
  await screen.findByTestId('tryAgain');
  expect(screen.queryByText('0,00')).toBeNull();
  await press('Tentar novamente');
  await screen.findByRole('button', { name: 'Ativar cashback' });
  // More than one row shows that the count query, whose page holds a single event, hasn't replaced
  // the history list.
  await waitFor(() => expect(screen.getAllByText('Adquirido').length).toBeGreaterThan(1));
});

test('a guest starts with the offers of the selected unit, and requests nothing personal', async () => {
  await renderScreen('cashback');
  expect(await screen.findByText('Ofertas com cashback')).toBeOnTheScreen();
  expect(['GetUserCashback', 'CashbackHistory', 'CashbackExpirations'].flatMap(sent)).toEqual([]);
  const types = ['cashback_absolute', 'cashback_percentage'];
  // On an array, toMatchObject also checks length and order: exactly two requests, first with
  // activatable false, then true.
  expect(sent('AppSales')).toMatchObject([false, true].map((activatable) => ({ activatable, types, unit: '0041' })));
  await press('Entrar ou se cadastrar');
  expect(currentRoute()).toMatchObject({ name: 'auth', params: { redirecting: true } });
});
