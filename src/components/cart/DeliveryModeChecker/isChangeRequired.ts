import type { CartDeliveryType } from '@/api/enums.generated';

type Offer = { deliveryType: CartDeliveryType; deliversAddress?: boolean | null };

/** True if the store doesn't offer the chosen type, or doesn't deliver to the address. */
export function isChangeRequired(offers: readonly Offer[] | null | undefined, chosen?: CartDeliveryType | null) {
  const offer = offers?.find(({ deliveryType }) => deliveryType === chosen);
  return !offer || (chosen === 'DELIVERY' && offer.deliversAddress === false);
}
