/*
 * Checks the wording of rates and of history events in Portuguese, without rendering a screen.
 */
import { keyFromData, translate } from '@/translations';
import { eventDetails, eventTitle, groupByDay, type PointsEvent } from './history/events';
import { rateText } from './wording';

// 12.5 survives rounding to two decimals and gets both of them. 0.005 doesn't, so it is written
// out in full instead of as a rounded cent.
test.each([
  [100, '100'],
  [1000, '1.000'],
  [12.5, '12,50'],
  [0.01, '0,01'],
  [0.005, '0,005'],
])('%d is shown as %s', (amount, text) => expect(rateText(amount)).toBe(text));

test('events are grouped by day, wherever they are in the list, and each year and month is named once', () => {
  // March 10 appears twice with another day in between; both events must land in the first
  // section.
  const dates = ['2024-03-10', '2024-03-02', '2024-03-10', '2024-02-28', '2023-12-31'];
  expect(
    groupByDay(dates.map((date) => ({ date }))).map(({ year, month, title, data }) => [
      year,
      month,
      title,
      data.length,
    ]),
  ).toEqual([
    ['2024', 'Março', 'Dia 10 - Domingo', 2],
    [undefined, undefined, 'Dia 2 - Sábado', 1],
    [undefined, 'Fevereiro', 'Dia 28 - Quarta-feira', 1],
    ['2023', 'Dezembro', 'Dia 31 - Domingo', 1],
  ]);
});

// The cases cover a missing unit, an empty campaign name, a known type without details, and a type
// that falls back to the general title.
test.each([
  [{ type: 'PURCHASE', unit: { name: 'Centro' }, money: 9 }, 'Compra', ['Loja: Centro', 'Total da compra: R$ 9,00']],
  [{ type: 'VOUCHER_PURCHASED', unit: null, money: 5 }, 'Troca por voucher', ['Desconto: R$ 5,00']],
  [{ type: 'POINTS_CAMPAIGN', campaign: '' }, 'Recebimento de pontos', []],
  [{ type: 'VOUCHER_EXPIRED' }, 'Voucher expirado', []],
  [{ type: 'POINTS_DONATED' }, 'Movimentação de pontos', []],
])('%j is described as %s', (given, title, details) => {
  const event = given as PointsEvent;
  expect([translate(keyFromData(eventTitle(event))), eventDetails(event)]).toEqual([title, details]);
});
