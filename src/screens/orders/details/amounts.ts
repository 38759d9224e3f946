import { sum } from '@/utils/money';
import type { Order } from '../order';

/** What the products cost: as they were picked, or until then as they were ordered. */
export const productsSubtotal = (order: Order) =>
  order.valueOfItemsAfterSeparation ?? order.valueOfItemsBeforeSeparation ?? 0;

export const fees = (order: Order) => sum(order.shippingCost ?? 0, order.scheduleCost ?? 0);
