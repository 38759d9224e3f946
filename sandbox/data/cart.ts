import { addMonths, format } from 'date-fns';

import type { CartDeliveryType, CartOnlinePaymentMethod } from '../types.generated';
import type { Coupon } from './checkout';
import { ids } from './people';

export type CartLine = {
  productId: string;
  variantId: string | null;
  quantity: number;
  /** Cents for one unit, as the shopper last saw it. */
  price: number;
  /** Cents taken off each unit: what a combo saves. */
  discount: number;
  acceptSimilar: boolean;
  remarks: string | null;
};

/** Each shopper has one cart, which moves with them from store to store. */
export type Cart = {
  personId: string;
  /** The store's `ecommerceId`. */
  storeId: string;
  lines: CartLine[];
  coupon: Coupon | null;
  deliveryType: CartDeliveryType | null;
  addressId: string | null;
  /** The shipping method is null for pickup. */
  slot: { shippingMethodId: string | null; date: string; from: string; to: string; price: number | null } | null;
  receiverName: string | null;
  payment:
    | { type: 'ONLINE'; method: CartOnlinePaymentMethod }
    | { type: 'UPON_DELIVERY'; name: string; changeFor: number | null }
    | null;
  remarks: string | null;
  updatedAt: string;
};

export const emptyCart = (personId: string, storeId: string): Cart => ({
  personId,
  storeId,
  lines: [],
  coupon: null,
  deliveryType: null,
  addressId: null,
  slot: null,
  receiverName: null,
  payment: null,
  remarks: null,
  updatedAt: new Date().toISOString(),
});

export type SavedCard = { id: string; personId: string; brand: string; lastDigits: string; expirationDate: string };

const inMonths = (months: number) => format(addMonths(new Date(), months), 'MM/yyyy');

export const cartState = () => ({
  carts: [] as Cart[],
  /** Whether a cart is deleted along with its last product. */
  dropsEmptyCarts: false,
  savedCards: [
    { id: 'card-1', personId: ids.ana, brand: 'Visa', lastDigits: '4321', expirationDate: inMonths(26) },
    { id: 'card-2', personId: ids.ana, brand: 'Mastercard', lastDigits: '8765', expirationDate: inMonths(-3) },
  ] as SavedCard[],
  /** The delivery types of every store. */
  deliveryTypes: [
    { deliveryType: 'DELIVERY' as CartDeliveryType, minPrice: 5000, deliversAddress: true },
    { deliveryType: 'PICK_UP' as CartDeliveryType, minPrice: 0, deliversAddress: true },
  ],
});
