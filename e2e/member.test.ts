/*
 * Follows two shoppers on one device: Ana uses offers, a coupon, cashback, points and her card,
 * then logs out, and Heitor logs in after her. Presses and typing go mostly through the user
 * object handed to the test. One check searches the page and the browser's storage for Ana's data
 * after her logout, after Heitor's login and on the club screens he opens. Values seen during
 * Ana's part, such as her cashback amount, are kept to be searched for later, so her part must run
 * first.
 */
import type { Page } from '@playwright/test';
import { unreviewedOrderId } from '../sandbox/data/orders';
import { button, field } from './controls';
import { testByPointerAndKeyboard, type User } from './user';
import { expect } from './test';
import { visit } from './visit';

/** Ana's name, e-mail address, tax number, phone number and address. */
const anasData = /\bAna\b|111\.?222\.?333-?96|95550-?1001|Jequitibás, 48|1001-home/i;

const visibleText = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const offers = (page: Page) => page.getByTestId('offerGrid');
/**
 * Both storages become one string, so a single pattern covers keys and values alike.
 */
const storedData = (page: Page) => page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));

/** Returns functions that open screens from the club's home and return to it. */
function clubNavigation(page: Page, user: User) {
  const press = (name: string | RegExp) => user.press(button(page, name).first());
  return {
    press,
    async openOffers() {
      const title = page.getByRole('heading', { name: 'Ative as Ofertas' });
      // Several sections can have a "Ver mais" button, so the XPath takes the first one that
      // follows this heading in document order.
      await user.press(title.locator('xpath=following::button[@aria-label="Ver mais"][1]'));
      await expect(offers(page).getByRole('button', { name: 'Ativar desconto' }).first()).toBeVisible();
    },
    async goHome() {
      await user.press(page.getByTestId('backButton').filter({ visible: true }).last());
      await expect(page).toHaveURL('/club_home');
    },
  };
}

testByPointerAndKeyboard(
  'a shopper uses the club, and the next one finds none of their data',
  async ({ page, sandbox, user }) => {
    const { press, openOffers, goHome } = clubNavigation(page, user);
    // The locator is evaluated at each use, so it counts Ana's offers now and Heitor's near the
    // end.
    const activated = offers(page).getByRole('button', { name: /^Ativado/ });
    const deviceState = { deliveryType: 'PICK_UP', searchTerms: ['queijo'] };
    await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com', local: deviceState });

    await openOffers();
    // count() doesn't wait, but openOffers has already waited for an offer to show. Comparing with
    // this number frees the test from knowing how many were active at the start.
    const before = await activated.count();
    await user.press(offers(page).getByRole('button', { name: 'Ativar desconto' }).first());
    await expect(activated).toHaveCount(before + 1);
    await goHome();

    await press('Cupom de Desconto');
    await press('Inserir');
    await user.type(page.getByRole('textbox'), 'CHURRASCO12');
    await page.keyboard.press('Enter');
    await press('Ver condições');
    await press('Ativar cupom');
    // Ana already has an active coupon, so the app asks before replacing it.
    await press('Continuar, quero substituir');
    await expect(page.getByText('Cupom ativado!')).toBeVisible();
    await press('Fechar');
    await expect(page.getByTestId('couponCard').first()).toContainText('CHURRASCO COM OS AMIGOS');
    await goHome();

    await press('Cashback');
    await press('Ativar cashback');
    // Waits for a digit other than zero, or the value could be read before the amount arrives.
    await expect(page.getByRole('textbox')).toHaveValue(/[1-9]/);
    // Drops everything before the first digit, so 'R$ 12,34' would become '12,34' and the currency
    // sign's spacing can't spoil later matches.
    const cashback = (await page.getByRole('textbox').inputValue()).replace(/^\D+/, '');
    // While the amount's field has the focus, the button has the second of these names.
    await press(/^(Continuar|Atualizar valor)$/);
    await expect(button(page, 'Desativar cashback')).toBeVisible();
    await goHome();
    await expect(visibleText(page, cashback)).toHaveCount(1);

    await press('Pontos');
    await press('Entendi');
    await press('TROCAR');
    await press('Confirmar');
    await press('OK');
    await expect(page.getByText('VOUCHER ATIVO')).toBeVisible();
    await goHome();

    await press('Carteira do cliente');
    await expect(page.getByText('111.222.333-96')).toBeVisible();
    await goHome();
    // The pattern must match while Ana is logged in. Without this, the checks for its absence
    // could pass just because the pattern is wrong or nothing is ever stored.
    await expect.poll(() => storedData(page)).toMatch(anasData);

    await user.press(page.getByRole('tab', { name: 'Mais' }));
    await press('Sair');
    await press('Confirmar');
    await expect(page.getByTestId('redirectButtonLoginOrRegister').first()).toBeVisible();

    // Covered and collapsed content is checked too.
    const expectNoneOfAnasData = async () => {
      await expect(page.locator('#root')).not.toContainText(anasData);
      await expect(page.locator('#root')).not.toContainText(new RegExp(`${cashback}|CHURRASCO COM OS AMIGOS`));
      await expect.poll(() => storedData(page)).not.toMatch(anasData);
    };
    await expectNoneOfAnasData();
    expect(await page.evaluate(() => Object.keys(sessionStorage))).toEqual(['visited']);
    // The spread makes a plain object of the storage, which can be returned from the page.
    const kept = await page.evaluate(() => ({ ...localStorage }));
    // The random device id may contain these digits.
    expect(JSON.stringify(kept)).not.toMatch(new RegExp(`\\b${unreviewedOrderId}\\b`));
    // The stored values are themselves JSON, hence the inner quotes. Unit, store and the device's
    // own settings outlive the logout, unlike Ana's data.
    expect(kept).toMatchObject({ selectedUnitId: '"u-301"', selectedStoreId: '"101"' });
    expect(JSON.parse(kept.localState)).toMatchObject(deviceState);

    await user.press(page.getByTestId('redirectButtonLoginOrRegister').first());
    await expect(field(page, 'Usuário')).toHaveValue('');
    await user.type(field(page, 'Usuário'), 'heitor@example.com');
    await press('Avançar para a senha');
    await user.type(field(page, 'Senha'), 'sandbox123');
    await press('Entrar na conta');
    // The anchors keep a balance such as "10 pontos" from matching.
    await expect(visibleText(page, /^0 pontos$/)).toBeVisible();
    await expectNoneOfAnasData();

    await openOffers();
    await expect(activated).toHaveCount(0);
    await goHome();
    // Each entry is paired with something its screen shows once loaded. Waiting for that first
    // keeps the checks for absent data from passing on an empty screen.
    for (const [entry, content] of [
      ['Cupom de Desconto', button(page, 'Inserir')],
      ['Cashback', button(page, 'Ofertas que dão cashback')],
      ['Pontos', visibleText(page, /^0 pontos$/).first()],
      ['Carteira do cliente', page.getByRole('img', { name: 'Código de barras do cartão' })],
    ] as const) {
      await press(entry);
      await expect(content).toBeVisible();
      await expect(page.getByText(/(CUPOM|VOUCHER) ATIVO/)).toHaveCount(0);
      await expectNoneOfAnasData();
      await goHome();
    }
  },
);
