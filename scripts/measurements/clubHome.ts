/*
 * Measures scrolling on the club's home page as soon as its viewport is complete, then three taps
 * on the same page. The order matters: scrolling comes first to catch the cold start, and the tab
 * comes last because it leaves the page.
 */
import { visit } from '../../e2e/visit';
import type { Measurement } from './phone';

const count = (name: string) => `document.querySelectorAll('[aria-label^="${name}"]').length`;

export const clubHome: Measurement = async (open) => {
  const { page, sandbox, scroll, tapUntil } = await open();
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await page.evaluate('bench.viewportComplete()');
  const numbers = await scroll('club home, scrolled right after a cold start');

  /** The response is delayed, so that the first change is the app's optimistic one. */
  const tapToChange = async (name: string, changed: string, operation: string) => {
    sandbox.plan({ operation, outcome: 'delay', ms: 2000 });
    // `exact` is needed because "Desfavoritar" contains "favoritar", which a loose match would
    // accept too.
    const control = page.getByRole('button', { name, exact: true }).last();
    await control.scrollIntoViewIfNeeded();
    // Lets the work caused by scrolling end before the tap is timed.
    await page.waitForTimeout(1000);
    // Other items may have the changed label already, so the count has to grow: with 3 before the
    // tap, the condition is `… > 3`.
    return tapUntil(control, `${count(changed)} > ${await page.evaluate(count(changed))}`);
  };
  return {
    ...numbers,
    'activate: tap to change, ms': await tapToChange('Ativar desconto', 'Ativado', 'ActivateSale'),
    'heart: tap to change, ms': await tapToChange('Favoritar', 'Desfavoritar', 'UpdateFavoriteStatus'),
    'tab: tap to screen, ms': await tapUntil(
      page.getByRole('tab', { name: 'Loja online' }),
      `location.pathname === '/home'`,
    ),
  };
};
