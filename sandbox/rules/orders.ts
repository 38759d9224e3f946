/*
 * Keeps the rules for orders that have been placed: showing them, requesting a cancellation,
 * reviewing, paying and ordering the same items again. Queries and mutations reach orders through
 * `ordersOf`, which leaves just those of the current shopper, while the actions and the payment
 * page search all of `state.orders`. Records are changed in place, so the next query shows the
 * result. Amounts stay in cents on the records and become reais in `orderResponse`. Several
 * lookups take the first match as the newest, so `state.orders` has to stay sorted from new to
 * old.
 */
import { finalStatuses, type OrderRecord } from '../data/orders';
import { findProduct } from '../data/products';
import type { Context, Data, Domain } from '../domain';
import { ApiError } from '../errors';
import { paged } from '../paging';
import { picture } from '../pictures';
import type { State } from '../state';
import type {
  MutationAddOrderItemsToCartArgs,
  MutationCancelOrderArgs,
  MutationOrderReviewArgs,
  Order,
  OrderStatus,
  QueryLastOrderWithoutReviewArgs,
  QueryOrderArgs,
  QueryOrdersArgs,
} from '../types.generated';
import { findOrCreateCart, success } from './cart';
import { countOf, mergeLines, refreshLines } from './cartLines';
import { masked, pixCode } from './payment';
import { storeByEcommerceId } from './places';
import { sumOf } from './prices';
import { productResponse, reais } from './products';

/**
 * From these statuses on, the items have been picked. That rules out a cancellation and gives
 * `valueOfItemsAfterSeparation` a value.
 */
const pickedStatuses: OrderStatus[] = ['PACKED', 'OUT_FOR_DELIVERY', 'DELIVERED', 'REFUNDED'];

/**
 * Three things must hold: no earlier request, not picked yet and no final status. As a request is
 * itself recorded in `cancellation`, an order can be asked to stop only once.
 */
const isCancelable = ({ status, cancellation }: OrderRecord) =>
  !cancellation && !pickedStatuses.includes(status) && !finalStatuses.includes(status);

/**
 * The total in cents. Lines of 5000, a fee of 200, shipping of 990, no schedule cost, a
 * reservation of 500 and a coupon of 1000 make 5690. `onlinePaymentResponse` uses the same sum, so
 * the Pix code and the displayed total agree.
 */
export const totalOf = ({ lines, fee, shippingCost, scheduleCost, reservation, coupon }: OrderRecord) =>
  sumOf(lines) + fee + shippingCost + scheduleCost + reservation - (coupon?.value ?? 0);

const isAwaitingPayment = ({ status }: OrderRecord) => status === 'AWAITING_PAYMENT';

/** Returns the online payment of an order: Pix has a code, a debit card a page of its bank, PicPay its app. */
export function onlinePaymentResponse(order: OrderRecord) {
  if (!order.online) return null;
  const { payment, cardBrand, lastDigits } = order.online;
  // The code is built anew from the current total on each call and isn't stored on the order.
  const code = payment === 'PIX' ? pixCode(totalOf(order)) : null;
  // The debit card path has to match the `/payments/` route below, which reads the order's id from
  // the last segment. A method without an entry gets a null `redirectUrl`, as does any order that
  // no longer awaits payment.
  const paymentUrls: Partial<Record<typeof payment, string>> = {
    DEBIT_CARD: `/payments/${order.id}`,
    PICPAY: `picpay://payments/${order.id}`,
  };
  return {
    payment,
    cardBrand,
    cardNumber: lastDigits && masked(lastDigits),
    copyAndPasteLink: code,
    qrcode: code && picture(['mobile-phone-with-arrow'], { text: 'Pix' }),
    redirectUrl: isAwaitingPayment(order) ? (paymentUrls[payment] ?? null) : null,
  };
}

/**
 * The record is spread first and the computed fields come after it, so `fee`, `shippingCost` and
 * others in cents are overwritten with reais. An amount added to the record needs its own
 * conversion here, or it stays in cents.
 */
