/*
 * Pins down the Portuguese texts shown for an order, including the empty results for unknown or
 * missing values. The orders in the tables are partial and cast where needed, since the functions
 * read just a few fields.
 */
import type { Order } from './order';
import { dateAndNumber, paymentText, relativeScheduleText, scheduleText, statusText } from './wording';

test.each([
  ['PACKED', 'DELIVERY', 'SEPARADO'],
  ['PACKED', 'PICK_UP', 'PRONTO PARA RETIRADA'],
  ['OUT_FOR_DELIVERY', null, 'PRONTO PARA RETIRADA'],
  ['LOST_IN_SPACE', 'DELIVERY', ''],
])('%s by %s reads "%s"', (orderStatus, deliveryType, text) =>
  expect(statusText({ orderStatus, deliveryType } as Order)).toBe(text),
);

// Holds only where the tests run three hours behind UTC: 01:30 UTC on 6 March is then 22:30 on 5
// March.
test('an order’s date is in the device’s time zone', () =>
  expect(dateAndNumber({ id: '7', createdDate: '2024-03-06T01:30:00Z' })).toBe('05/03/2024 às 22:30 | #7'));

// With 5 March as today, the rows lie 0, 1 and -1 days ahead. Index -1 finds no relative word, so
// yesterday keeps its date.
test.each([
  ['2024-03-05T00:00:00.000Z', '05 de março - 08:00 às 12:00', 'Hoje - 08:00 às 12:00'],
  ['2024-03-06T00:00:00.000Z', '06 de março - 08:00 às 12:00', 'Amanhã - 08:00 às 12:00'],
  ['2024-03-04T00:00:00.000Z', '04 de março - 08:00 às 12:00', '04 de março - 08:00 às 12:00'],
  [null, '', ''],
])('the schedule of %s keeps its calendar day', (scheduledDate, absolute, relative) => {
  const order = { scheduledDate, initialScheduledTime: '08:00:00', finalScheduledTime: '12:00:00' };
  expect([scheduleText(order), relativeScheduleText(order, '2024-03-05')]).toEqual([absolute, relative]);
});

// Offline payment wins when both are present, but an empty offline name falls through to the
// online method.
test.each([
  [{ offlinePayment: { payment: 'Dinheiro' }, onlinePayment: { payment: 'PIX' } }, 'Dinheiro'],
  [{ onlinePayment: { payment: 'CREDIT_CARD', cardNumber: '4000004242' } }, 'Cartão de crédito **** 4242'],
  [{ offlinePayment: { payment: '' }, onlinePayment: { payment: 'PIX' } }, 'Pix'],
  [{ onlinePayment: { payment: 'SEASHELLS' } }, ''],
  [{}, ''],
])('%j is paid by "%s"', (order, text) => expect(paymentText(order as Order)).toBe(text));
