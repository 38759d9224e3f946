/*
 * Turns a shopper's cart into an order. The createCartOrder mutation opens the cart, checks the
 * shopper, the cart and the card, then builds the order record, stores it and empties the cart. A
 * refusal throws before anything is stored, and its code tells which step to repeat. Amounts come
 * from totalsOf, so the order keeps the totals of the moment it was placed. The actions let tests
 * fill carts and read orders directly in the state.
 */
import { emptyCart, type Cart } from '../data/cart';
import { findShippingMethod } from '../data/checkout';
import type { OrderRecord } from '../data/orders';
import type { Person } from '../data/people';
import type { StoreRecord } from '../data/places';
import { findProduct } from '../data/products';
import type { Context, Domain } from '../domain';
import { ApiError } from '../errors';
import type { State } from '../state';
import type { MutationCreateCartOrderArgs, OrderStatus } from '../types.generated';
import { openCart, success } from './cart';
import { totalsOf } from './cartResponse';
import { lineOf, refreshLines, variantOf } from './cartLines';
import { onlinePaymentResponse, totalOf } from './orders';
import { brandOf, cardRefusal, cardsOf, isRefused, lastDigits } from './payment';
import { storeByEcommerceId } from './places';

/** Each code sends the shopper back to the step that must be repeated. */
const refusals = {
  ORDER_RETURN_TO_CART: 'Confira seu carrinho.',
  ORDER_RETURN_TO_SCHEDULE_DELIVERY: 'Escolha outro horário.',
  ORDER_RETURN_TO_PAYMENT: 'Escolha outra forma de pagamento.',
  ORDER_RETURN_TO_RESUME: 'Confira os dados do pedido.',
};
type Refusal = keyof typeof refusals;

/** Returns the parts of the payment card that may be stored. */
function payingCard({ card, tokenizedCard }: MutationCreateCartOrderArgs, context: Context) {
  // A card typed in for this order takes precedence over a saved one.
  if (card) return { cardBrand: brandOf(card.cardNumber), lastDigits: lastDigits(card.cardNumber) };
  // Without a tokenizedCard, the id compared is undefined and no card is expected to match. The
  // result is then undefined, which refusalOf treats as a missing payment.
  const saved = cardsOf(context).find(({ id }) => id === tokenizedCard?.id);
  return saved && { cardBrand: saved.brand, lastDigits: saved.lastDigits };
}

const isPaidByCard = ({ payment }: Cart) =>
  payment?.type === 'ONLINE' && ['CREDIT_CARD', 'DEBIT_CARD'].includes(payment.method);

/**
 * The first failing check decides the code, so the order of the lines sets which step the shopper
 * sees first. Undefined means that the order can go on.
 */
function refusalOf(cart: Cart, args: MutationCreateCartOrderArgs, context: Context): Refusal | undefined {
  // A remark that contains one of the codes forces that refusal, whatever the cart holds. If it
  // contains several, the first in refusals wins.
  const simulated = Object.keys(refusals).find((code) => cart.remarks?.includes(code));
  if (simulated) return simulated as Refusal;
  // Without a slot, or for a method that sets no minimum, the minimum is 0 and any amount of goods
  // passes.
  const minimum = findShippingMethod(cart.slot?.shippingMethodId)?.minOrderPrice ?? 0;
  const hasChanged = refreshLines(context.state, cart.lines).changes.length > 0;
  // Only the goods count towards the minimum, not shipping or fees. An empty cart is caught here,
  // before the missing slot is noticed.
  if (!cart.lines.length || hasChanged || totalsOf(context.state, cart).items < minimum) return 'ORDER_RETURN_TO_CART';
  if (!cart.slot) return 'ORDER_RETURN_TO_SCHEDULE_DELIVERY';
  if (!cart.payment || (isPaidByCard(cart) && !payingCard(args, context))) return 'ORDER_RETURN_TO_PAYMENT';
  return undefined;
}

/**
 * Returns null if no address has this id. Empty parts are left out, so an address without a
 * complement reads like "Rua A, 10, Centro, Campinas - SP".
 */
function addressText({ addresses }: Person, addressId: string | null) {
  const address = addresses.find(({ id }) => id === addressId);
  if (!address) return null;
  const { street, number, complement, neighborhood, city } = address;
  const place = [street, number, complement, neighborhood, city?.name].filter(Boolean).join(', ');
  return `${place} - ${city?.state?.federativeUnit}`;
}

/**
 * The ids are compared as numbers: after "9" and "12" comes "13", while as text "9" would be the
 * largest. At least one order must exist, since the maximum of an empty list is -Infinity.
 */
const nextId = ({ orders }: State) => String(Math.max(...orders.map(({ id }) => Number(id))) + 1);

