/** @jest-environment node */
import { ADD_ORDER_ITEMS_TO_CART_MUTATION } from '@/api/cart/AddOrderItemsToCart';
import { CART_QUERY } from '@/api/cart/Cart';
import { CANCEL_ORDER_MUTATION } from '@/api/orders/CancelOrder';
import { ORDER_DETAILS_QUERY } from '@/api/orders/OrderDetails';
import { ORDERS_QUERY } from '@/api/orders/Orders';
import { PENDING_ORDER_REVIEW_QUERY } from '@/api/orders/PendingOrderReview';
import { REVIEW_ORDER_MUTATION } from '@/api/orders/ReviewOrder';
import { LAST_PURCHASED_STORE_QUERY } from '@/api/stores/LastPurchasedStore';
import { logIn } from '../client';
import { createSandbox } from '../sandbox';

/**
 * One sandbox serves all the tests here, so whatever a test changes stays until the next `reset`.
 */
const sandbox = createSandbox();
let send: Awaited<ReturnType<typeof logIn>>['send'];

// Logging in follows the reset, and `send` is replaced each time, so that a test's session belongs
// to the state it works on.
beforeEach(async () => {
  sandbox.reset();
  ({ send } = await logIn(sandbox, 'ana@example.com'));
});

const fetchPage = async (page: number) => (await send(ORDERS_QUERY, { page, pageSize: 10 })).data.orders;
const details = async (orderId: string) => (await send(ORDER_DETAILS_QUERY, { orderId })).data.order;

it('lists 25 orders on three pages, in every status, the two active ones first', async () => {
  const pages = [await fetchPage(1), await fetchPage(2), await fetchPage(3)];
  const orders = pages.flatMap(({ results }) => results);
  // The inner `pages` is the page count in each response: 25 orders at 10 a page make 3, whichever
  // page is asked for.
  expect(pages.map(({ pages }) => pages)).toEqual([3, 3, 3]);
  expect(orders).toHaveLength(25);
  expect(new Set(orders.map(({ orderStatus }) => orderStatus)).size).toBe(10);
  // The first inactive order has index 2, so the two before it are active.
  expect(orders.map(({ active }) => active).indexOf(false)).toBe(2);
  // `sort` works in place, so it gets a copy. Sorting `dates` itself would compare the array with
  // itself and pass in any order.
  const dates = orders.map(({ createdDate }) => Date.parse(createdDate));
  expect(dates).toEqual([...dates].sort((a, b) => b - a));
});

it('has totals that add up', async () => {
  const { results } = await fetchPage(2);
  for (const { id } of [...(await fetchPage(1)).results, ...results]) {
    const order = await details(id);
    // Responses hold amounts in reais with decimals. Rounding to whole cents keeps floating point
    // errors out of the comparison: 1.1 * 3 gives 3.3000000000000003, which becomes 330. A null
    // amount counts as 0.
    const cents = (value: number | null) => Math.round((value ?? 0) * 100);
    const items = order.orderItems.reduce((sum: number, line: any) => sum + cents(line.price * line.quantity), 0);
    expect(cents(order.valueOfItemsBeforeSeparation)).toBe(items);
    const extra = ['fee', 'shippingCost', 'scheduleCost', 'valuePaymentReservation'].map((key) => cents(order[key]));
    // The same sum as `totalOf`, rebuilt from the response fields: the items and four extras are
    // added and the coupon is taken off.
    const total = extra.reduce((sum, value) => sum + value, items) - cents(order.couponDiscount?.value);
    expect(cents(order.orderTotalValue)).toBe(total);
  }
});

it('adds the items of an order to the cart again, and reports what has changed since', async () => {
  const reorder = async (id: string) =>
    (await send(ADD_ORDER_ITEMS_TO_CART_MUTATION, { id })).data.addOrderItemsToCart.changedReBuyItems;
  expect(await reorder('5824')).toEqual([]);
  expect((await send(CART_QUERY, { storeId: '9101' })).data.cart).toMatchObject({
    quantityOfItems: 17,
    changedCartItems: [],
  });
  // Reordering merges into the lines already in the cart, so the second order needs a new start
  // for its changes to be its own.
  sandbox.reset();
  ({ send } = await logIn(sandbox, 'ana@example.com'));
  const changes = await reorder('5819');
  // A change either carries a list of `updates` or stands for itself. Flattening both kinds gives
  // one list of type names, whose order is checked too.
  expect(changes.flatMap((change: any) => change.updates ?? change).map((each: any) => each.__typename)).toEqual([
    'QuantityCartItemUpdate',
    'RemovedCartItemChange',
    'PriceCartItemUpdate',
  ]);
});

it('accepts a cancellation request while the order can still be stopped', async () => {
  const cancel = (orderId: string) => send(CANCEL_ORDER_MUTATION, { orderId, description: 'Mudei de ideia' });
  expect((await cancel('5825')).data.cancelOrder.message).toBe('success');
  // The request alone ends `orderCancelable`, because a recorded cancellation rules out a second
  // one. The status stays as it was until the store decides.
  expect(await details('5825')).toMatchObject({ orderCancelable: false, requestCancelReason: 'Mudei de ideia' });
  expect((await cancel('5824')).errors).toHaveLength(1);
  // Plays the store's part. No `active` is passed: it turns false because `CANCELED` is a final
  // status.
  sandbox.do({ action: 'moveOrder', orderId: '5825', status: 'CANCELED' });
  expect(await details('5825')).toMatchObject({ active: false, pendingPayment: false, orderStatus: 'CANCELED' });
});

it('asks for a review until there is one', async () => {
  const pending = async (storeId: string) =>
    (await send(PENDING_ORDER_REVIEW_QUERY, { storeId })).data.lastOrderWithoutReview.order;
  expect(await pending('9101')).toEqual({ id: '5819' });
  const { id } = await pending('9102');
  await send(REVIEW_ORDER_MUTATION, { orderId: id, grade: 4, comment: 'Bom' });
  // The saved review takes the order out of the search, and no other delivered order of this store
  // is left without one.
  expect(await pending('9102')).toBeNull();
  expect(await details(id)).toMatchObject({ reviewed: true, reviewGrade: 4, reviewComment: 'Bom' });
});

it('hides the orders of other shoppers', async () => {
  const lastStore = async () => (await send(LAST_PURCHASED_STORE_QUERY)).data.lastPurchasedStore;
  // Orders refer to a store by another id than its own, such as 9101, so the expected id here is
  // the one found through `storeByEcommerceId`.
  expect(await lastStore()).toMatchObject({ id: '101' });
  ({ send } = await logIn(sandbox, 'heitor@example.com'));
  expect(await lastStore()).toBeNull();
  expect(await details('5825')).toBeNull();
  // The page number in a response counts from 0, so page 1 comes back as 0 even when there are no
  // orders.
  expect(await fetchPage(1)).toEqual({ page: 0, pages: 0, results: [] });
});
