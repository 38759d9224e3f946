/*
 * Checks on three screens that a retry after a failed request hides the error without showing "not
 * found" in its place, and that the content then appears.
 */
import { screen } from '@testing-library/react-native';
import { renderScreen, sandbox } from '@/testing/app';
import { pressWithoutWaiting } from '@/testing/interactions';

test.each([
  ['order_details', '5823', 'OrderDetails', 'PRONTO PARA RETIRADA'],
  ['offers_product_details', '7001', 'AppSaleDetails', 'Compartilhe:'],
  ['checkout_payment_method', '', 'AllPaymentMethods', 'Pix'],
] as const)('during a retry, "%s" shows neither the error nor "not found"', async (route, id, operation, content) => {
  sandbox.plan({ operation, outcome: 'error' });
  await renderScreen(route, { as: 'ana@example.com', params: { id } });
  await screen.findByText('Tentar novamente');
  // The delay keeps the request pending while the screen is checked. With an immediate answer, the
  // state in between could be missed.
  sandbox.plan({ operation, outcome: 'delay', ms: 300 });
  await pressWithoutWaiting('Tentar novamente');
  expect(screen.queryByText(/^Tentar novamente$|não encontrado|não econtrada/)).toBeNull();
  await screen.findByText(content);
});
