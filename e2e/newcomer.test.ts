/*
 * Takes a new shopper from the first start to a paid order and back into the cart, as one long
 * story in named steps. The steps share the page and the sandbox and can't run alone: each starts
 * on the screen where the one before ended. Short helpers for pressing, choosing and typing go
 * through the user object, and amounts are checked along the way so that they add up to the final
 * total.
 */
import { button, field } from './controls';
import { testByPointerAndKeyboard } from './user';
import { expect, test } from './test';

// The clipboard permissions let the app copy the Pix code and the test read it back.
test.use({ permissions: ['clipboard-read', 'clipboard-write'], contextOptions: { reducedMotion: 'reduce' } });

const rice = '5001';

testByPointerAndKeyboard(
  'a newcomer signs up, pays a first order by Pix and orders it again',
  async ({ page, sandbox, user }) => {
    const press = (name: string | RegExp) => user.press(button(page, name));
    // Takes the first match, as the same delivery time may be offered more than once.
    const choose = (name: string | RegExp) => user.press(page.getByRole('radio', { name }).first());
    const type = (name: string, text: string) => user.type(field(page, name), text);
    const expectVisible = (text: string | RegExp) =>
      expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    // Found anew at every press, so one locator serves before and after the sign-up.
    const plus = page.getByTestId('productList').getByTestId(`productCard${rice}`).getByLabel('Aumentar quantidade');

    // Needs a screen with the home's search field, so it can run only at the start and after the
    // sign-up has ended on /home.
    async function searchRice() {
      await user.press(page.getByTestId('homeSearch'));
      await type('Buscar', 'arroz');
      await page.keyboard.press('Enter');
    }

    await test.step('the first start leads from an address to a store', async () => {
      await page.goto('/');
      await press('Pular todo o tutorial');
      await press('Comprar online');
      await choose('Entrega');
      await press('Cadastrar endereço');
      await type('CEP', '13570120');
      // The street is filled in from the postal code. Waiting for it keeps the address from being
      // saved without a street.
      await expect(field(page, 'Rua ou avenida')).toHaveValue('Rua dos Jequitibás');
      await type('Número', '77');
      await press('Salvar o endereço');
      await press(/^Mercado Vila Centro/);
      await press('Salvar');
      await user.press(page.getByTestId('popUpClose'));
      await expect(page.getByTestId('locationIndicator')).toContainText('Rua dos Jequitibás, 77');
    });

    await test.step('the first press on "+" asks for a login, and the shopper signs up', async () => {
      await searchRice();
      await user.press(plus);
      await expectVisible('Login necessário');
      await press('Confirmar');
      // No account has this number, so the next form is the registration and not the password.
      await type('Usuário', '52998224725');
      await press('Avançar para a senha');
      await type('Nome completo', 'Nina Valente');
      await type('Data de nascimento', '04111990');
      await choose('Feminino');
      await type('E-mail', 'nina@example.com');
      await type('Celular(Whatsapp)', '19988887777');
      await user.press(page.getByTestId('registerNextButton'));
      await type('CEP', '13570120');
      await expect(field(page, 'Rua ou avenida')).toHaveValue('Rua dos Jequitibás');
      await type('Número', '77');
      await user.press(page.getByTestId('registerNextButton'));
      await user.type(page.getByTestId('passwordInput'), 'uma-senha');
      await user.type(page.getByTestId('passwordConfirmationInput'), 'uma-senha');
      // Ticking a box opens its terms, which must be read on before they can be accepted. The
      // dialog has to be gone before the second box can be pressed.
      for (const index of [0, 1]) {
        await user.press(page.getByRole('checkbox').nth(index));
        await user.press(page.getByTestId('termsReadOn'));
        await user.press(page.getByTestId('termsReadAndAgree'));
        await expect(page.getByRole('dialog')).toHaveCount(0);
      }
      await press('Finalizar');
      await expect(page).toHaveURL('/home');
    });

    await test.step('the cart is filled up to the minimum order', async () => {
      await searchRice();
      await user.press(plus);
      // The guest's press on "+" was not carried over the sign-up: after two presses in all, the
      // cart holds 1 item.
      await user.press(button(page, /^Seu carrinho.* 1 item$/));
      // Three units cost 83,70, so one costs 27,90; with 22,10 missing, the minimum order is
      // 50,00. One unit therefore keeps "Avançar" disabled, and three are enough.
      await expectVisible(/^Faltam somente R\$\s22,10/);
      await expect(button(page, 'Avançar')).toBeDisabled();
      await press('Voltar');
      await user.press(plus);
      await user.press(plus);
      await user.press(button(page, /^Seu carrinho.* 3 itens$/));
    });

    await test.step('the order gets a coupon and a delivery time, and is paid by Pix', async () => {
      await press(/^Cupom de desconto/);
      await user.type(page.getByTestId('couponInput'), 'DEZ');
      await press('Aplicar cupom');
      // A tenth of the 83,70 in the cart.
      await expectVisible('Valor do Desconto: R$ 8,37');
      await press('Avançar');
      await expect(page).toHaveURL('/checkout');
      await choose(/08:00 ~ 12:00, R\$ 4,90/);
      await press('Avançar');
      await press('Pix');
      await press('Finalizar compra');
      await press('Copiar código');
      await expect(button(page, 'Código Pix copiado')).toBeVisible();
      // The code writes the total with a decimal point, while the screens use a comma.
      expect(await page.evaluate(() => navigator.clipboard.readText())).toContain('89.80');
      // Paid before the button is pressed, so that the app's check finds the payment.
      sandbox.do({ action: 'payOrder' });
      await press('Paguei com Pix');
    });

    await test.step('the order is paid, and goes into the cart again', async () => {
      await expect(page.getByTestId('orderStatus')).toHaveText('AGUARDANDO SEPARAÇÃO');
      await expectVisible(/Rua dos Jequitibás, 77/);
      // 83,70 + 1,67 of service + 7,90 of shipping + 4,90 for the time slot − 8,37
      await expectVisible('R$ 89,80');
      await user.press(page.getByTestId('rebuy_buton'));
      await press('Sim');
      await expect(page).toHaveURL('/cart');
      // The new cart takes over the order's quantity of 3. The filter skips copies of the field
      // that aren't visible.
      await expect(
        page.getByTestId('cartItem').getByTestId('Quantidade no carrinho').filter({ visible: true }),
      ).toHaveText('3');
      // Going back leads from the cart to the order and then home, without passing through the
      // checkout or the payment again.
      await press('Voltar');
      await expect(page).toHaveURL('/order_details');
      await press('Voltar');
      await expect(page).toHaveURL('/home');
    });
  },
);
