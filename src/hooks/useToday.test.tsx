import { screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/app';
import { returnAfter, withAppState } from '@/testing/appState';

withAppState();

test.each([
  ['a delivery that was due tomorrow', 1, 'orders', '', /^Amanhã - /, /^Hoje - /],
  ['a draw that was 12 days away', 12, 'raffle_detail', 'raffle-4', 'Cafeteira automática', 'DIA DO SORTEIO'],
] as const)('%s is due today when the app has slept until then', async (_, days, route, id, before, after) => {
  await renderScreen(route, { as: 'ana@example.com', params: { id } });
  await screen.findByText(before);
  expect(screen.queryByText(after)).toBeNull();
  await returnAfter(24 * days);
  await screen.findByText(after);
});
