/*
 * Takes a test through the checkout, from a filled cart to the payment screen and the card form.
 * Each step waits for its control or route, so the helpers must run in the order of the screens:
 * reachPayment first, then typeCard.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, press, renderScreen, sandbox, type Visitor } from './app';
import { type } from './interactions';

export interface Purchase extends Visitor {
  /** Quantities by product id; by default two bags of rice, R$ 55,80. */
  items?: Record<string, number>;
}

/** Opens the cart screen with these products, for pickup unless `local` says otherwise. */
export async function renderCart({
  items = { 5001: 2 },
  as = 'ana@example.com',
  store = '101',
  ...visitor
}: Purchase = {}) {
  // Fills the cart before the app starts, so that it is there when the screen opens. Store 101
  // becomes 9101 here.
  sandbox.do({ action: 'fillCart', username: as, items, storeId: `9${store}` });
  // The visitor's fields come last: a local of its own replaces this whole object, including
  // PICK_UP.
  await renderScreen('cart', { as, store, local: { deliveryType: 'PICK_UP' }, ...visitor });
  await screen.findByText('Modo de entrega');
}

export const waitForRoute = (route: string) => waitFor(() => expect(currentRoute()?.name).toBe(route));

/**
 * Several radios may share a name; the first enabled one is pressed.
 */
export const choose = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('radio', { name, disabled: false }))[0]!);

/** Presses a button once it's neither disabled nor busy. */
export const pressReady = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false, busy: false }));

export async function reachPayment(purchase?: Purchase) {
  await renderCart(purchase);
  await pressReady('Avançar');
  await choose(/08:00 ~ 12:00/);
  await pressReady('Avançar');
  await waitForRoute('checkout_payment_method');
}

export async function typeCard() {
  await press('Cartão de Crédito');
  await type('Número do cartão', '5555555555554444');
  await type('Nome impresso no cartão', 'Ana Moura');
  await type('Validade do cartão', '1240');
  await type('Código de segurança do cartão', '987');
  await type('CPF do titular', '11122233396');
  await type('Data de nascimento do titular', '17041988');
}