function orderResponse(context: Context, order: OrderRecord): Data<Order> {
  const { state } = context;
  const { cancellation, review, coupon, offline, lines } = order;
  const items = reais(sumOf(lines));
  return {
    ...order,
    orderStatus: order.status,
    orderCancelable: isCancelable(order),
    requestCancelReason: cancellation?.reason,
    requestCancelDate: cancellation?.date,
    reviewed: Boolean(review),
    reviewGrade: review?.grade,
    reviewComment: review?.comment,
    store: storeByEcommerceId(context, order.storeId),
    pendingPayment: isAwaitingPayment(order),
    scheduledDate: `${order.date}T00:00:00.000Z`,
    initialScheduledTime: `${order.from}:00`,
    finalScheduledTime: `${order.to}:00`,
    orderItems: lines.map(({ productId, price, remarks, ...line }) => {
      // A product may no longer be found. The line then has a null `product` but keeps the price
      // and variant stored with the order.
      const product = findProduct(state, productId);
      return {
        ...line,
        id: `${order.id}-${productId}`,
        price: reais(price),
        variantDescription: line.variant,
        orderItemRemarks: remarks,
        product: product ? productResponse(product) : null,
      };
    }),
    quantityItems: countOf(state, lines),
    valueOfItemsBeforeSeparation: items,
    valueOfItemsAfterSeparation: pickedStatuses.includes(order.status) ? items : null,
    fee: reais(order.fee),
    shippingCost: reais(order.shippingCost),
    scheduleCost: reais(order.scheduleCost),
    valuePaymentReservation: reais(order.reservation),
    orderTotalValue: reais(totalOf(order)),
    remarksTotalValue: 0,
    hasAlternativeLabel: Boolean(order.alternativeLabel),
    couponDiscount: coupon && { ...coupon, value: reais(coupon.value) },
    onlinePayment: onlinePaymentResponse(order),
    offlinePayment: offline && { ...offline, change: offline.change && reais(offline.change) },
  };
}

/**
 * Filtering makes a new array but keeps the sequence and the records themselves, so a mutation
 * that changes an order found here changes the state.
 */
const ordersOf = ({ state, shopper }: Context) => {
  const { id } = shopper();
  return state.orders.filter(({ personId }) => personId === id);
};

/**
 * For mutations, which can't go on without an order. Another shopper's order gives the same error
 * as an unknown id, whereas the `order` query answers null for both.
 */
function findOrder(context: Context, id: string) {
  const order = ordersOf(context).find((each) => each.id === id);
  if (!order) throw new ApiError('Não encontramos este pedido.');
  return order;
}

/**
 * A final status ends `active`, but no status turns it on again. The returned object is what the
 * actions answer with.
 */
function setStatus(order: OrderRecord, status: OrderStatus) {
  order.status = status;
  if (finalStatuses.includes(status)) order.active = false;
  return { orderId: order.id, status };
}

/** Marks an order as paid: the given one, or else the newest unpaid one. */
function pay({ orders }: State, orderId?: string) {
  // An order given by id must also be awaiting payment, so paying the same one twice throws.
  const order = orders.find((each) => isAwaitingPayment(each) && (!orderId || each.id === orderId));
  if (!order) throw new Error('No such order is awaiting payment');
  return setStatus(order, 'AWAITING_SEPARATION');
}

