/*
 * Tests the notifications screen through the rendered app, with the sandbox planning slow or
 * failing answers. They check that messages are marked as read once, that an action navigates, and
 * that the empty text appears neither while loading nor after an error.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute, press, renderScreen, sandbox, sent } from '@/testing/app';

test('opening the screen marks the messages as read; pressing one with an action opens its target', async () => {
  await renderScreen('notifications', { as: 'ana@example.com' });
  await screen.findByText('Horário especial no feriado');
  // This message has no action, so its row must not be a button.
  expect(screen.queryByRole('button', { name: /Horário especial/ })).toBeNull();
  await waitFor(() => expect(sent('MarkAllPushMessagesAsRead')).toHaveLength(1));

  await press(/Seu cashback está liberado/);
  await waitFor(() => expect(currentRoute()?.name).toBe('cashback'));
});

test('a list that is loading is not shown as empty', async () => {
  sandbox.plan({ operation: 'PushMessages', outcome: 'delay', ms: 1500, times: 20 });
  await renderScreen('notifications');
  await screen.findByTestId('notificationsList');
  // Must run while the delayed answer is still pending; the list itself is already there.
  expect(screen.queryByText('Nenhuma notificação encontrada.')).toBeNull();
  await screen.findByText('Horário especial no feriado');
});

test('a list that failed to load is not shown as empty', async () => {
  sandbox.plan({ operation: 'PushMessages', outcome: 'error', times: 20 });
  await renderScreen('notifications');
  await screen.findByTestId('tryAgain');
  expect(screen.queryByText('Nenhuma notificação encontrada.')).toBeNull();
});
