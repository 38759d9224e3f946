/*
 * Scrolls the offers to the end until the sandbox has logged the request for the last page,
 * returns to the top, and only then measures scrolling through the full list.
 */
import { visit } from '../../e2e/visit';
import type { Measurement } from './phone';

export const clubOffers: Measurement = async (open) => {
  const { page, sandbox, scroll } = await open();
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com', at: '/offers' });
  const grid = page.getByTestId('offerGrid');
  const offerCount = Number.parseInt(await grid.getByText(/Resultados encontrados/).innerText());

  // Pages have 10 offers: with 37, page 3 reaches 30 and page 4 reaches 40, which ends the loop.
  const isLastPageRequested = () =>
    sandbox
      .log()
      .some(({ operation, variables }) => operation === 'AppSales' && Number(variables.page) * 10 >= offerCount);
  while (!isLastPageRequested()) {
    await grid.evaluate((element) => void (element.scrollTop = element.scrollHeight));
    await page.waitForTimeout(300);
  }
  await grid.evaluate((element) => void (element.scrollTop = 0));
  await page.waitForTimeout(3000);
  return scroll('club offers, all pages loaded');
};
