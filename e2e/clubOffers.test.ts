/*
 * Playwright tests of what a club's home leads to: the offer grid with its search and filters,
 * favourites, campaigns, shopping lists, flyers and the loyalty card. They sign in through `visit`
 * and mostly reach a screen by clicking, as a shopper would. `sent` takes the variables of
 * requests from the sandbox's log, so that the tests can check what was asked of the server as
 * well as what is shown. Touch gestures are sent over the Chrome DevTools protocol, which ties
 * those tests to Chromium.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import type { Sandbox } from '../sandbox/sandbox';
import { button } from './controls';
import { expect, test } from './test';
import { flagIds, visit } from './visit';

const member = { side: 'in_place', as: 'ana@example.com' } as const;
/**
 * Returns the variables of the requests with this name in log order, so `.at(-1)` is the latest.
 */
const sent = (sandbox: Sandbox, name: string) =>
  sandbox.log().flatMap(({ operation, variables }) => (operation === name ? [variables] : []));

/**
 * Polls, because the request may leave some time after the click. One matching entry anywhere in
 * the log is enough, and variables that are not listed are ignored. The caller must await the
 * result.
 */
function expectQuery(sandbox: Sandbox, variables: Record<string, unknown>) {
  return expect.poll(() => sent(sandbox, 'AppSales')).toContainEqual(expect.objectContaining(variables));
}

async function seeMore(page: Page, heading: string) {
  const title = page.getByRole('heading', { name: heading });
  await title.scrollIntoViewIfNeeded();
  // The `following` axis covers everything after the heading in document order, and `[1]` takes
  // the nearest match. A section without this button would therefore lead to the button of a later
  // one.
  await title.locator('xpath=following::button[@aria-label="Ver mais"][1]').click();
}

async function search(page: Page, text: string) {
  // `fill` replaces the old text, so an empty string clears the search. It also focuses the field,
  // which is why Enter reaches it.
  await page.getByRole('textbox', { name: 'Buscar' }).fill(text);
  await page.keyboard.press('Enter');
}

async function filter(page: Page, sort: string, type?: string) {
  await page.getByTestId('filter').click();
  await page.getByRole('radio', { name: sort }).click();
  // The click toggles: a type that is already ticked would be unticked.
  if (type) await page.getByRole('checkbox', { name: type }).click();
  await button(page, 'Aplicar').click();
}

test('the offers are browsed by page, department, search text, type and tab', async ({ page, sandbox }) => {
  await visit(page, sandbox, member);
  await seeMore(page, 'Ofertas do Clube');
  const grid = page.getByTestId('offerGrid');
  await expect(grid.getByText(/Resultados encontrados/)).toBeVisible();
  // Reaching the bottom loads another page and makes the grid taller, so the scroll itself has to
  // be repeated until a page after the second is requested. While the log has no such request, the
  // comparison with undefined fails and is retried too.
  await expect(async () => {
    await grid.evaluate((element) => void (element.scrollTop = element.scrollHeight));
    expect(sent(sandbox, 'AppSales').at(-1)?.page).toBeGreaterThan(2);
  }).toPass();

  await page.getByRole('tab', { name: 'Bebidas' }).click();
  await page.getByRole('radio', { name: 'Cervejas e vinhos' }).click();
  await expectQuery(sandbox, { departmentId: expect.any(String), categoryId: expect.any(String) });
  await grid
    .getByRole('button', { name: /^Cerveja/ })
    .first()
    .click();
  await expect(page).toHaveURL(/\/offers\/\d+/);
  await page.goBack();
  // The chosen category has to survive the visit to the offer's own page.
  await expect(page.getByRole('radio', { name: 'Cervejas e vinhos' })).toBeChecked();

  await search(page, 'queijo');
  await expect(grid.getByRole('button', { name: /queijo/i }).first()).toBeVisible();
  await search(page, '');
  // With the field empty again, a click on it offers the earlier search as a button.
  await page.getByRole('textbox', { name: 'Buscar' }).click();
  await button(page, 'queijo').click();
  await expect(page.getByRole('textbox', { name: 'Buscar' })).toHaveValue('queijo');
  await search(page, '');

  await filter(page, 'Menor preço', 'Desconto');
  // The single checkbox 'Desconto' stands for two types in the query, and their order counts in
  // this comparison.
  await expectQuery(sandbox, { sortBy: 'SMALLER_PRICE', types: ['general', 'percentage'] });
  await page.getByRole('radio', { name: 'Ofertas Especiais' }).click();
  await expect(page.getByRole('tab', { name: 'TODOS' })).toBeVisible();
  // 'Bebidas' was chosen earlier, so switching to the special offers must reset the department.
  await expect(page.getByRole('tab', { name: 'TODOS' })).toHaveAttribute('aria-selected', 'true');
});

