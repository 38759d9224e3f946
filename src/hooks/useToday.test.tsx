/*
 * Opens screens whose text depends on the current day, lets the app sleep for some days and
 * expects the new text without reopening the screen.
 */
import { screen } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { renderScreen } from '@/testing/app';
import { returnAfter, withAppState } from '@/testing/appState';
import { dateHelper } from '@/utils/dateHelper';

withAppState();

const exchangeIn = (days: number) => `Data da ativação: ${dateHelper.format(addDays(new Date(), days))}`;

// The columns after the title are days asleep, route, id, and the text before and after. The
// exchange dates are computed once, when the table is built.
test.each([
  ["tomorrow's delivery is due today", 1, 'orders', '', /^Amanhã - /, /^Hoje - /],
  ['a draw that was 12 days away is today', 12, 'raffle_detail', 'raffle-4', 'Cafeteira automática', 'DIA DO SORTEIO'],
  ['an exchange of points has the new date', 1, 'voucher_activation', 'voucher-1', exchangeIn(0), exchangeIn(1)],
] as const)('when the app has slept until then, %s', async (_, days, route, id, before, after) => {
  await renderScreen(route, { as: 'ana@example.com', params: { id }, local: { tutorialPointsDone: true } });
  await screen.findByText(before);
  expect(screen.queryByText(after)).toBeNull();
  // Takes hours: 12 days are 288.
  await returnAfter(24 * days);
  await screen.findByText(after);
});