const initialStatus = ({ payment }: Cart): OrderStatus => {
  if (payment?.type !== 'ONLINE') return 'AWAITING_SEPARATION';
  return payment.method === 'CREDIT_CARD' ? 'UNDER_ANALYSIS' : 'AWAITING_PAYMENT';
};

/**
 * Call this only after refusalOf has found nothing, because it reads the slot without checking
 * that there is one.
 */
function orderOf(cart: Cart, store: StoreRecord, args: MutationCreateCartOrderArgs, context: Context): OrderRecord {
  const { state, shopper } = context;
  const { slot, payment, deliveryType, remarks, receiverName } = cart;
  const totals = totalsOf(state, cart);
  const id = nextId(state);
  const isCredit = payment?.type === 'ONLINE' && payment.method === 'CREDIT_CARD';
  // An amount is reserved only for a credit card and only if the order asks for it; otherwise it
  // is 0.
  const reservation = isCredit && args.paymentReservation ? totals.reservation : 0;
  return {
    id,
    personId: cart.personId,
    storeId: cart.storeId,
    status: initialStatus(cart),
    active: true,
    createdDate: new Date().toISOString(),
    cancellation: null,
    review: null,
    deliveryType: deliveryType!,
    shippingType: findShippingMethod(slot!.shippingMethodId)?.name ?? null,
    address: addressText(shopper(), cart.addressId),
    date: slot!.date,
    from: slot!.from,
    to: slot!.to,
    rescheduled: false,
    receiverName,
    remarks,
    receiptDocumentNo: args.receiptDocumentNo ?? null,
    alternativeLabel: args.alternativeLabel ? (store.alternativeLabel ?? null) : null,
    lines: cart.lines.map(({ discount, price, ...line }) => {
      const product = findProduct(state, line.productId)!;
      const variant = variantOf(product, line.variantId)?.name ?? null;
      // Name and variant are copied as text, so a later change to the product leaves the order as
      // it was. The price is stored net: 1000 with a discount of 150 becomes 850.
      return { ...line, name: product.name, variant, price: price - discount };
    }),
    fee: totals.fee,
    shippingCost: totals.shipping,
    scheduleCost: totals.slotPrice,
    reservation,
    coupon: totals.coupon && {
      name: totals.coupon.code,
      value: totals.discount,
      shippingFree: totals.coupon.freeShipping,
    },
    online:
      payment?.type === 'ONLINE'
        ? { payment: payment.method, ...(isPaidByCard(cart) && payingCard(args, context)) }
        : null,
    offline: payment?.type === 'UPON_DELIVERY' ? { payment: payment.name, change: payment.changeFor } : null,
  };
}

export const checkout: Domain = {
  mutations: {
    createCartOrder: (args: MutationCreateCartOrderArgs, context) => {
      const cart = openCart(context, args.storeId);
      const store = storeByEcommerceId(context, args.storeId)!;
      if (store.blockSuspiciousUsers && context.shopper().isSuspicious)
        throw new ApiError('Fale com a loja para liberar suas compras.');
      const refusal = refusalOf(cart, args, context);
      if (refusal) throw new ApiError(refusals[refusal], { code: refusal });
      // Card data sent along with another payment method is ignored here.
      if (args.card && isPaidByCard(cart) && isRefused(args.card))
        throw new ApiError(cardRefusal, { code: 'CARD_REFUSED' });

      // The order must be built before the cart is reset below, since it reads the cart's lines,
      // slot and payment.
      const order = orderOf(cart, store, args, context);
      // Added at the front, which keeps the newest order first.
      context.state.orders.unshift(order);
      const { deliveryType, addressId } = cart;
      // Resets the cart object in place, so the state keeps holding the same object. The delivery
      // type and address survive for the next purchase.
      Object.assign(cart, emptyCart(cart.personId, cart.storeId), { deliveryType, addressId });
      return { ...success, orderId: order.id, ...onlinePaymentResponse(order) };
    },
  },
  actions: {
    /** {username, items, storeId?}: the shopper's cart holds these quantities, by product id, and nothing else. */
    fillCart: (
      state,
      { username, items, storeId = '9101' }: { username: string; items: Record<string, number>; storeId?: string },
    ) => {
      // The username is matched against the email, and an unknown one throws.
      const { id } = state.people.find(({ email }) => email === username)!;
      const lines = Object.entries(items).map(([productId, quantity]) =>
        lineOf(findProduct(state, productId)!, quantity),
      );
      // Removes this shopper's carts in all stores, not just in the given one, before adding the
      // new cart.
      state.carts = [...state.carts.filter(({ personId }) => personId !== id), { ...emptyCart(id, storeId), lines }];
    },
    /** From now on, a cart without products is returned as null. */
    dropEmptyCarts: (state) => void (state.dropsEmptyCarts = true),
    /** Returns all orders, the newest first, with their totals in cents. */
    readOrders: (state) => state.orders.map((order) => ({ ...order, total: totalOf(order) })),
  },
};
