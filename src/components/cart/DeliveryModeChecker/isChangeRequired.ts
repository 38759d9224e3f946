import type { CartDeliveryType } from '@/api/enums.generated';

type DeliveryOption = { deliveryType: CartDeliveryType; deliversAddress?: boolean | null };

/** Returns true if the store doesn't offer the chosen type, or doesn't deliver to the address. */
export function isChangeRequired(
  options: readonly DeliveryOption[] | null | undefined,
  chosen?: CartDeliveryType | null,
) {
  const option = options?.find(({ deliveryType }) => deliveryType === chosen);
  return !option || (chosen === 'DELIVERY' && option.deliversAddress === false);
}
