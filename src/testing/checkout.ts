import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, renderScreen, sandbox, type Visitor } from './app';

interface Purchase extends Visitor {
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
  sandbox.do({ action: 'fillCart', username: as, items, storeId: `9${store}` });
  await renderScreen('cart', { as, store, local: { deliveryType: 'PICK_UP' }, ...visitor });
  await screen.findByText('Modo de entrega');
}

export const waitForRoute = (route: string) => waitFor(() => expect(currentRoute()?.name).toBe(route));

export const choose = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('radio', { name, disabled: false }))[0]!);

/** Presses a button once it's neither disabled nor busy. */
export const pressReady = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false, busy: false }));
