import { sum } from '@/utils/money';
import type { Order } from '../order';

/** The price of the products as picked in the store or, until then, as ordered. */
export const productsSubtotal = (order: Order) =>
  order.valueOfItemsAfterSeparation ?? order.valueOfItemsBeforeSeparation ?? 0;

export const fees = (order: Order) => sum(order.shippingCost ?? 0, order.scheduleCost ?? 0);
