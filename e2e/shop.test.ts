/*
 * Exercises the shop from its home to a filled cart, including paged lists, carousels rendered in
 * part, and sections that fail or are restored from storage. Long pages are scrolled until the
 * wanted part exists, and the sandbox's log tells which requests were sent. Where a response
 * decides which product to look for, the wait for it starts before the action that triggers it.
 * The last test builds up one cart over several steps, so its totals and counts depend on their
 * order.
 */
import type { Page } from '@playwright/test';
import { productIds } from '../sandbox/data/products';
import type { Sandbox } from '../sandbox/sandbox';
import { button } from './controls';
import { expect, test } from './test';
import { focusByKeyboard } from './user';
import { visit } from './visit';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/**
 * The accessible name goes on with the total and the number of items, so only its start is matched
 * here.
 */
const cartBar = (page: Page) => page.getByRole('button', { name: /^Seu carrinho/ });
/**
 * Limited to the product list, so that the same product in another part of the page isn't found.
 */
const card = (page: Page, id: string) => page.getByTestId('productList').getByTestId(`productCard${id}`);
/**
 * Returns the variables of the matching requests in the order of the log: the length counts them,
 * and the last entry is the latest. It's an empty array if there was no such request.
 */
const sent = (sandbox: Sandbox, name: string) =>
  sandbox.log().flatMap(({ operation, variables }) => (operation === name ? [variables] : []));

/** Scrolls until the wanted part is there: long pages only render what's near the viewport. */
const scrollUntil = (page: Page, scroller: string, isThere: () => Promise<boolean> | boolean) =>
  expect
    .poll(
      async () => {
        // Checking before scrolling avoids moving past a part that's already there. After a
        // scroll, the result is judged on the next attempt, 100 ms later, which gives the page
        // time to render. If the part never appears, the poll times out and the test fails.
        if (await isThere()) return true;
        await page.getByTestId(scroller).evaluate((element) => element.scrollBy(0, 600));
        return false;
      },
      { intervals: [100] },
    )
    .toBe(true);

async function search(page: Page, text: string) {
  await page.getByRole('textbox', { name: 'Buscar' }).fill(text);
  await page.keyboard.press('Enter');
}

test('the shop’s home leads to a department, which is paged, filtered and sorted', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce', popUps: true });
  // The pop-up requested for this visit lies over the home, so it has to be closed first.
  await page.getByTestId('popUpClose').click();
  await expect(button(page, /^Retirar em Mercado Vila Centro/)).toBeVisible();
  await expect(page.getByTestId(/^banner_/).first()).toBeVisible();
  await expect(heading(page, 'Ofertas da semana')).toBeVisible();

  await scrollUntil(page, 'homeScreenScroll', () => button(page, 'Detalhes do combo Kit churrasco').isVisible());
  await scrollUntil(page, 'homeScreenScroll', () => page.getByText(/Ofertas válidas enquanto/).isVisible());
  // The search must still be in view at the end of the page, however far it was scrolled.
  await expect(page.getByTestId('homeSearch')).toBeInViewport();

  // The body is searched as text for the page number. Listening begins before the department is
  // opened, so the response can't be missed.
  const secondPage = page.waitForResponse((response) => Boolean(response.request().postData()?.includes('"page":2')));
  await button(page, 'Hortifrúti').click();
  // More than one request means that the second page has been asked for, not just the first.
  await scrollUntil(page, 'productList', () => sent(sandbox, 'ProductsList').length > 1);
  const { products } = (await (await secondPage).json()).data.ecommerceProducts;
  // Reaching the last product of the second page proves that it was added to the list, and not
  // merely loaded.
  await scrollUntil(page, 'productList', () => card(page, products.at(-1).id).isVisible());

  await page.getByRole('radio', { name: 'Frutas' }).click();
  await expect(page.getByTestId('productListHeader')).toContainText('Resultados em "Frutas"');
  await page.getByTestId('filter').click();
  // Back must close the filter and stay on the list, where the filter is then opened again.
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByTestId('filter').click();
  // The screen shrinks while the filter is open, and the button to apply it must remain in reach.
  await page.setViewportSize({ width: 320, height: 568 });
  await expect(button(page, 'Aplicar')).toBeInViewport();
  await page.getByRole('checkbox', { name: 'Sítio Pitangal' }).click();
  // One step to the left moves the maximum below its limit, which makes the request below contain
  // a price range.
  await page.getByRole('slider', { name: 'Preço máximo' }).press('ArrowLeft');
  await page.getByRole('radio', { name: 'Menor preço' }).click();
  await button(page, 'Aplicar').click();

  await expect(
    page
      .getByTestId('productList')
      .getByTestId(/^productItem/)
      .first(),
  ).toContainText('Melancia Sítio Pitangal');
  expect(sent(sandbox, 'ProductsList').at(-1)).toMatchObject({
    sortBy: 'LOWER_PRICE',
    brandIds: [expect.any(String)],
    price: expect.any(Object),
  });
});

