/*
 * Plays one whole purchase against the sandbox: login, three products, coupon, delivery, payment
 * method, order and payment. Each step needs the state left by those before it, and the ids it
 * sends come from earlier answers, so the steps can't be reordered freely. The cart is read again
 * after the changes that affect its sums, and the finished order must repeat the same amounts.
 */
import {
  ADD_OR_UPDATE_CART_ITEM_MUTATION,
  ALL_PAYMENT_METHODS_QUERY,
  APPLY_CART_COUPON_MUTATION,
  CART_QUERY,
  CREATE_CART_ORDER_MUTATION,
  DELIVERY_SCHEDULE_QUERY,
  LOGIN_MUTATION,
  ME_QUERY,
  ORDER_DETAILS_QUERY,
  PRODUCTS_LIST_QUERY,
  SAVE_CART_DELIVERY_SCHEDULE_MUTATION,
  SAVE_CART_DELIVERY_TYPE_MUTATION,
  SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION,
} from '@/api';
import { writeTokens } from '@/client/tokens';
import { sandbox, startApp, withSandbox } from '@/testing/sandbox';

withSandbox();

test('every sum of a purchase is right to the cent, from the login to the paid order', async () => {
  const client = startApp();
  const storeId = '9101';
  // Called several times with the same variables while the cart changes, so the expectations hold
  // only if each call gives the current cart and not an earlier cached one.
  const cart = async () => (await client.query({ query: CART_QUERY, variables: { storeId } })).data!.cart;

  // With `no-cache`, Apollo doesn't write the answer, which contains the tokens, to its cache.
  const login = await client.mutate({
    mutation: LOGIN_MUTATION,
    variables: { username: 'ana@example.com', password: 'sandbox123' },
    fetchPolicy: 'no-cache',
  });
  const { accessToken, refreshToken } = login.data!.login!;
  // Comes before the query for the user, which depends on the login.
  writeTokens({ token: accessToken, refreshToken: refreshToken!.token });
  const me = (await client.query({ query: ME_QUERY })).data!.me!;

  const add = async (search: string, quantity: number) => {
    const found = await client.query({
      query: PRODUCTS_LIST_QUERY,
      variables: { storeId, search, page: 1, pageSize: 10 },
    });
    // Takes the first hit, so each search text must find the intended product first.
    const productId = found.data!.ecommerceProducts!.products[0]!.id;
    const { data } = await client.mutate({
      mutation: ADD_OR_UPDATE_CART_ITEM_MUTATION,
      variables: { data: { storeId, productId, quantity } },
    });
    return data!.addOrUpdateCartItem!.cartItem!.price;
  };
  // The club price of 8.00 is for five of the seven. The others cost 10.00: on average 8.5714…, rounded up.
  expect(await add('Queijo fresco Curral Azul', 7)).toBe(8.58);
  expect(await add('Leite integral Curral Azul', 6)).toBe(4.99);
  expect(await add('Banana-prata', 0.45)).toBe(6.99);
  // 7 × 8.58 + 6 × 4.99 + 0.45 × 6.99 = 93.1455, rounded to 93.15. The rounded unit price is what
  // gets multiplied. The fee of 1.86 is 2% of that, and both add up to 95.01. The quantity is 7 +
  // 6 + 1, as the weighed bananas count as one.
  expect(await cart()).toMatchObject({
    quantityOfItems: 14,
    cartTotalValue: 93.15,
    ecommerceFeeValue: 1.86,
    subTotal: 95.01,
  });

  await client.mutate({ mutation: APPLY_CART_COUPON_MUTATION, variables: { storeId, coupon: 'DEZ' } });
  // 10% of 93.15 is 9.315, rounded up to 9.32. The fee isn't discounted: 95.01 - 9.32 = 85.69.
  expect(await cart()).toMatchObject({ couponPercentage: 10, couponDiscountValue: 9.32, subTotal: 85.69 });

  const addressId = me.addresses!.find((address) => address?.main)!.id;
  await client.mutate({
    mutation: SAVE_CART_DELIVERY_TYPE_MUTATION,
    variables: { storeId, addressId, deliveryType: 'DELIVERY' },
  });
  const schedule = await client.query({ query: DELIVERY_SCHEDULE_QUERY, variables: { storeId, addressId } });
  const delivery = schedule.data!.cartDeliverySchedule!.deliveries[0]!;
  // The second time range of the second date. The sandbox must offer at least two of each, or this
  // line throws.
  const slot = delivery.scheduleDates[1]!.scheduleTimeRanges![1]!;
  expect([delivery.deliveryPrice, slot.price]).toEqual([7.9, 3.5]);
  await client.mutate({
    mutation: SAVE_CART_DELIVERY_SCHEDULE_MUTATION,
    variables: { storeId, addressId, deliveryScheduleItemId: delivery.id, timeRangeId: slot.id, receiverName: 'Ana' },
  });

  const paymentMethods = await client.query({ query: ALL_PAYMENT_METHODS_QUERY, variables: { storeId } });
  const pix = paymentMethods.data!.cartOnlinePaymentMethods!.paymentMethods.find(({ name }) => name === 'pix')!;
  await client.mutate({
    mutation: SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION,
    variables: { storeId, paymentMethodId: pix.id },
  });
  // 85.69 + 7.90 for shipping + 3.50 for the time slot = 97.09.
  expect(await cart()).toMatchObject({
    onlinePaymentMethod: 'PIX',
    deliveryAddress: { id: addressId },
    shippingCost: 7.9,
    deliveryFee: 3.5,
    checkOutTotalValueWithShipping: 97.09,
  });

  const { data } = await client.mutate({
    mutation: CREATE_CART_ORDER_MUTATION,
    variables: { storeId, sessionId: '' },
  });
  const { message, orderId, copyAndPasteLink } = data!.createCartOrder!;
  // The payment code must carry the same total as the cart had.
  expect([message, copyAndPasteLink]).toEqual(['success', expect.stringContaining('97.09')]);
  // Creating the order empties the cart, so the total had to be checked before.
  expect(await cart()).toMatchObject({ cartItems: [], quantityOfItems: 0, subTotal: 0 });

  const order = async () =>
    (await client.query({ query: ORDER_DETAILS_QUERY, variables: { orderId: orderId! } })).data!.order!;
  const unpaidOrder = await order();
  expect(unpaidOrder).toMatchObject({
    pendingPayment: true,
    onlinePayment: { payment: 'PIX', copyAndPasteLink },
    valueOfItemsBeforeSeparation: 93.15,
    fee: 1.86,
    couponDiscount: { name: 'DEZ', value: 9.32 },
    shippingCost: 7.9,
    scheduleCost: 3.5,
    orderTotalValue: 97.09,
  });
  // The items keep the order in which they were added, and the averaged 8.58 is carried over as it
  // was.
  expect(unpaidOrder.orderItems.map(({ price, quantity }) => [price, quantity])).toEqual([
    [8.58, 7],
    [4.99, 6],
    [6.99, 0.45],
  ]);
  // The payment happens in the sandbox and not through the client, so the next query has to notice
  // it by itself.
  sandbox.do({ action: 'payOrder', orderId });
  expect(await order()).toMatchObject({ pendingPayment: false, orderStatus: 'AWAITING_SEPARATION' });
});
