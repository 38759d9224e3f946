import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen, sandbox, shownRoute, type Visitor } from './app';

interface Purchase extends Visitor {
  /** Quantities by product id: two bags of rice, R$ 55,80, unless others are named. */
  items?: Record<string, number>;
}

/** The cart screen with its lines, for pick-up unless `local` says otherwise. */
export async function openCart({ items = { 5001: 2 }, as = 'ana@example.com', store = '101', ...more }: Purchase = {}) {
  sandbox.do({ action: 'fillCart', username: as, items, storeId: `9${store}` });
  await renderScreen('cart', { as, store, local: { deliveryType: 'PICK_UP' }, ...more });
  await screen.findByText('Modo de entrega');
}

export const arriveAt = (route: string) => waitFor(() => expect(shownRoute()?.name).toBe(route));

export const choose = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('radio', { name, disabled: false }))[0]!);

/** Presses a button once it's neither disabled nor at work. */
export const pressReady = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false, busy: false }));
