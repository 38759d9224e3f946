import { screen, waitFor } from '@testing-library/react-native';
import { press, renderScreen, sandbox, sent, shownRoute } from '@/testing/app';

test('the messages are marked as read by opening them, and those with an action lead on', async () => {
  await renderScreen('notifications', { as: 'ana@example.com' });
  await screen.findByText('Horário especial no feriado');
  expect(screen.queryByRole('button', { name: /Horário especial/ })).toBeNull();
  await waitFor(() => expect(sent('MarkAllPushMessagesAsRead')).toHaveLength(1));

  await press(/Seu cashback está liberado/);
  await waitFor(() => expect(shownRoute()?.name).toBe('cashback'));
});

test('a list that is on its way is not called empty', async () => {
  sandbox.plan({ operation: 'PushMessages', outcome: 'delay', ms: 1500, times: 20 });
  await renderScreen('notifications');
  await screen.findByTestId('notificationsList');
  expect(screen.queryByText('Nenhuma notificação encontrada.')).toBeNull();
  await screen.findByText('Horário especial no feriado');
});

test('a list that could not be loaded is not called empty', async () => {
  sandbox.plan({ operation: 'PushMessages', outcome: 'error', times: 20 });
  await renderScreen('notifications');
  await screen.findByTestId('tryAgain');
  expect(screen.queryByText('Nenhuma notificação encontrada.')).toBeNull();
});
