import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { currentRoute, messages, press, renderScreen, sandbox, sent, waitForIdle } from '@/testing/app';
import { endSession } from '@/testing/loginForm';
import { day } from '../../../sandbox/dates';
import { lineTexts } from './savings';

test('a failure is not shown as "no purchases"; a purchase opens with its totals and its lines', async () => {
  sandbox.plan({ operation: 'EconomizometerPurchases', outcome: 'error' });
  await renderScreen('economizer', { as: 'ana@example.com' });
  await press('Tentar novamente');
  await screen.findByText(/^27 COMPRAS ATÉ \d\d\/\d\d\/\d{4}$/);

  const [card] = screen.getAllByRole('button', { name: /Você economizou/ });
  const paid = within(card!).getAllByText(/^R\$/)[0]!.children.join('');
  // Bought at midnight UTC, which in São Paulo is the evening before.
  const [year, month, date] = day(-2).split('-');
  expect(within(card!).getByText(`${date}.${month}`)).toBeOnTheScreen();
  await fireEvent.press(card!);
  await screen.findByText(`Compra realizada em ${date}/${month}/${year}`);
  expect(screen.getByText(paid)).toBeOnTheScreen();
  expect((await screen.findAllByText(/^[\d,]+ (un|kg)$/)).length).toBeGreaterThan(0);
});

test('purchases are not requested for a shopper who has none', async () => {
  await renderScreen('economizer', { as: 'heitor@example.com' });
  await screen.findByText('Você ainda não realizou compras');
  expect(sent('EconomizometerPurchases')).toEqual([]);
});

test('when the session ends on a purchase, the login opens without an error message', async () => {
  await renderScreen('economizer_details', { as: 'ana@example.com', params: { id: '1001-2000' } });
  await screen.findAllByText(/^[\d,]+ (un|kg)$/);
  await endSession();
  await waitFor(() => expect(currentRoute()?.name).toBe('auth'));
  await waitForIdle();
  expect(messages()).toEqual([]);
});

test.each([
  [[10, 1.5, 2, 'UN'], { quantity: '2 un', discount: 'R$ 1,50', before: 'R$ 10,00', paid: 'R$ 8,50' }],
  [[4, 0, 0.35, 'KG'], { quantity: '0,35 kg', paid: 'R$ 4,00' }],
  [[0, null, 1, null], { quantity: '1', paid: '-' }],
] as const)(
  'the purchase line %j shows its quantity, discount and prices',
  ([total_value, discount_value, num_items, measure_unit], texts) => {
    expect(lineTexts({ total_value, discount_value, num_items, measure_unit })).toEqual(texts);
  },
);