test('a long list that is refreshed beneath another screen keeps its place', async ({ page, sandbox }) => {
  await visit(page, sandbox, { side: 'ecommerce' });
  await page.getByTestId('homeSearch').click();
  const thirdPage = page.waitForResponse((response) => Boolean(response.request().postData()?.includes('"page":3')));
  await search(page, 'a');
  // The third request is sent only after scrolling through the earlier pages, which puts the list
  // far from its start.
  await scrollUntil(page, 'productList', () => sent(sandbox, 'ProductsList').length > 2);
  const { products } = (await (await thirdPage).json()).data.ecommerceProducts;
  const distantCard = card(page, products.at(-1).id);
  await scrollUntil(page, 'productList', () => distantCard.isVisible());
  await distantCard.getByTestId(/^productItem/).click();
  await expect(page).toHaveURL('/product_details');

  // Changed only once the product's page is open, so the new name can reach the list beneath only
  // by loading it again.
  sandbox.do({ action: 'changeProduct', id: productIds.plain, patch: { name: 'Arroz para risoto' } });
  // The shopper leaves the app, and returns two hours later.
  await page.evaluate(() => {
    // The original function is kept, because the replacement below calls it. Calling Date.now
    // there would recurse without end.
    const { now } = Date;
    const setVisibility = (value: string) => {
      // The document's own property hides the read-only one that it inherits. It must be
      // configurable, as the second call defines it again with another value, which would
      // otherwise throw.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    setVisibility('hidden');
    // Adds 7,200,000 ms to the running clock while the page counts as hidden. The order matters:
    // when the page becomes visible, it must already see that two hours have passed.
    Date.now = () => now() + 2 * 60 * 60 * 1000;
    setVisibility('visible');
  });
  await expect(card(page, productIds.plain)).toContainText('Arroz para risoto');
  await page.goBack();
  // The refresh may not cut the list back to its first page, or this card from the third would be
  // gone.
  await expect(distantCard).toBeInViewport();
});

test('a carousel renders its distant cards only when the shopper comes near, also by keyboard', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const carousels = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('ProductCarousels')),
  );
  await visit(page, sandbox, { side: 'ecommerce' });
  const { products } = (await (await carousels).json()).data.store.carousels[0];
  // Every div around both the heading and the cards matches, up to the outermost. The last one in
  // document order is the innermost, which is the carousel itself.
  const row = page
    .locator('div', { has: heading(page, 'Ofertas da semana') })
    .filter({ has: page.getByTestId(/^productItem/) })
    .last();
  const item = (index: number) => row.getByTestId(`productItem${products.at(index).id}`);
  // The fifth card is in the document from the start, while the last one isn't rendered yet. This
  // needs a carousel with more than five products.
  await expect(item(4)).toBeAttached();
  await expect(item(-1)).toHaveCount(0);

  // The keyboard takes over from the fifth card, the last one known to be rendered, and then
  // visits the others in order up to the end.
  await item(4).focus();
  // This waits for each card to render.
  for (let index = 5; index < products.length; index++) await focusByKeyboard(item(index));
});

