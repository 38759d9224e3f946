/*
 * Follows a new visitor from the tutorial to the offers of a physical store or to the online shop,
 * including what happens when a choice is abandoned or a list fails to load. Every test starts at
 * the root with the tutorial skipped, so a test that reloads before a choice is complete has to
 * skip it again. Errors are planned in the sandbox just before the press that triggers the
 * request.
 */
import { expect, test } from './test';

const GREEN = 'rgb(11, 107, 58)';
const WINE = 'rgb(109, 33, 64)';

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await page.getByText('Pular tutorial').first().click();
});

test('a first start leads from the tutorial to a store’s offers, and the next one begins there', async ({ page }) => {
  await page.getByRole('button', { name: 'Ver ofertas da loja física' }).click();
  // The heading has no background of its own to check; `..` goes up to its parent element, which
  // carries the colour.
  const header = page.getByRole('heading', { name: 'Selecione uma bandeira' }).locator('..');
  await expect(header).toHaveCSS('background-color', GREEN);
  await page.getByRole('radio', { name: 'Empório da Vila' }).click();
  // Selecting a flag recolours the header at once, before "Continuar" confirms it.
  await expect(header).toHaveCSS('background-color', WINE);
  await page.getByText('Continuar').click();

  await page.getByRole('button', { name: 'São Paulo' }).click();
  await page.getByRole('button', { name: 'Santa Aurora' }).click();
  await page.getByRole('button', { name: 'Empório da Vila Boulevard' }).click();

  const club = page.getByRole('tab', { name: 'Clube' });
  await expect(club).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Empório da Vila Boulevard')).toBeVisible();
  // The choice has to survive a fresh start of the app: after the reload the club opens directly,
  // with the same store and no tutorial.
  await page.reload();
  await expect(club).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Empório da Vila Boulevard')).toBeVisible();
});

test('an abandoned choice of a flag changes nothing', async ({ page }) => {
  const inStoreButton = page.getByRole('button', { name: 'Ver ofertas da loja física' });
  await inStoreButton.click();
  await page.getByRole('radio', { name: 'Empório da Vila' }).click();
  await page.getByText('Continuar').click();
  // Shows that the flag was confirmed and the next step reached, so the reload below abandons the
  // choice halfway through.
  await expect(page.getByRole('heading', { name: 'Selecione um estado' })).toBeVisible();

  await page.reload();
  await page.getByText('Pular tutorial').first().click();
  // Green is the colour from before the choice. Wine here would mean that the flag was kept
  // although no store was chosen.
  await expect(inStoreButton).toHaveCSS('background-color', GREEN);
});

test('lists that fail to load can be retried', async ({ page, sandbox }) => {
  sandbox.plan({ operation: 'RetailerFlags', outcome: 'error' });
  await page.getByRole('button', { name: 'Ver ofertas da loja física' }).click();
  // The second attempt succeeds without another call to the sandbox, so the planned error doesn't
  // outlast the first.
  await page.getByRole('button', { name: 'Tentar novamente' }).click();

  sandbox.plan({ operation: 'GetUnits', outcome: 'error' });
  await page.getByText('Continuar').click();
  // This failure leaves the shopper on the same screen with a message, and pressing "Continuar"
  // again is the retry. The list of flags above has a retry button instead.
  await expect(page.getByRole('status')).toContainText('Um erro inesperado aconteceu');
  await page.getByText('Continuar').click();
  await expect(page.getByRole('button', { name: 'Minas Gerais' })).toBeVisible();
});

test('buying online asks for the delivery mode or opens the first store, and can be retried after an error', async ({
  page,
  sandbox,
}) => {
  const onlineButton = page.getByRole('button', { name: 'Comprar online' });
  await onlineButton.click();
  await expect(page).toHaveURL('/delivery_mode');

  sandbox.do({ action: 'changeCompany', patch: { skipInitialStep: true } });
  // Starts the app again so that it runs with the changed setting. No choice was completed, so the
  // tutorial is back and has to be skipped once more.
  await page.reload();
  await page.getByText('Pular tutorial').first().click();
  // Planned only now, after the tutorial, so that the error meets the request made by the press
  // below.
  sandbox.plan({ operation: 'GetAllStores', outcome: 'error' });
  await onlineButton.click();
  await expect(page.getByRole('status')).toContainText('Um erro inesperado aconteceu');
  await onlineButton.click();
  await expect(page.getByRole('tab', { name: 'Loja online' })).toHaveAttribute('aria-selected', 'true');
});

test.describe('near a store', () => {
  test.use({ geolocation: { latitude: -22.33, longitude: -47.64 }, permissions: ['geolocation'] });

  test('the nearest store comes first, without asking for state and city', async ({ page }) => {
    // Nothing between "Continuar" and the list picks a state or a city: the known position
    // replaces both steps.
    await page.getByRole('button', { name: 'Ver ofertas da loja física' }).click();
    await page.getByText('Continuar').click();
    await expect(page.getByTestId('clubStore_storeCard_0')).toHaveText(/^492mMercado Vila Jardim das Acácias/);
  });
});
