/*
 * Runs the points screens against the sandbox back end, from the tutorial to trading and canceling
 * vouchers. Most tests first plan how an operation will end, then press buttons by their
 * Portuguese names and check messages, routes, requests sent and events tracked. A plan must be
 * made before the press that sends its operation.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  currentRoute,
  expectMessage,
  goTo,
  messages,
  press,
  renderScreen,
  sandbox,
  sent,
  stackedRoutes,
  waitForIdle,
} from '@/testing/app';
import { tracked } from '@/testing/events';
import { endSession, logInOnScreen } from '@/testing/loginForm';
import { pressTwice, tap } from '@/testing/interactions';
import { setOnline } from '@/testing/network';
import { translate } from '@/translations';
import { pointsState } from '../../../sandbox/data/points';

/**
 * Marks the tutorial as done; otherwise it would open in front of the screen under test.
 */
const local = { tutorialPointsDone: true };
const ana = { as: 'ana@example.com', local };

test('the first visit opens the tutorial, later ones do not', async () => {
  await renderScreen('points_history');
  await screen.findByRole('button', { name: 'Entendi' });
  // Offline too: this button is the only way back.
  await setOnline(false);
  await press('Entendi');
  expect(currentRoute()?.name).toBe('points_history');
  await setOnline(true);
  await goTo('points');
  await screen.findAllByRole('button', { name: 'TROCAR' });
  expect(currentRoute()?.name).toBe('points');
  // Nobody is logged in here, so the screens must open without asking for personal data.
  expect(['Points', 'PointsHistory', 'ActiveVoucher'].flatMap(sent)).toEqual([]);

  // Opened on purpose after it was done, the tutorial has its text but no longer the button.
  await goTo('points_tutorial');
  await screen.findByText('INFORMAÇÕES ADICIONAIS');
  expect(screen.queryByText('Entendi')).toBeNull();
});

test('a failed activation shows the back end’s reason, if any; a double tap sends it once, and the points screen updates', async () => {
  await renderScreen('points', ana);
  await screen.findAllByText('SALDO INSUFICIENTE');
  await fireEvent.press(screen.getAllByRole('button', { name: 'TROCAR' })[2]!);
  // Turns the date part, such as 2024-03-10, into 10/03/2024, the form shown on the screen.
  const lastDay = pointsState().vouchers[2]!.expires_at.slice(0, 10).split('-').reverse().join('/');
  await screen.findByText(`Data de validade: ${lastDay}`);
  // With a 502 nobody can tell whether the activation went through, so the message says that the
  // outcome is unknown.
  sandbox.plan({ operation: 'ActivateVoucher', outcome: 'status', status: 502 });
  await press('Confirmar');
  await expectMessage(translate('errors.unknown_outcome'), 'danger');
  sandbox.plan({ operation: 'ActivateVoucher', outcome: 'error', message: 'Esgotado.' });
  await press('Confirmar');
  await expectMessage('Esgotado.', 'danger');
  expect(screen.queryByText('SEU VOUCHER AGORA ESTÁ ATIVO!')).toBeNull();

  // The delay keeps the first request under way while the second tap arrives.
  sandbox.plan({ operation: 'ActivateVoucher', outcome: 'delay', ms: 200 });
  await pressTwice('Confirmar');
  await press('OK');
  await screen.findByText('VOUCHER ATIVO');
  expect(screen.getByText(`até ${lastDay}`)).toBeOnTheScreen();
  expect(screen.queryByText('TROCAR')).toBeNull();
  // Two failures and one success make three requests; a fourth would mean that the double tap got
  // through.
  expect(sent('ActivateVoucher')).toEqual(Array(3).fill({ id: 'voucher-1250', unitId: '0041' }));
  // Only the success is tracked, and once: 1250 points for 12.5 in money.
  expect(tracked('Voucher activated')).toMatchObject([{ value: 12.5, 'voucher cost': 1250 }]);
});

test('a refused cancellation changes nothing; the next one is sent once, and stands even if the refresh fails', async () => {
  await renderScreen('points', { as: 'cantina@example.com', local });
  await press('CANCELAR VOUCHER');
  sandbox.plan({ operation: 'CancelActiveVoucher', outcome: 'error', message: 'Voucher em uso.' });
  await press('Sim');
  await expectMessage('Voucher em uso.', 'danger');
  expect(messages()).not.toContainEqual(expect.objectContaining({ kind: 'success' }));

  sandbox.plan({ operation: 'CancelActiveVoucher', outcome: 'delay', ms: 200 });
  // Both refetches after the cancellation fail, so the screen can't rely on them to learn that the
  // voucher is gone.
  for (const operation of ['ActiveVoucher', 'Vouchers']) sandbox.plan({ operation, outcome: 'error' });
  await pressTwice('Sim');

  await expectMessage('Um erro inesperado aconteceu, por favor tente novamente mais tarde', 'warning');
  await screen.findAllByText('TROCAR');
  expect(screen.queryByText('VOUCHER ATIVO')).toBeNull();
  // One refused request and one from the double tap.
  expect(sent('CancelActiveVoucher')).toHaveLength(2);
  expect(tracked('Voucher canceled')).toMatchObject([{ value: 10, 'voucher cost': 1000 }]);
});

