/*
 * Measures how smoothly the shop's home page scrolls from the moment a cold start has filled the
 * viewport.
 */
import { visit } from '../../e2e/visit';
import type { Measurement } from './phone';

export const shopHome: Measurement = async (open) => {
  const { page, sandbox, scroll } = await open();
  await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com' });
  await page.evaluate('bench.viewportComplete()');
  return scroll('shop home, scrolled right after a cold start');
};