test('each section of the home fails on its own, and the next start shows what was saved', async ({
  page,
  sandbox,
}) => {
  // A locator is resolved at each use, so this one stays valid across the reloads.
  const banner = page.getByTestId(/^banner_/).first();
  sandbox.plan({ operation: 'EcommerceBanners', outcome: 'error' });
  await visit(page, sandbox, { side: 'ecommerce' });
  await expect(heading(page, 'Ofertas da semana')).toBeVisible();
  await expect(button(page, 'Hortifrúti')).toBeVisible();
  await expect(banner).toHaveCount(0);

  sandbox.plan({ operation: 'EcommerceProductCarousels', outcome: 'error' });
  await page.reload();
  await expect(banner).toBeVisible();
  await expect(heading(page, 'Ofertas da semana')).toHaveCount(0);
  // Saving may lag behind the display. The start after this one relies on the stored data, so it
  // must not begin until the banners are in there.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('serverData'))).toContain('EcommerceBanner');

  // These sections loaded before, but now their requests fail. If they appear after the reload,
  // they come from storage.
  for (const operation of ['EcommerceBanners', 'DepartmentsCarousel', 'NotesFooter'])
    sandbox.plan({ operation, outcome: 'error' });
  await page.reload();
  await expect(heading(page, 'Ofertas da semana')).toBeVisible();
  await expect(banner).toBeVisible();
  await expect(button(page, 'Hortifrúti')).toBeVisible();
  await scrollUntil(page, 'homeScreenScroll', () => page.getByText(/Ofertas válidas enquanto/).isVisible());
});

test('a name too long for its card ends in a complete ellipsis', async ({ page, sandbox }) => {
  const name = 'Leite integral integralmente mais palavras do que cabem aqui';
  sandbox.do({ action: 'changeProduct', id: productIds.wholesale, patch: { name } });
  await page.setViewportSize({ width: 390, height: 844 });
  await visit(page, sandbox, { side: 'ecommerce' });
  await page.getByTestId('homeSearch').click();
  await search(page, 'leite integral');
  const text = card(page, productIds.wholesale).getByText(name);
  // The picture is 10 pixels wider than the text's box on both sides: a box 150 pixels wide gives
  // a picture of 170. Anything that sticks out of the box is therefore visible in it.
  const takeScreenshot = async () => {
    const { x, y, width, height } = (await text.boundingBox())!;
    return page.screenshot({ clip: { x: x - 10, y, width: width + 20, height } });
  };
  /** Returns the previous value. */
  const setOverflow = (value: string) =>
    text.evaluate(({ style }, overflowX) => {
      // This reads the inline style only, not what a stylesheet sets. Putting the value back thus
      // removes the test's override.
      const previous = style.overflowX;
      Object.assign(style, { overflowX });
      return previous;
    }, value);
  // More than once, because the page may still be settling.
  await expect(async () => {
    const truncated = await takeScreenshot();
    const previous = await setOverflow('visible');
    const complete = await takeScreenshot();
    // Restored before the comparison, so that a failed attempt doesn't leave the override in place
    // for the next one.
    await setOverflow(previous);
    // If the box cuts off part of the ellipsis, showing the overflow reveals the rest and the
    // pictures differ. Equal pictures mean that nothing was cut.
    expect(truncated.equals(complete)).toBe(true);
  }).toPass();
});

