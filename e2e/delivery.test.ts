/*
 * Checks how a shopper gets to an online store by delivery or pickup: on the first start, from the
 * club, and later when changing an earlier choice. The routes differ, but most end in the same
 * check, that the shop is open and the browser remembers the expected store. Where the screen
 * alone can't prove the result, the tests read the sandbox's log of operations to see what the app
 * sent or didn't send.
 */
import type { Page } from '@playwright/test';
import { button, field, typeAddress } from './controls';
import { expect, test } from './test';
import { visit } from './visit';

/**
 * The first two assertions retry until the shop is open; the read of localStorage happens once, so
 * it has to come after them. The app stores the id as JSON, so store 102 is kept as "102" with the
 * quotes included, and the expected string adds them.
 */
async function expectShopOf(page: Page, storeId: string) {
  await expect(page.getByRole('tab', { name: 'Loja online' })).toHaveAttribute('aria-selected', 'true');
  await expect(page).toHaveURL('/home');
  expect(await page.evaluate(() => localStorage.getItem('selectedStoreId'))).toBe(`"${storeId}"`);
}

test.describe('a guest’s first start', () => {
  test.beforeEach(async ({ page }) => {
    await page.goto('/');
    await page.getByText('Pular tutorial').first().click();
    await button(page, 'Comprar online').click();
  });

  test('leads from an address to a store that delivers there', async ({ page, sandbox }) => {
    await page.getByRole('radio', { name: 'Entrega' }).click();
    await button(page, 'Cadastrar endereço').click();
    await typeAddress(page, '13570120', '77');
    // Only the postal code and the number were passed in; the city has to follow from the code.
    await expect(field(page, 'Cidade')).toHaveValue('Santa Aurora, SP');
    await button(page, 'Salvar o endereço').click();

    await expect(button(page, /Rua dos Jequitibás, 77, Centro/)).toBeVisible();
    // Two stores deliver to this address and neither is preselected, so saving stays disabled
    // until one is pressed.
    await expect(button(page, /^Mercado Vila/)).toHaveCount(2);
    await expect(button(page, 'Salvar')).toBeDisabled();
    await button(page, /Jardim das Acácias/).click();
    await button(page, 'Salvar').click();
    await expectShopOf(page, '102');
    // A guest's address has to stay out of the account operations: the whole flow must finish
    // without the app ever asking the server to create one.
    expect(sandbox.log().map(({ operation }) => operation)).not.toContain('CreateAddress');
  });

  test('leads through state and city to a store with pickup, and back level by level', async ({ page }) => {
    await button(page, /^Minas Gerais/).click();
    await button(page, /^Santa Aurora/).click();
    await expect(button(page, /Vila Express Lagoa/)).toBeVisible();
    // The first Back leads from the stores to the cities, the second from the cities to the
    // states. Only then can another state be chosen below.
    await button(page, 'Voltar').click();
    await expect(page.getByText('SELECIONE A CIDADE')).toBeVisible();
    await button(page, 'Voltar').click();

    await button(page, /^São Paulo/).click();
    await button(page, /^Porto Jacarandá/).click();
    await button(page, /^Mercado Vila Porto/).click();
    await button(page, 'Salvar').click();
    await expectShopOf(page, '103');
  });

  test.describe('with a known position', () => {
    // These options apply when the browser context is created, so the position is already known
    // while the outer `beforeEach` runs.
    test.use({ geolocation: { latitude: -22.33, longitude: -47.64 }, permissions: ['geolocation'] });

    test('lists the stores with pickup at once, the nearest first', async ({ page }) => {
      await expect(page.getByText('RETIRADAS MAIS PRÓXIMAS DE VOCÊ')).toBeVisible();
      const nearest = button(page, /Vila/).first();
      // The pattern has no space after the distance because the card's text is the text of its
      // elements joined together: "492m" runs straight into the store's name.
      await expect(nearest).toHaveText(/^492mMercado Vila Jardim das Acácias/);
      await nearest.click();
      await button(page, 'Salvar').click();
      await expectShopOf(page, '102');
    });
  });
});

