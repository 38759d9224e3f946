/*
 * Checks the icon and label of `locationLine` for pickup, for delivery and for both prompts.
 */
import { locationLine, type ShopperLocation } from './locationLine';

const favoriteStore = { name: 'Centro', address: { city: { name: 'Santa Aurora' } } };
const addressData = { street: 'Rua das Flores', number: '12' };
const delivery = { favoriteDeliveryType: 'DELIVERY' };

// Without a delivery type, the first row counts as pickup despite its address. In the second, a
// store without a city leaves the place empty, although it has a name. In the fourth, the target
// type `DELIVERY` wins over the favorite `PICK_UP`.
test.each([
  [{ favoriteStore, addressData }, 'store', 'Retirar em Centro - Santa Aurora'],
  [{ favoriteStore: { name: 'Centro' } }, 'store', 'Retirar em '],
  [{ favoriteStore: { ...favoriteStore, name: null } }, 'store', 'Retirar em Santa Aurora'],
  [
    { favoriteDeliveryType: 'PICK_UP', targetDeliveryTypeVariables: { deliveryType: 'DELIVERY' }, addressData },
    'location-dot',
    'Entregar em Rua das Flores, 12',
  ],
  [{ ...delivery, isLoggedIn: true }, 'location-dot', expect.stringMatching(/^Selecion/)],
  [delivery, 'user', 'Faça login para selecionar o endereço'],
])('for %j, the location line has the icon %s', (shopper, icon, label) =>
  expect(locationLine(shopper as ShopperLocation)).toEqual({ icon, label }),
);