export const orders: Domain = {
  queries: {
    order: ({ id }: QueryOrderArgs, context) => {
      const order = ordersOf(context).find((each) => each.id === id);
      return order ? orderResponse(context, order) : null;
    },
    orders: ({ page, pageSize }: QueryOrdersArgs, context) => {
      // Requested pages count from 1 and returned ones from 0. With 25 records and a page size of
      // 10, page 1 comes back as `page` 0 of `pages` 3.
      const { items, records } = paged(ordersOf(context), { page, pageSize });
      return {
        page: page - 1,
        pages: Math.ceil(records / pageSize),
        results: items.map((order) => orderResponse(context, order)),
      };
    },
    lastOrderWithoutReview: ({ storeId }: QueryLastOrderWithoutReviewArgs, context) => {
      // Only delivered orders qualify, which is also what `orderReview` demands, so the order
      // offered here can be reviewed.
      const order = ordersOf(context).find(
        (each) => each.storeId === storeId && each.status === 'DELIVERED' && !each.review,
      );
      return { order: order ? orderResponse(context, order) : null };
    },
    // A shopper without orders has no first one, hence the optional chaining and the null.
    lastPurchasedStore: (_, context) => storeByEcommerceId(context, ordersOf(context)[0]?.storeId) ?? null,
  },
  mutations: {
    /** Only requests the cancellation: the store decides. */
    cancelOrder: ({ orderId, description }: MutationCancelOrderArgs, context) => {
      const order = findOrder(context, orderId);
      if (!isCancelable(order)) throw new ApiError('Este pedido não pode mais ser cancelado.');
      // The status isn't touched. Recording the request is enough to make `isCancelable` false,
      // and a missing description becomes an empty text.
      order.cancellation = { reason: description ?? '', date: new Date().toISOString() };
      return success;
    },
    orderReview: ({ orderId, grade, comment }: MutationOrderReviewArgs, context) => {
      const order = findOrder(context, orderId);
      if (order.status !== 'DELIVERED') throw new ApiError('Este pedido ainda não foi entregue.');
      // Checking against a list instead of a range also turns down fractions such as 4.5.
      if (![1, 2, 3, 4, 5].includes(grade)) throw new ApiError('Dê uma nota de 1 a 5.');
      // A second review replaces the first.
      order.review = { grade, comment: comment ?? '' };
      return success;
    },
    addOrderItemsToCart: ({ id }: MutationAddOrderItemsToCartArgs, context) => {
      const order = findOrder(context, id);
      const cart = findOrCreateCart(context, order.storeId);
      // The name and variant stay behind with the order. The price goes along, so that a
      // difference from today's can be reported as a change.
      const lines = order.lines.map(({ name: _name, variant: _variant, ...line }) => ({ ...line, discount: 0 }));
      // Lines already in the cart take part in the merge and the refresh, so `changes` may concern
      // them too.
      const result = refreshLines(context.state, mergeLines(cart.lines, lines));
      cart.lines = result.lines;
      return { changedReBuyItems: result.changes };
    },
  },
  actions: {
    /** {orderId?}: marks an order as paid; without an id, the newest unpaid one. */
    payOrder: (state, { orderId }: { orderId?: string }) => pay(state, orderId),
    /** {orderId, status, active?}: sets an order's status, such as "CANCELED", and whether it's still under way. */
    moveOrder: (
      { orders },
      { orderId, status, active }: { orderId: string; status: OrderStatus; active?: boolean },
    ) => {
      const order = orders.find(({ id }) => id === orderId);
      if (!order) throw new Error(`No order "${orderId}"`);
      // With `??`, an explicit false counts and a missing value leaves the flag alone. This
      // precedes `setStatus`, so a final status wins even over `active: true`.
      order.active = active ?? order.active;
      return setStatus(order, status);
    },
  },
  routes: {
    /** The page on which a shopper's bank authorises a debit card payment. Opening it is enough. */
    '/payments/': ({ pathname }, state) => {
      const id = pathname.split('/').at(-1)!;
      // Worked out before `pay`, which changes the status that the page text depends on. Opening
      // the page again thus shows "Nada a pagar" instead of failing in `pay`.
      const isWaiting = state.orders.some((order) => order.id === id && isAwaitingPayment(order));
      if (isWaiting) pay(state, id);
      const page = `<!doctype html><html lang="pt-BR"><meta name="viewport" content="width=device-width"><title>Pagamento</title>
        <body style="font: 1.25rem system-ui; padding: 2rem"><h1>${isWaiting ? 'Pagamento autorizado' : 'Nada a pagar'}</h1>
        <p>Você já pode voltar ao aplicativo.</p>`;
      return new Response(page, { headers: { 'content-type': 'text/html; charset=utf-8' } });
    },
  },
};
