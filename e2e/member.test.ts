import type { Page } from '@playwright/test';
import { unreviewedOrderId } from '../sandbox/data/orders';
import { button, field } from './addressForm';
import { testBothWays, type Hands } from './hands';
import { expect } from './test';
import { visit } from './visit';

/** Her name, e-mail address, document, phone number and address. */
const hers = /\bAna\b|111\.?222\.?333-?96|95550-?1001|Jequitibás, 48|1001-home/i;

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });
const offers = (page: Page) => page.getByTestId('offerGrid');
const stored = (page: Page) => page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));

/** The ways from the club's home and back to it. */
function aisle(page: Page, hands: Hands) {
  const press = (name: string | RegExp) => hands.press(button(page, name).first());
  return {
    press,
    async openOffers() {
      const title = page.getByRole('heading', { name: 'Ative as Ofertas' });
      await hands.press(title.locator('xpath=following::button[@aria-label="Ver mais"][1]'));
      await expect(offers(page).getByRole('button', { name: 'Ativar desconto' }).first()).toBeVisible();
    },
    async goHome() {
      await hands.press(page.getByTestId('backButton').filter({ visible: true }).last());
      await expect(page).toHaveURL('/club_home');
    },
  };
}

testBothWays('a member uses the club, and the next shopper finds nothing of hers', async ({ page, sandbox, hands }) => {
  const { press, openOffers, goHome } = aisle(page, hands);
  const activated = offers(page).getByRole('button', { name: /^Ativado/ });
  const device = { deliveryType: 'PICK_UP', searchTerms: ['queijo'] };
  await visit(page, sandbox, { side: 'in_place', as: 'ana@example.com', local: device });

  await openOffers();
  const before = await activated.count();
  await hands.press(offers(page).getByRole('button', { name: 'Ativar desconto' }).first());
  await expect(activated).toHaveCount(before + 1);
  await goHome();

  await press('Cupom de Desconto');
  await press('Inserir');
  await hands.type(page.getByRole('textbox'), 'CHURRASCO12');
  await page.keyboard.press('Enter');
  await press('Ver condições');
  await press('Ativar cupom');
  await press('Continuar, quero substituir');
  await expect(page.getByText('Cupom ativado!')).toBeVisible();
  await press('Fechar');
  await expect(page.getByTestId('couponCard').first()).toContainText('CHURRASCO COM OS AMIGOS');
  await goHome();

  await press('Cashback');
  await press('Ativar cashback');
  await expect(page.getByRole('textbox')).toHaveValue(/[1-9]/);
  const cashback = (await page.getByRole('textbox').inputValue()).replace(/^\D+/, '');
  // While the focus is in the field of the amount, the button has the second of these names.
  await press(/^(Continuar|Atualizar valor)$/);
  await expect(button(page, 'Desativar cashback')).toBeVisible();
  await goHome();
  await expect(shown(page, cashback)).toHaveCount(1);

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
  await expect.poll(() => stored(page)).toMatch(hers);

  await hands.press(page.getByRole('tab', { name: 'Mais' }));
  await press('Sair');
  await press('Confirmar');
  await expect(page.getByTestId('redirectButtonLoginOrRegister').first()).toBeVisible();

  // Also in what is covered or folded away.
  const expectNothingOfHers = async () => {
    await expect(page.locator('#root')).not.toContainText(hers);
    await expect(page.locator('#root')).not.toContainText(new RegExp(`${cashback}|CHURRASCO COM OS AMIGOS`));
    await expect.poll(() => stored(page)).not.toMatch(hers);
  };
  await expectNothingOfHers();
  expect(await page.evaluate(() => Object.keys(sessionStorage))).toEqual(['visited']);
  const kept = await page.evaluate(() => ({ ...localStorage }));
  expect(JSON.stringify(kept)).not.toContain(unreviewedOrderId);
  expect(kept).toMatchObject({ selectedUnitId: '"u-301"', selectedStoreId: '"101"' });
  expect(JSON.parse(kept.localState)).toMatchObject(device);

  await hands.press(page.getByTestId('redirectButtonLoginOrRegister').first());
  await expect(field(page, 'Usuário')).toHaveValue('');
  await hands.type(field(page, 'Usuário'), 'heitor@example.com');
  await press('Avançar para a senha');
  await hands.type(field(page, 'Senha'), 'sandbox123');
  await press('Entrar na conta');
  await expect(shown(page, /^0 pontos$/)).toBeVisible();
  await expectNothingOfHers();

  await openOffers();
  await expect(activated).toHaveCount(0);
  await goHome();
  for (const [door, his] of [
    ['Cupom de Desconto', button(page, 'Inserir')],
    ['Cashback', button(page, 'Ofertas que dão cashback')],
    ['Pontos', shown(page, /^0 pontos$/).first()],
    ['Carteira do cliente', page.getByRole('img', { name: 'Código de barras do cartão' })],
  ] as const) {
    await press(door);
    await expect(his).toBeVisible();
    await expect(page.getByText(/(CUPOM|VOUCHER) ATIVO/)).toHaveCount(0);
    await expectNothingOfHers();
    await goHome();
  }
});
