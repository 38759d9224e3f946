/*
 * Turns a stored cart into the API's form. totalsOf does the sums in cents, and the responses
 * convert them to reais only at the end. The coupon mutation uses the same totals, so its check
 * and the displayed cart agree.
 */
import type { Cart, CartLine } from '../data/cart';
import { findShippingMethod, serviceCharges } from '../data/checkout';
import type { Person } from '../data/people';
import { findProduct } from '../data/products';
import type { Context, Data } from '../domain';
import type { State } from '../state';
import type { Cart as ApiCart, CartItem } from '../types.generated';
import { countOf, variantOf } from './cartLines';
import { freightOf, percent, sumOf } from './prices';
import { productResponse, reais } from './products';

/** Calculates a cart's sums in cents. `coupon` is null while the goods are worth less than its minimum. */
export function totalsOf(state: State, cart: Cart) {
  const store = state.stores.find(({ ecommerceId }) => ecommerceId === cart.storeId);
  // Stores without an entry charge no service fee.
  const feePercentage = serviceCharges[cart.storeId] ?? 0;
  const items = sumOf(cart.lines);
  const fee = percent(items, feePercentage);
  // The coupon stays on the cart when it doesn't apply. With a minimum of 5000, it has no effect
  // at 4999 and works again at 5000.
  const coupon = cart.coupon && items >= cart.coupon.minimum ? cart.coupon : null;
  // Fixed value and percentage add up: 500 plus 10% of 10000 takes off 1500. The goods' value is
  // the upper limit, so the discount never reduces the fee.
  const discount = coupon ? Math.min(items, coupon.value + percent(items, coupon.percentage)) : 0;
  const method = findShippingMethod(cart.slot?.shippingMethodId);
  const freight = method ? freightOf(method, items) : 0;
  // Only a slot without a price falls back to the freight; a price of 0 stays free.
  const slotPrice = cart.slot ? (cart.slot.price ?? freight) : 0;
  const shipping = coupon?.freeShipping ? 0 : freight;
  const subTotal = items + fee - discount;
  return {
    items,
    feePercentage,
    fee,
    coupon,
    discount,
    shipping,
    slotPrice,
    subTotal,
    total: subTotal + slotPrice + shipping,
    reservation: percent(items, store?.paymentReservation ?? 0),
  };
}

/**
 * Built from person and product, so the ID survives when a refresh replaces the line object. It's
 * unique only while a cart has one line per product.
 */
export const itemIdOf = ({ personId }: Cart, { productId }: CartLine) => `${personId}-${productId}`;

/**
 * The converted fields must follow the spread, or the line's amounts in cents would replace them.
 * The product has to exist.
 */
export function lineResponse(state: State, cart: Cart, line: CartLine): Data<CartItem> {
  const product = findProduct(state, line.productId)!;
  return {
    ...line,
    id: itemIdOf(cart, line),
    price: reais(line.price),
    discount: reais(line.discount),
    variant: variantOf(product, line.variantId),
    product: productResponse(product),
  };
}

/**
 * Takes `__typename` out only to keep it from the response, where the address has another shape.
 */
const addressResponse = ({ type, city, __typename, ...address }: Person['addresses'][number]) => ({
  ...address,
  addressType: type,
  cityId: city?.id,
});

export function cartResponse({ state, shopper }: Context, cart: Cart): Data<ApiCart> {
  const { slot, payment, deliveryType } = cart;
  const totals = totalsOf(state, cart);
  // This is false for pick-up and undefined for an unknown address; both become null below.
  const address = deliveryType === 'DELIVERY' && shopper().addresses.find(({ id }) => id === cart.addressId);
  // The coupon's code and minimum come from the cart, so the app can show a coupon that doesn't
  // apply yet; its percentage, discount and free shipping come from the totals, which leave it out
  // until then. The slot's price appears as either delivery or pick-up fee, depending on the
  // delivery type.
  return {
    consumerId: cart.personId,
    storeId: cart.storeId,
    updatedAt: cart.updatedAt,
    deliveryType,
    deliveryAddress: address ? addressResponse(address) : null,
    shippingType: findShippingMethod(slot?.shippingMethodId)?.name ?? null,
    paymentType: payment?.type ?? null,
    onlinePaymentMethod: payment?.type === 'ONLINE' ? payment.method : null,
    uponDeliveryPaymentMethod: payment?.type === 'UPON_DELIVERY' ? payment.name : null,
    changeFor: payment?.type === 'UPON_DELIVERY' && payment.changeFor ? reais(payment.changeFor) : null,
    scheduledDate: slot && `${slot.date}T00:00:00.000Z`,
    initialScheduledTime: slot && `${slot.from}:00`,
    finalScheduledTime: slot && `${slot.to}:00`,
    receiverName: cart.receiverName,
    remarks: cart.remarks,
    cartTotalValue: reais(totals.items),
    valueOfNonExistentProducts: 0,
    shippingCost: reais(totals.shipping),
    deliveryFee: deliveryType === 'DELIVERY' ? reais(totals.slotPrice) : 0,
    pickUpFee: deliveryType === 'PICK_UP' ? reais(totals.slotPrice) : 0,
    coupon: cart.coupon?.code ?? '',
    couponPercentage: totals.coupon?.percentage ?? 0,
    couponDiscountValue: reais(totals.discount),
    freeShippingCoupon: totals.coupon?.freeShipping ?? false,
    minimumCouponValue: reais(cart.coupon?.minimum ?? 0),
    ecommerceFee: totals.feePercentage,
    ecommerceFeeValue: reais(totals.fee),
    subTotal: reais(totals.subTotal),
    checkOutTotalValue: reais(totals.total - totals.shipping),
    checkOutTotalValueWithShipping: reais(totals.total),
    valuePaymentReservation: reais(totals.reservation),
    quantityOfItems: countOf(state, cart.lines),
    cartItems: cart.lines.map((line) => lineResponse(state, cart, line)),
    changedCartItems: [],
  };
}
