/*
 * Runs the axe accessibility rules on screens of the app in a browser, and checks what keyboard
 * users rely on: arrow keys in groups of radios and tabs, the focus after a navigation, and a
 * level-1 heading. A test brings the page to some state through `visit`, waits for an element that
 * proves the state is there, and then calls `expectAccessible`. That wait matters, because axe
 * judges the DOM as it is at that moment and would pass a screen that hasn't rendered yet.
 */
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { openFromMenu } from './account';
import { button } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

// Transitions that respect this preference don't leave axe a half-finished screen to judge.
test.use({ contextOptions: { reducedMotion: 'reduce' } });

/** Contrast isn't checked: the colours are the retailer's. */
async function expectAccessible(page: Page) {
  // Waits until the splash has left the DOM, not just until it's hidden, so that its elements
  // don't mix with those of the screen under test.
  await expect(page.getByTestId('splash')).toHaveCount(0);
  const { violations } = await new AxeBuilder({ page }).disableRules('color-contrast').analyze();
  // One string per offending element makes a failure readable: the diff against the empty list
  // shows the rule and the element. The check is soft, so a test with several screens goes on and
  // reports the later ones too.
  expect
    .soft(violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.slice(0, 200)}`)))
    .toEqual([]);
}

test('the first start passes axe, and arrow keys choose a flag', async ({ page, sandbox }) => {
  await visit(page, sandbox);
  await expect(page.getByText('Pular tutorial').first()).toBeVisible();
  await expectAccessible(page);
  await page.getByText('Pular tutorial').first().click();
  await page.getByRole('button', { name: 'Ver ofertas da loja física' }).click();

  // There are two flags, so the second arrow must wrap round to the first. It goes to whatever has
  // the focus: had the first arrow moved the choice but not the focus, the second would select
  // 'Empório da Vila' again and the last check would fail.
  await page.getByRole('radio', { name: 'Mercado Vila' }).press('ArrowDown');
  await expect(page.getByRole('radio', { name: 'Empório da Vila' })).toBeChecked();
  await page.keyboard.press('ArrowDown');
  await expect(page.getByRole('radio', { name: 'Mercado Vila' })).toBeChecked();
  await expectAccessible(page);
});

test("the login passes axe, and so does the club's home, online and offline", async ({ page, sandbox, context }) => {
  test.slow();
  await visit(page, sandbox, { side: 'in_place' });
  await expect(page.getByRole('button', { name: 'Destaque 1 de 8' })).toBeVisible();
  await expectAccessible(page);

  await page.getByTestId('redirectButtonLoginOrRegister').click();
  await page.getByRole('textbox').fill('ana@example.com');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: 'Esqueci minha senha' })).toBeVisible();
  await expectAccessible(page);

  await page.goBack();
  await expect(page.getByRole('textbox', { name: 'Usuário' })).toBeVisible();
  // This only returned to the login's first form. The next `goBack` works once React Navigation has restored the URL.
  await expect(page).toHaveURL('/auth');
  await page.goBack();
  await expect(page).toHaveURL('/club_home');
  // The page must have loaded before the connection goes. The notice is waited for because it's
  // the part of the offline screen that axe hasn't seen yet.
  await context.setOffline(true);
  await expect(page.getByText('Tentando reconectar')).toBeVisible();
  await expectAccessible(page);
});

test('the revisited tutorial, whose header shows no title, has a level-1 heading', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place' });
  await openFromMenu(page, 'Configurações');
  await page.getByText('Como funciona o aplicativo').click();
  await expect(page.getByText('Pular tutorial').first()).toBeVisible();
  await expect(page.getByRole('heading', { level: 1 })).toHaveAccessibleName('Tutorial');
});

test('new terms pass axe', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'diego@example.com' });
  // The list being there wouldn't prove that the terms have arrived, so this waits for at least
  // one word character in it.
  await expect(page.getByTestId('termsFlatListScroll')).toContainText(/\w/);
  await expectAccessible(page);
});

test('arrow keys move between tabs, and Back returns the focus to where it was', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  // The arrow is expected to wrap round from 'Mais' to the first tab.
  await page.getByRole('tab', { name: 'Mais' }).press('ArrowRight');
  await expect(page.getByRole('tab').first()).toBeFocused();

  const shortcut = page.getByRole('button', { name: 'Sorteio' });
  await shortcut.press('Enter');
  await expect(page.getByRole('banner').getByRole('heading', { level: 1 })).toBeVisible();
  // The new screen's main region takes the focus, so that the keyboard continues there. It's a
  // container and no control, so it mustn't show a focus ring.
  await expect(page.getByRole('main')).toBeFocused();
  await expect(page.getByRole('main')).toHaveCSS('outline-style', 'none');
  await page.goBack();
  await expect(shortcut).toBeFocused();
});

test('an empty list on a small screen passes axe', async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await visit(page, sandbox, { side: 'in_place', as: 'heitor@example.com' });
  await button(page, 'Cupom de Desconto').press('Enter');
  await expect(page.getByText('Ainda não tem cupons?')).toBeVisible();
  await expectAccessible(page);
});

test('lists without buttons and a sheet without a title pass axe', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com' });
  await button(page, 'Cashback').press('Enter');
  await expect(page.getByText('Adquirido').first()).toBeVisible();
  await expectAccessible(page);

  await page.goBack();
  await button(page, /sorteio/i).press('Enter');
  await expect(page.getByText('Ver sorteio').first()).toBeVisible();
  await button(page, /^ANIVERSÁRIO MERCADO VILA/).press('Enter');
  await button(page, /R\$ 500,00/).press('Enter');
  await expect(page.getByRole('dialog', { name: 'PREMIAÇÃO' })).toContainText('Você foi o sorteado!');
  await expectAccessible(page);
});
