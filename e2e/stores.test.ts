/*
 * These tests follow a shopper from the map of stores to a store's page and back, and from a
 * proposed nearby store to its selection. Both start in the physical store's side of the app, with
 * the default unit that `visit` saves.
 */
import { button } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

test("a cluster expands into its stores; one of another flag has that flag's colours, but doesn't select it", async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { side: 'in_place' });
  await page.getByRole('tab', { name: 'Mais' }).click();
  await page.getByTestId('drawer_stores').click();
  await button(page, '3 lojas nesta região').click();
  // Several clusters may bear this label, and a click on more than one match would throw, hence
  // `last()`.
  await button(page, '2 lojas nesta região').last().click();
  await button(page, 'Vila Express Lagoa').click();

  // `visit` saves this key only for a visitor with a `flag`, so here it stays null unless the app
  // itself writes it.
  const selectedFlag = () => page.evaluate(() => localStorage.getItem('selectedFlagId'));
  await expect(page.getByRole('heading', { name: 'Vila Express Lagoa' })).toBeVisible();
  await expect(button(page, 'Compre online')).toHaveCSS('background-color', 'rgb(250, 204, 21)');
  // The locator is resolved anew at each use: first it finds the store page's header, and after
  // going back the map's. The filter skips banners of screens that stay mounted but hidden.
  const header = page.getByRole('banner').filter({ visible: true }).locator('> *');
  await expect(header).toHaveCSS('background-color', 'rgb(29, 78, 216)');
  expect(await selectedFlag()).toBeNull();
  await page.getByTestId('backButton').last().click();
  // The store shows without another click on the clusters, so the map has kept its zoom.
  await expect(button(page, 'Vila Express Lagoa')).toBeInViewport();
  await expect(header).toHaveCSS('background-color', 'rgb(11, 107, 58)');
});

test.describe('near another store of the club', () => {
  test.use({ geolocation: { latitude: -22.33, longitude: -47.64 }, permissions: ['geolocation'] });

  test('the club’s home proposes it', async ({ page, sandbox }) => {
    // Done before `visit`, so that the app starts with the changed retailer.
    sandbox.do({ action: 'removeFlags' });
    await visit(page, sandbox, { side: 'in_place' });
    const sheet = page.getByRole('dialog', { name: 'Estamos perto de você' });
    await expect(sheet.getByRole('img', { name: 'Mercado Vila Jardim das Acácias' })).toBeInViewport();
    await expect(sheet.getByRole('img', { name: 'Você está aqui' })).toBeInViewport();
    // Only these buttons close the sheet: neither a low window nor large text may push them out of view.
    await page.setViewportSize({ width: 390, height: 320 });
    // A ratio of 1 demands the whole button; by default, any visible part would do.
    await expect(button(page, 'Permanecer')).toBeInViewport({ ratio: 1 });
    await button(page, 'Ir para a loja').click();
    await expect(sheet).toHaveCount(0);
    await expect(button(page, 'Sua loja: Mercado Vila Jardim das Acácias')).toBeVisible();

    // The club's home still watches the shopper's position: the map must receive it too.
    await page.getByRole('tab', { name: 'Mais' }).click();
    await page.getByTestId('drawer_stores').click();
    await expect(page.getByRole('img', { name: 'Você está aqui' })).toBeInViewport();
  });
});
