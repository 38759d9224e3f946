/*
 * Times two taps in a long cart: one that opens it and one that raises a quantity. The cart is
 * filled before the visit, but the delays are planned only once the page is complete, so they
 * don't slow its loading. The second tap needs the screen that the first one opens.
 */
import { visit } from '../../e2e/visit';
import { initialState } from '../../sandbox/state';
import type { Measurement } from './phone';

const LINES = 60;
const footerLabel = `document.querySelector('[data-testid=cart_footer_button]')?.ariaLabel`;

/** The cart's requests take two seconds, so that only the app's own work is measured. */
export const cart: Measurement = async (open) => {
  const { page, sandbox, tapUntil } = await open();
  // Products without a stock figure count as 0 and are left out. The margin leaves room to raise
  // the quantity from 1 to 2.
  const products = initialState({}).products.filter(({ stock }) => (stock ?? 0) >= 10);
  const items = Object.fromEntries(products.slice(0, LINES).map(({ id }) => [id, 1]));
  sandbox.do({ action: 'fillCart', username: 'ana@example.com', items });
  await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  await page.evaluate('bench.viewportComplete()');
  for (const operation of ['Cart', 'CartDeliveryTypes', 'AddOrUpdateCartItem'])
    sandbox.plan({ operation, outcome: 'delay', ms: 2000, times: 5 });

  const openingTime = await tapUntil(page.getByTestId('floatCart'), `document.querySelector('[data-testid=cartItem]')`);
  // Without this wait, the label could be read as undefined, and the condition `undefined !==
  // 'undefined'` would hold at once.
  await page.getByTestId('cart_footer_button').waitFor();
  const plus = page
    .getByTestId('cartItem')
    .first()
    .getByRole('button', { name: /^Aumentar/ });
  return {
    [`cart of ${LINES} lines: tap to screen, ms`]: openingTime,
    [`cart of ${LINES} lines: tap to new total, ms`]: await tapUntil(
      plus,
      `${footerLabel} !== '${await page.evaluate(footerLabel)}'`,
    ),
  };
};