test("an offer is activated from the grid; the home's flash row keeps its two offers", async ({ page, sandbox }) => {
  await visit(page, sandbox, member);
  await seeMore(page, 'Ofertas Relâmpago');
  const grid = page.getByTestId('offerGrid');
  // Indexes start at 0, so this waits for a third offer: the grid holds more than the two of the
  // home. Back on the home there must still be two, so the longer list must not replace the short
  // one.
  await expect(grid.getByTestId('favoriteTag').nth(2)).toBeAttached();
  await page.getByTestId('backButton').click();
  // Accepts both labels, because an offer may expire while the test runs.
  await expect(page.getByText(/^(Termina em:|Expirado)$/)).toHaveCount(2);

  await seeMore(page, 'Ative as Ofertas');
  // `grid` is looked up at each use, so it now finds the grid of the second screen.
  await grid.getByRole('button', { name: 'Ativar desconto' }).first().click();
  await expect(grid.getByRole('button', { name: /^Ativado/ }).first()).toBeVisible();
  await expect.poll(() => sent(sandbox, 'ActivateSale')).toHaveLength(1);
  await expect(page.getByRole('tab', { name: 'TODOS' })).toHaveCount(0);
});

test('the favourites are sorted and searched', async ({ page, sandbox }) => {
  await visit(page, sandbox, member);
  await button(page, 'Favoritos').click();
  await expect(page.getByTestId('offerGrid').getByRole('button', { name: 'Desfavoritar' }).first()).toBeVisible();
  await filter(page, 'Mais recentes');
  // Among the favourites, 'Mais recentes' sorts by the date of marking as favourite.
  await expectQuery(sandbox, { favorited: true, sortBy: 'FAVORITED_DATE_DESC' });
  await search(page, 'xyzzy');
  await expect(page.getByText('Produto não encontrado')).toBeVisible();
});

test('favourites that do not fill the window all show, and a search that fails keeps its text', async ({
  page,
  sandbox,
}) => {
  // In a window this tall the list may leave room below it, so that no scrolling would ask for the
  // rest. All nine must arrive without it.
  await page.setViewportSize({ width: 900, height: 1700 });
  await visit(page, sandbox, member);
  await button(page, 'Favoritos').click();
  await expect(page.getByTestId('offerGrid').getByTestId('favoriteTag')).toHaveCount(9);
  // Planned after the favourites have loaded, so that the error hits the search.
  sandbox.plan({ operation: 'AppSales', outcome: 'error' });
  await search(page, 'a');
  await expect(button(page, 'Tentar novamente')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'Buscar' })).toHaveValue('a');
});