test.describe('a guest of the club who opens the shop', () => {
  test.beforeEach(async ({ page, sandbox }) => {
    // With `store: null` the visitor has no online store yet, so opening the shop tab has to lead
    // to a selection first.
    await visit(page, sandbox, { side: 'in_place', store: null });
    await page.getByRole('tab', { name: 'Loja online' }).click();
  });

  test('picks among the stores that deliver to the address', async ({ page }) => {
    await page.getByText('Receber em casa').click();
    await typeAddress(page, '13570120', '77');
    await button(page, 'Salvar o endereço').click();
    await button(page, 'São Paulo 2 lojas').click();
    // Pressing the store is enough here. On the first start the same choice has to be confirmed
    // with "Salvar".
    await button(page, /^Mercado Vila Centro/).click();
    await expectShopOf(page, '101');
  });

  test('is offered pickup where no store delivers', async ({ page }) => {
    await page.getByText('Receber em casa').click();
    await field(page, 'CEP').fill('99999999');
    await page.getByRole('combobox', { name: 'Estado' }).selectOption('DF');
    await page.getByRole('combobox', { name: 'Cidade' }).selectOption('Brasília');
    await field(page, 'Bairro').fill('Asa Sul');
    await field(page, 'Rua ou avenida').fill('SQS 308');
    await field(page, 'Número').fill('4');
    await button(page, 'Salvar o endereço').click();
    // The address itself is accepted; the dialog only says that no store delivers there and offers
    // pickup as the way on.
    await expect(page.getByRole('dialog')).toContainText('não entregamos na área do seu endereço');
    await button(page, 'Selecione uma loja para retirada').click();
    await expect(page.getByRole('heading', { name: 'Selecione um estado' })).toBeVisible();
  });

  test('picks a store for pickup; the browser’s Back goes up a level', async ({ page }) => {
    await button(page, 'Retirar na loja').click();
    await button(page, /^São Paulo/).click();
    await expect(page.getByRole('heading', { name: 'Selecione uma cidade' })).toBeVisible();
    // Uses the browser's history instead of a button on the page, so each level of the selection
    // needs a history entry of its own. After it the states are shown again, and a different one
    // can be pressed.
    await page.goBack();
    await button(page, /^Minas Gerais/).click();
    await field(page, 'Pesquise pelo nome da loja').fill('MINAS');
    await expect(button(page, /Vila/)).toHaveCount(1);
    await button(page, /Vila/).click();
    await expectShopOf(page, '104');
  });
});

test('a shopper changes delivery type, address and store, and the cart is updated', async ({ page, sandbox }) => {
  // Collects the variables of each saved delivery type in the order sent. It is a function because
  // the log grows: each poll below has to read it afresh.
  const savedDeliveryTypes = () =>
    sandbox.log().flatMap(({ operation, variables }) => (operation === 'SaveCartDeliveryType' ? [variables] : []));
  await visit(page, sandbox, { side: 'ecommerce', as: 'ana@example.com', local: { deliveryType: 'PICK_UP' } });
  const indicator = page.getByTestId('locationIndicator');
  await expect(indicator).toContainText('Mercado Vila Centro');

  await indicator.click();
  await page.getByRole('radio', { name: 'Entrega' }).click();
  await button(page, 'Mudar de endereço').click();
  await button(page, /^Avenida Beira-Rio/).click();
  await button(page, /^Mercado Vila Porto/).click();
  await button(page, 'Salvar').click();
  await expectShopOf(page, '103');
  await expect(indicator).toContainText('Avenida Beira-Rio, 1200');
  // The request may reach the sandbox after the screen has changed, hence the poll. The id sent is
  // 9103 although the browser stores 103 for the same shop, so the two can't be compared directly.
  await expect
    .poll(savedDeliveryTypes)
    .toContainEqual({ storeId: '9103', deliveryType: 'DELIVERY', addressId: '1001-work' });

  await indicator.click();
  await page.getByRole('radio', { name: 'Retirada' }).click();
  await expect(page.getByText('SELECIONE O ESTADO')).toBeVisible();
  // No state or store is picked: switching to pickup and saving keeps the current store, 103.
  await button(page, 'Salvar').click();
  await expect(indicator).toContainText('Mercado Vila Porto Jacarandá');
  // Looks at the latest request only, since the earlier one for delivery is still in the log.
  // `toEqual` also fails if an address id is sent along with the pickup.
  await expect.poll(() => savedDeliveryTypes().at(-1)).toEqual({ storeId: '9103', deliveryType: 'PICK_UP' });
});