test('queries that fail together show one message, and not "no vouchers"', async () => {
  for (const operation of ['Points', 'Vouchers', 'ActiveVoucher']) sandbox.plan({ operation, outcome: 'error' });
  await renderScreen('points', ana);
  // Three queries fail but only two places offer a retry, and the shopper reads a single message.
  await waitFor(() => expect(screen.getAllByTestId('tryAgain')).toHaveLength(2));
  expect(messages()).toHaveLength(1);
});

test('a balance that failed to load is neither 0 nor too low', async () => {
  sandbox.plan({ operation: 'Points', outcome: 'error' });
  await renderScreen('points', ana);
  await screen.findAllByText('TROCAR');
  await screen.findByTestId('tryAgain');
  // The caret belongs to the first alternative only: it finds "0 pontos" but not "100 pontos", and
  // the second text anywhere.
  expect(screen.queryByText(/^0 pontos|SALDO INSUFICIENTE/)).toBeNull();
  // The planned error was used up by the first request, so this one brings the real balance.
  await press('Tentar novamente');
  await screen.findAllByText('SALDO INSUFICIENTE');
});

test('an activation that completes after the shopper has left shows on the points screen', async () => {
  await renderScreen('points', ana);
  await screen.findAllByText('SALDO INSUFICIENTE');
  await fireEvent.press(screen.getAllByRole('button', { name: 'TROCAR' })[0]!);
  await screen.findByText('Preço do voucher');
  // Long enough for the shopper to leave with the next press but one before the response arrives.
  sandbox.plan({ operation: 'ActivateVoucher', outcome: 'delay', ms: 1500 });
  await press('Confirmar');
  await press('Cancelar');
  // Nothing is pressed after leaving, so the points screen has to update by itself.
  expect(await screen.findByText('VOUCHER ATIVO')).toBeOnTheScreen();
});

test('a double tap opens the activation once, and closes it once', async () => {
  await renderScreen('points', ana);
  await screen.findAllByText('SALDO INSUFICIENTE');
  await tap(screen.getAllByRole('button', { name: 'TROCAR' })[0]!, 2);
  // A second navigation could still be pending; checking the routes earlier might miss it.
  await waitForIdle();
  expect(stackedRoutes()).toEqual(['more', 'points', 'voucher_activation']);
  await press('Confirmar');
  // If both taps went back, the points screen would be closed as well, leaving only "more".
  await pressTwice('OK');
  expect(stackedRoutes()).toEqual(['more', 'points']);
});

test('the activation stays open for a shopper who logs in again', async () => {
  await renderScreen('points', ana);
  await screen.findAllByText('SALDO INSUFICIENTE');
  await fireEvent.press(screen.getAllByRole('button', { name: 'TROCAR' })[0]!);
  await screen.findByText('Preço do voucher');
  // The session ends with the activation open. After the login the same screen must still have its
  // voucher and be able to confirm it.
  await endSession();
  await logInOnScreen(ana.as);
  await press('Confirmar');
  await screen.findByText('SEU VOUCHER AGORA ESTÁ ATIVO!');
});

test('neither a cancellation nor an activation fails because its response was lost', async () => {
  await renderScreen('points', { as: 'cantina@example.com', local });
  await press('CANCELAR VOUCHER');
  sandbox.plan({ operation: 'CancelActiveVoucher', outcome: 'drop' });
  await press('Sim');
  await expectMessage('Seu voucher foi cancelado.\nOs pontos gastos foram devolvidos.', 'success');
  // Tracked once, although the response to the cancellation never arrived.
  expect(tracked('Voucher canceled')).toMatchObject([{ value: 10, 'voucher cost': 1000 }]);

  sandbox.plan({ operation: 'ActivateVoucher', outcome: 'cut' });
  // The trade buttons may still be disabled just after the cancellation, and a press would then do
  // nothing.
  await waitFor(() => expect(screen.getAllByRole('button', { name: 'TROCAR' })[0]).toBeEnabled());
  await fireEvent.press(screen.getAllByRole('button', { name: 'TROCAR' })[0]!);
  await press('Confirmar');
  await press('OK');
  await screen.findByText('VOUCHER ATIVO');
  // The new active voucher must not bring back the dialog of the earlier cancellation.
  expect(screen.queryByText('Cancelamento de voucher')).toBeNull();
});