test("a banner's campaign has related offers, whose hearts work too", async ({ page, sandbox }) => {
  await visit(page, sandbox, member);
  // The second banner may be outside the window or moving. A dispatched event skips the checks for
  // that which a real click makes.
  await page.getByTestId('clubHomeScreenBannerTop').nth(1).dispatchEvent('click');
  await expect(page.getByText('3 resultados de ofertas')).toBeVisible();
  await button(page, 'Ver mais ofertas').scrollIntoViewIfNeeded();
  await expect(page.getByRole('heading', { name: 'Outras ofertas' })).toBeVisible();
  const heart = page.getByTestId('offerGrid').getByTestId('favoriteTag').last();
  // Comparing with the earlier label works whether or not the offer is a favourite at the start.
  const before = await heart.getAttribute('aria-label');
  await heart.click();
  await expect(heart).not.toHaveAccessibleName(before!);

  const field = page.getByPlaceholder('Buscar produto na campanha');
  // Typed key by key, because the results change meanwhile and the field must not lose the focus.
  await field.pressSequentially('xyzzy');
  await expect(page.getByText('Não achamos este produto na campanha')).toBeVisible();
  await expect(field).toBeFocused();
  await button(page, 'Ir para ofertas gerais').click();
  await expect(page).toHaveURL(/offers_activated/);
});

test("in a club without a shop, an offer's product is added to two lists and to a new one", async ({
  page,
  sandbox,
}) => {
  await visit(page, sandbox, { ...member, flag: flagIds.emporium, unit: 'u-306', store: null, at: '/offers' });
  await page
    .getByTestId('offerGrid')
    .getByRole('button', { name: /^(Pão|Queijo|Cerveja)/ })
    .first()
    .click();
  const open = () => button(page, 'Adicionar a uma lista de compras').click();

  await open();
  for (const name of ['Churrasco', 'Farmacinha']) await page.getByRole('checkbox', { name }).click();
  await button(page, 'Salvar').click();
  // The closed dialog shows that saving is done; reopening it earlier could find the old one.
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await open();
  // The dialog has been reopened, so these counts reflect what was saved.
  await expect(page.getByRole('checkbox', { name: 'Churrasco' })).toContainText('itens: 6');
  await expect(page.getByRole('checkbox', { name: 'Farmacinha' })).toContainText('itens: 1');
  await button(page, 'Criar uma nova lista').click();
  await page.getByTestId('shopping_list_name').fill('Domingo');
  await button(page, 'Salvar').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await open();
  // The new list already contains the product, without having been ticked.
  await expect(page.getByRole('checkbox', { name: 'Domingo' })).toContainText('itens: 1');
});

test("a flyer's pages are turned by arrows and by a swipe, and zoomed", async ({ page, sandbox }) => {
  await visit(page, sandbox, member);
  await button(page, 'Encarte Digital').click();
  await button(page, 'Ofertas da semana').click();
  // The label can change before the slide has ended, so this also waits until the picture's left
  // edge is within a pixel of the window's. The absolute value covers slides from both sides.
  const expectPage = async (number: number) => {
    const name = `Página ${number} de 4`;
    await expect(page.getByRole('status', { name })).toBeVisible();
    const picture = page.getByRole('img', { name });
    await expect.poll(async () => Math.abs((await picture.boundingBox())!.x)).toBeLessThan(1);
    return picture;
  };
  // The pages wrap round: back from page 1 leads to 4, and forward from 4 to 1.
  await button(page, 'Página anterior').click();
  await expectPage(4);
  await button(page, 'Próxima página').click();
  await expectPage(1);

  const cdp = await page.context().newCDPSession(page);
  const swipe = async () => {
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
      cdp.send('Input.dispatchTouchEvent', { type, touchPoints: x ? [{ x, y: 300 }] : [] });
    await touch('touchStart', 360);
    // Eleven moves to the left, from 330 to 30, which turn to the next page.
    for (let x = 330; x >= 30; x -= 30) await touch('touchMove', x);
    // The finger stops before it lifts: while Chromium is busy, a faster swipe can turn two pages.
    await page.waitForTimeout(100);
    await touch('touchEnd');
  };
  await swipe();
  const picture = await expectPage(2);

  await page.mouse.dblclick(195, 400);
  await expect.poll(async () => (await picture.boundingBox())!.width).toBeGreaterThan(970);
  const { x } = (await picture.boundingBox())!;
  // On a zoomed page the same gesture moves the picture instead of turning the page, so the status
  // below must still say 2.
  await swipe();
  await expect.poll(async () => (await picture.boundingBox())!.x).toBeLessThan(x - 100);
  await expect(page.getByRole('status', { name: 'Página 2 de 4' })).toBeVisible();
});