test('a shopper searches, logs in at the first press on "+", and fills the cart from cards, pages and a combo', async ({
  page,
  sandbox,
}) => {
  // This triples the time limit, since the steps below form one long journey.
  test.slow();
  await visit(page, sandbox, { side: 'ecommerce', local: { deliveryType: 'PICK_UP' } });
  await page.getByTestId('homeSearch').click();
  await search(page, 'leite integral');
  const plus = card(page, productIds.wholesale).getByRole('button', { name: 'Aumentar quantidade' });

  await test.step('the first press on "+" asks for a login', async () => {
    await plus.click();
    await expect(heading(page, 'Login necessário')).toBeVisible();
    await button(page, 'Confirmar').click();
    await page.getByRole('textbox', { name: 'Usuário' }).fill('ana@example.com');
    await button(page, 'Avançar para a senha').click();
    await page.getByRole('textbox', { name: 'Senha' }).fill('sandbox123');
    await button(page, 'Entrar na conta').click();
    await expect(plus).toBeVisible();
    // The cart is requested after the login. Waiting for it keeps the next step from starting
    // without a cart.
    await expect.poll(() => sent(sandbox, 'Cart').length).toBeGreaterThan(0);
  });

  await test.step('the cart bar updates before the back end has responded', async () => {
    let release = () => {};
    // The executor runs at once, so release holds the real function before any request is
    // intercepted.
    const released = new Promise<void>((resolve) => (release = resolve));
    await page.route('**/graphql', async (route) => {
      // Only changes to the cart are held back; other requests pass. Once released, the promise
      // stays resolved, so later changes aren't delayed.
      if (route.request().postData()?.includes('AddOrUpdateCartItem')) await released;
      await route.continue();
    });
    // The bar must show one item, so the press that led to the login added nothing. The price of
    // 5,49 plus 2 % is 5,5998, rounded to 5,60.
    await plus.click();
    // This includes the store's service charge of 2 %.
    await expect(cartBar(page)).toHaveAccessibleName('Seu carrinho: R$ 5,60, 1 item');
    release();
  });

  await test.step('a wholesale price applies, and a remark is saved', async () => {
    await card(page, productIds.wholesale).getByText('Leite integral').click();
    // Five more make six units, exactly the number from which the wholesale price applies: 6 ×
    // 4,99 = 29,94.
    await button(page, '+5UN').click();
    await expect(page.getByTestId('productPrices')).toHaveText('R$ 5,49R$ 4,99/UNR$ 4,99 a partir de 6 UN');
    await expect(page.getByTestId('productSubtotal')).toHaveText('R$ 29,94');
    await button(page, 'Adicionar observação').click();
    await page.getByTestId('remarkInput').fill('Validade longa');
    await button(page, 'Salvar').click();
    await expect(page.getByText('"Validade longa"')).toBeVisible();
    // The page may show the remark before the request is logged, hence the poll. The array also
    // demands that the remark was sent exactly once.
    await expect
      .poll(() => sent(sandbox, 'SetCartItemRemarks'))
      .toMatchObject([{ data: { remarks: 'Validade longa' } }]);
  });

  await test.step('a similar product opens, and a club price applies', async () => {
    await expect(heading(page, 'Produtos similares')).toBeVisible();
    await button(page, /R\$ [\d,]+ ?\/UN/)
      .first()
      .click();
    await expect(button(page, 'Adicionar ao carrinho')).toBeInViewport();
    // The similar product opened on top of the first one, so Back must return to that page with
    // its remark. The second Back leads to the list.
    await page.goBack();
    await expect(page.getByText('"Validade longa"')).toBeVisible();
    await page.goBack();

    await search(page, 'queijo fresco');
    await card(page, productIds.clubBetween).getByText('Queijo fresco').click();
    // Three units for 24,00 come to 8,00 each.
    await button(page, '+3UN').click();
    await expect(page.getByTestId('productSubtotal')).toHaveText('R$ 24,00');
    await page.goBack();
  });

  await test.step('a variant is chosen on the card and changed on the page', async () => {
    await search(page, 'torta de frango');
    await card(page, productIds.variants).getByTestId('variantSelect').click();
    await page.getByRole('radio', { name: 'Metade' }).click();
    // The picker has to close before the card's own button can be pressed.
    await page.keyboard.press('Escape');
    await card(page, productIds.variants).getByRole('button', { name: 'Aumentar quantidade' }).click();
    await card(page, productIds.variants).getByText('Torta de frango').click();
    await expect(page.getByTestId('productSubtotal')).toHaveText('R$ 25,00');
    await button(page, 'Média').click();
    // The items are 6 of milk, 3 of cheese and 1 pie. Changing the variant must replace the pie in
    // the cart, because a second one would make 11.
    await expect(cartBar(page)).toHaveAccessibleName('Seu carrinho: R$ 95,81, 10 itens');
    await page.goBack();
    // One Back leaves the list for the home, although several searches were made in it.
    await page.goBack();
  });

  await test.step('a recent search is repeated, and a combo is added', async () => {
    await page.getByTestId('homeSearch').click();
    await button(page, 'leite integral').click();
    // The card must show the six units chosen on the product's page earlier.
    await expect(card(page, productIds.wholesale).getByTestId('Quantidade no carrinho')).toHaveText('6');
    await page.goBack();

    const combo = button(page, 'Detalhes do combo Kit churrasco');
    await scrollUntil(page, 'homeScreenScroll', () => combo.isVisible());
    await combo.click({ position: { x: 40, y: 40 } });
    await button(page, 'Adicionar ao carrinho').click();
    await expect(page.getByText('Combo adicionado ao carrinho com sucesso!')).toBeVisible();
    // The count rises from 10 to 21, so the combo counts as 11 items rather than one.
    await expect(cartBar(page)).toHaveAccessibleName('Seu carrinho: R$ 204,66, 21 itens');
  });
});