test('a flyer page that failed to load can be retried, and two fingers zoom it', async ({ page, sandbox }) => {
  await visit(page, sandbox, member);
  await button(page, 'Encarte Digital').click();
  // Blocked before the flyer opens and freed before the retry, so the first attempt fails and the
  // second can succeed.
  await page.route('**/flyers/**', (route) => route.abort());
  await button(page, 'Ofertas da semana').click();
  // More than one page of the flyer may have failed, and a click needs a single match.
  const retry = page.getByTestId('tryAgain').first();
  await expect(retry).toBeVisible();
  await page.unroute('**/flyers/**');
  await retry.click();
  const picture = page.getByRole('img', { name: 'Página 1 de 4' });
  await expect(picture).toBeInViewport({ ratio: 0.99 });

  const cdp = await page.context().newCDPSession(page);
  // Places two fingers evenly around x = 195: a distance of 60 gives 165 and 225. The index serves
  // as a constant id, by which the browser follows each finger from event to event.
  const fingers = (distance: number) =>
    [-distance, distance].map((offset, id) => ({ id, x: 195 + offset / 2, y: 400 }));
  await cdp.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: fingers(60) });
  // Spreads the fingers from 60 to 330 pixels apart, 5.5 times the distance at the start.
  for (let distance = 90; distance <= 330; distance += 30)
    await cdp.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: fingers(distance) });
  await cdp.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect.poll(async () => (await picture.boundingBox())!.width).toBeGreaterThan(600);
  // The pinch must not be taken for a swipe.
  await expect(page.getByRole('status', { name: 'Página 1 de 4' })).toBeVisible();
});

// The longer number is paired with the narrower screen, where the least width is left for its
// bars.
for (const [as, width, number] of [
  ['ana@example.com', 390, /^\d{11}$/],
  ['cantina@example.com', 320, /^44555666000181$/],
] as const) {
  test(`a scanner reads the loyalty card of ${as} from a screen ${width} px wide`, async ({ page, sandbox }) => {
    await page.setViewportSize({ width, height: 700 });
    await visit(page, sandbox, { ...member, as });
    await button(page, 'Carteira do cliente').click();
    const printedNumber = await page.getByText(/^[\d./]+-\d\d$/).innerText();
    // Hovering scrolls the barcode into view, which matters because the screenshot covers just the
    // window.
    await page.getByRole('img', { name: 'Código de barras do cartão' }).hover();

    // The path is relative to the working directory, so the tests have to run from the folder that
    // holds `node_modules`.
    const binary = readFileSync('node_modules/zxing-wasm/dist/reader/zxing_reader.wasm');
    // Handing over the binary spares the library from fetching it, and must happen before the
    // first read. The copy is needed because a Node buffer can be a slice of a larger
    // `ArrayBuffer`.
    prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(binary).buffer } });
    const codes = await readBarcodes(new Uint8Array(await page.screenshot()), { formats: ['Code128'] });
    // Exactly one code may be found. Its text is the printed number without punctuation:
    // 44.555.666/0001-81 becomes 44555666000181.
    expect(codes.map(({ text }) => text)).toEqual([printedNumber.replace(/\D/g, '')]);
    expect(codes[0]!.text).toMatch(number);

    // Starts listening before the click; otherwise the new tab could open unnoticed.
    const walletPage = page.context().waitForEvent('page');
    await button(page, 'Adicionar à sua carteira').click();
    await expect(await walletPage).toHaveURL(/\/images\//);
    // The whole list is compared, so a second request for the card would fail here.
    expect(sent(sandbox, 'LoyaltyCard')).toEqual([{ deviceOsType: 'ANDROID' }]);
  });
}
