/** @jest-environment node */
import { ADD_OR_UPDATE_CART_ITEM_MUTATION } from '@/api/cart/AddOrUpdateCartItem';
import { CART_QUERY } from '@/api/cart/Cart';
import { REMOVE_CART_INVALID_ITEMS_MUTATION } from '@/api/cart/RemoveCartInvalidItems';
import { ALL_PAYMENT_METHODS_QUERY } from '@/api/checkout/AllPaymentMethods';
import { PICKUP_SCHEDULE_QUERY } from '@/api/checkout/CartPickUpSchedule';
import { CREATE_CART_ORDER_MUTATION } from '@/api/checkout/CreateCartOrder';
import { DELIVERY_SCHEDULE_QUERY } from '@/api/checkout/DeliverySchedule';
import { DELIVERY_SIMULATION_QUERY } from '@/api/checkout/DeliverySimulation';
import { REMOVE_CONSUMER_CARD_MUTATION } from '@/api/checkout/RemoveConsumerCard';
import { SAVE_CART_DELIVERY_SCHEDULE_MUTATION } from '@/api/checkout/SaveCartDeliverySchedule';
import { SAVE_CART_DELIVERY_TYPE_MUTATION } from '@/api/checkout/SaveCartDeliveryType';
import { SAVE_CART_OFFLINE_PAYMENT_METHOD_MUTATION } from '@/api/checkout/SaveCartOfflinePaymentMethod';
import { SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION } from '@/api/checkout/SaveCartOnlinePaymentMethod';
import { SAVE_CART_PICKUP_SCHEDULE_MUTATION } from '@/api/checkout/SaveCartPickUpSchedule';
import { SAVE_CART_REGION_MUTATION } from '@/api/checkout/SaveCartRegion';
import { SAVE_CART_REMARKS_MUTATION } from '@/api/checkout/SaveCartRemarks';
import { VALIDATE_CARD_MUTATION } from '@/api/checkout/ValidateCard';
import { PRODUCTS_LIST_QUERY } from '@/api/catalogue/ProductsList';
import { ORDER_DETAILS_QUERY } from '@/api/orders/OrderDetails';
import { logIn } from '../client';
import { refusedCard } from '../data/checkout';
import { productIds } from '../data/products';
import { createSandbox } from '../sandbox';

/**
 * All tests share this one sandbox, so whatever a test changes stays in place until the reset in
 * beforeEach.
 */
const sandbox = createSandbox();
const [storeId, addressId] = ['9101', '1001-home'];
/**
 * Assigned anew before each test. The helpers below read it at call time, so a test that logs in
 * as someone else redirects them too.
 */
let send: Awaited<ReturnType<typeof logIn>>['send'];

beforeEach(async () => {
  sandbox.reset();
  ({ send } = await logIn(sandbox, 'ana@example.com'));
});

const cart = async () => (await send(CART_QUERY, { storeId })).data.cart;
/**
 * The quantity is what the tests expect to find in the cart afterwards. The store can be replaced
 * for tests that need another store's rules.
 */
const add = (productId: string, quantity: number, at = storeId) =>
  send(ADD_OR_UPDATE_CART_ITEM_MUTATION, { data: { storeId: at, productId, quantity } });
const saveType = (deliveryType: string, at = storeId) =>
  send(SAVE_CART_DELIVERY_TYPE_MUTATION, { storeId: at, deliveryType, addressId });
const schedule = async () => (await send(DELIVERY_SCHEDULE_QUERY, { storeId, addressId })).data.cartDeliverySchedule;
/**
 * Resolves to the message of the response rather than throwing, so refusals and successes are
 * compared in the same way.
 */
const saveSlot = async (method: any, slot: any) =>
  (
    await send(SAVE_CART_DELIVERY_SCHEDULE_MUTATION, {
      storeId,
      addressId,
      deliveryScheduleItemId: method.id,
      timeRangeId: slot.id,
      receiverName: 'Ana',
    })
  ).data.saveCartDeliverySchedule.message;
const payOnline = (paymentMethodId: string) =>
  send(SAVE_CART_ONLINE_PAYMENT_METHOD_MUTATION, { storeId, paymentMethodId });
/**
 * The overrides are spread last, so they can add a card or replace a default.
 */
const order = (overrides = {}) => send(CREATE_CART_ORDER_MUTATION, { storeId, sessionId: '', ...overrides });

/**
 * The last four digits, 1111, and the expiry 03/2099 come back in the assertions on the saved
 * card. The year lies far ahead, so the outcome does not depend on the day of the run.
 */
const card = {
  cardNumber: '5555 4444 3333 1111',
  holderName: 'ANA B MOURA',
  holderBirthDate: '1988-04-17',
  holderDocument: '111.222.333-96',
  securityCode: '737',
  expiryMonth: 3,
  expiryYear: 2099,
};

describe('delivery', () => {
  // The second save must also clear the address that the first one set, which is why the cart is
  // read after both.
  it('shows a saved delivery type at once, with an address for deliveries only', async () => {
    await saveType('DELIVERY');
    expect(await cart()).toMatchObject({
      deliveryType: 'DELIVERY',
      deliveryAddress: { id: addressId, cityId: '3501' },
    });
    await saveType('PICK_UP');
    expect(await cart()).toMatchObject({ deliveryType: 'PICK_UP', deliveryAddress: null });
    // These two stores each lack one delivery type: 9107 refuses deliveries and 9105 has no
    // counter for pick-up.
    expect((await saveType('DELIVERY', '9107')).errors?.[0]?.message).toContain('não está fazendo entregas');
    expect((await saveType('PICK_UP', '9105')).errors?.[0]?.message).toContain('não tem balcão');
  });

  // Three plain products at 28.46 make 85.38, which is enough for the first two regions but not
  // for the third.
  it('asks for a region if the store needs one, and refuses those whose minimum the cart does not reach', async () => {
    await add(productIds.plain, 3, '9102');
    const { availableRegions } = (await saveType('DELIVERY', '9102')).data.saveCartDeliveryType;
    expect(availableRegions.map(({ isValid }: any) => isValid)).toEqual([true, true, false]);
    const choose = (regionId: string) => send(SAVE_CART_REGION_MUTATION, { storeId: '9102', regionId, addressId });
    expect((await choose(availableRegions[1].id)).data.saveRegionCart.message).toBe('success');
    // An invalid region is still listed by the previous answer, so the server has to refuse it
    // again when it is chosen.
    expect((await choose(availableRegions[2].id)).errors).toHaveLength(1);
    // The default store needs no region, which shows as an empty list rather than an error.
    expect((await saveType('DELIVERY')).data.saveCartDeliveryType.availableRegions).toEqual([]);
  });

  // Prices are in cents and freights in reais. The rows sit on both sides of the two limits: 49.99
  // pays 12.90, 50.00 and 99.99 pay 7.90, and 100.00 ships free.
  it.each([
    [4999, 12.9],
    [5000, 7.9],
    [9999, 7.9],
    [10000, 0],
  ])('charges shipping for goods worth %i cents', async (price, freight) => {
    // Changing the price lets a single unit hit the exact amount of goods that the row needs.
    sandbox.do({ action: 'changeProduct', id: productIds.plain, patch: { price } });
    await add(productIds.plain, 1);
    // The minimum of 50 is reported even for the cart of 49.99: the schedule still lists the
    // method.
    expect((await schedule()).deliveries[0]).toMatchObject({ deliveryPrice: freight, minOrderPrice: 50 });
    const { deliverySimulation } = (await send(DELIVERY_SIMULATION_QUERY, { storeId, addressId })).data;
    // Both ends of a band are inclusive, and the price is divided by 100 because the bands are in
    // reais. The simulation must agree with the freight of the schedule.
    const band = deliverySimulation.deliveries[0].deliveryValues.find(
      ({ from, to }: any) => from <= price / 100 && price / 100 <= to,
    );
    expect(band.price).toBe(freight);
  });

  // Two plain products cost 56.92, which passes the minimum of 50 for the standard method but not
  // the one for express.
  it('books open slots only; one without a price costs the shipping price a second time', async () => {
    await add(productIds.plain, 2);
    const { deliveries } = await schedule();
    const [method, express] = deliveries;
    // Each position has a role: the second date has a closed slot, the third has no slots at all,
    // and the fourth has one without a price.
    const [, tomorrow, empty, later] = method.scheduleDates;
    const closed = tomorrow.scheduleTimeRanges.find(({ disabled }: any) => disabled);
    expect(empty.scheduleTimeRanges).toEqual([]);
    expect(await saveSlot(method, closed)).toBe('Este horário não está mais disponível.');
    expect(await saveSlot(express, express.scheduleDates[1].scheduleTimeRanges[0])).toContain('valor mínimo');
    // Compares with null strictly, so a slot priced at 0 would not be picked.
    const unpriced = later.scheduleTimeRanges.find(({ price }: any) => price === null);
    expect(await saveSlot(method, unpriced)).toBe('success');
    // The goods cost 56.92. Shipping adds 7.90, and the slot without a price adds another 7.90 as
    // deliveryFee, giving 72.72.
    expect(await cart()).toMatchObject({
      scheduledDate: expect.stringContaining(`${later.date}T`),
      initialScheduledTime: '08:00:00',
      shippingCost: 7.9,
      deliveryFee: 7.9,
      checkOutTotalValueWithShipping: 72.72,
    });
  });

  it('delivers ice cream by express only; it must be removed for the standard delivery', async () => {
    const variables = { storeId, search: 'Sorvete de creme', page: 1, pageSize: 1 };
    const [iceCream] = (await send(PRODUCTS_LIST_QUERY, variables)).data.ecommerceProducts.products;
    // Three plain products make 85.38. With the ice cream added, the cart passes the express
    // minimum that 56.92 misses in the test above.
    await add(productIds.plain, 3);
    await add(iceCream.id, 1);
    const { deliveries, pickupOnlyProducts } = await schedule();
    expect(pickupOnlyProducts).toMatchObject([{ product: { name: iceCream.name } }]);
    // Turns the two methods into functions that try to book their first slot on the second date,
    // so the same booking can be repeated after the cart has changed.
    const [standard, express] = deliveries.map(
      (method: any) => () => saveSlot(method, method.scheduleDates[1].scheduleTimeRanges[0]),
    );
    expect(await standard()).toContain('não leva');
    expect(await express()).toBe('success');
    // Drops the ice cream and leaves the three plain products, after which the standard booking
    // that was refused above succeeds.
    await send(REMOVE_CART_INVALID_ITEMS_MUTATION, { storeId });
    expect(await standard()).toBe('success');
    expect((await cart()).quantityOfItems).toBe(3);
  });
});

describe('payment', () => {
  const savedCards = async () =>
    (await send(ALL_PAYMENT_METHODS_QUERY, { storeId })).data.cartOnlinePaymentMethods.savedCards;
  // Saving is on by default, so the call with the refused card also shows that a refusal stores
  // nothing.
  const validate = async (overrides: object, saveCard = true) =>
    (await send(VALIDATE_CARD_MUTATION, { storeId, saveCard, card: { ...card, ...overrides } })).data.validateCartCard
      .code;

  it('saves a card on request, masked, until it is removed', async () => {
    const before = await savedCards();
    expect(await validate({ cardNumber: refusedCard })).toBe('INVALID');
    expect(await validate({}, false)).toBe('VALID');
    expect(await savedCards()).toEqual(before);
    // The same card is validated twice on purpose: it must end up in the list once.
    await validate({});
    await validate({});
    // Skips the cards that the shopper had before, which relies on new ones being added at the
    // end.
    const [saved, ...others] = (await savedCards()).slice(before.length);
    expect(others).toEqual([]);
    expect(saved).toMatchObject({ brand: 'Mastercard', cardNumber: '**** **** **** 1111', expirationDate: '03/2099' });
    await send(REMOVE_CONSUMER_CARD_MUTATION, { storeId, tokenCreditCardId: saved.id });
    expect(await savedCards()).toEqual(before);
  });

  // One plain product costs 28.46 and no delivery is booked, so 28.45 is one cent short and 28.46
  // is just enough.
  it('refuses an amount of cash below the total, and ignores it for other payment methods', async () => {
    await add(productIds.plain, 1);
    const pay = async (paymentMethodId: string, changeFor: number) =>
      (await send(SAVE_CART_OFFLINE_PAYMENT_METHOD_MUTATION, { storeId, paymentMethodId, changeFor })).data
        .saveCartOfflinePaymentMethod.message;
    expect(await pay('offline-1', 28.45)).toContain('menor que o total');
    expect(await pay('offline-1', 28.46)).toBe('success');
    expect(await cart()).toMatchObject({ uponDeliveryPaymentMethod: 'Dinheiro', changeFor: 28.46 });
    // The amount is sent again with a method other than cash. It is accepted, but the cart must
    // then hold null instead of the earlier 28.46.
    expect(await pay('offline-2', 28.46)).toBe('success');
    expect(await cart()).toMatchObject({ paymentType: 'UPON_DELIVERY', changeFor: null });
  });
});

describe('an order', () => {
  // Gives undefined when the response has no errors, so expecting undefined means that the order
  // was placed.
  const code = async (overrides = {}) => (await order(overrides)).errors?.[0]?.extensions.exception.code;
  const choosePickUp = async () => {
    const { cartPickUpSchedule } = (await send(PICKUP_SCHEDULE_QUERY, { storeId })).data;
    const timeRangeId = cartPickUpSchedule.scheduleDates[1].scheduleTimeRanges[0].id;
    await send(SAVE_CART_PICKUP_SCHEDULE_MUTATION, { storeId, timeRangeId, receiverName: 'Ana Moura' });
  };

  // Walks through the checks of refusalOf in their order: cart, slot, then payment. Each step
  // repairs one of them and uncovers the next.
  it('sends the shopper back to the step that is missing', async () => {
    expect(await code()).toBe('ORDER_RETURN_TO_CART');
    await add(productIds.plain, 1);
    expect(await code()).toBe('ORDER_RETURN_TO_SCHEDULE_DELIVERY');
    await choosePickUp();
    expect(await code()).toBe('ORDER_RETURN_TO_PAYMENT');
    await payOnline('online-1');
    // online-1 is paid by card, so choosing it is not enough: without card data in the order, the
    // code stays the same.
    expect(await code()).toBe('ORDER_RETURN_TO_PAYMENT');
    // The refused card passes refusalOf, because card data is present, and fails only at the later
    // check with a message about the card.
    expect((await order({ card: { ...card, cardNumber: refusedCard } })).errors?.[0]?.message).toContain('cartão');
    expect(await code({ card })).toBeUndefined();
  });

  it.each([
    'ORDER_RETURN_TO_CART',
    'ORDER_RETURN_TO_PAYMENT',
    'ORDER_RETURN_TO_RESUME',
    'ORDER_RETURN_TO_SCHEDULE_DELIVERY',
  ])('is refused with %s for as long as its remark contains this code', async (remarks) => {
    // Product, slot and payment are all in place, so the remark is the only reason left for a
    // refusal. online-3 needs no card data.
    await add(productIds.plain, 1);
    await choosePickUp();
    await payOnline('online-3');
    await send(SAVE_CART_REMARKS_MUTATION, { storeId, remarks });
    expect(await code()).toBe(remarks);
    // The second try shows that a refusal leaves the cart and its remark untouched.
    expect(await code()).toBe(remarks);
    await send(SAVE_CART_REMARKS_MUTATION, { storeId, remarks: '' });
    expect((await order()).data.createCartOrder.message).toBe('success');
  });

  // The cart has neither slot nor payment here, so the expected message also proves that the
  // shopper is checked before the missing steps.
  it('is refused for a suspicious shopper', async () => {
    ({ send } = await logIn(sandbox, 'jonas@example.com'));
    expect((await add(productIds.plain, 1)).errors).toBeUndefined();
    expect((await order()).errors?.[0]?.message).toBe('Fale com a loja para liberar suas compras.');
  });

  it('paid by a saved card shows its last digits and the amount reserved on it', async () => {
    await add(productIds.plain, 2);
    await choosePickUp();
    await payOnline('online-1');
    // Only the id of the saved card and its security code are sent; brand and last digits must
    // come from the stored card.
    const payment = { tokenizedCard: { id: 'card-1', securityCode: '123' }, installments: 3 };
    const { orderId } = (await order({ ...payment, paymentReservation: true, alternativeLabel: true })).data
      .createCartOrder;
    // Two products at 28.46 make 56.92, and the reservation of 5.58 brings the total to 62.50. The
    // address is null because the order is picked up.
    expect((await send(ORDER_DETAILS_QUERY, { orderId })).data.order).toMatchObject({
      orderStatus: 'UNDER_ANALYSIS',
      onlinePayment: { payment: 'CREDIT_CARD', cardBrand: 'Visa', cardNumber: '**** **** **** 4321' },
      valuePaymentReservation: 5.58,
      orderTotalValue: 62.5,
      hasAlternativeLabel: true,
      address: null,
      receiverName: 'Ana Moura',
    });
  });

  it('paid by debit card is pending until the shopper opens the page of the bank', async () => {
    await add(productIds.plain, 1);
    await choosePickUp();
    await payOnline('online-2');
    const { orderId, redirectUrl } = (await order({ card })).data.createCartOrder;
    const details = async () => (await send(ORDER_DETAILS_QUERY, { orderId })).data.order;
    expect((await details()).pendingPayment).toBe(true);
    // Fetching the redirect address is what settles the payment, so the order has to be read
    // before and after it.
    expect(await (await sandbox.fetch(redirectUrl)).text()).toContain('Pagamento autorizado');
    expect((await details()).pendingPayment).toBe(false);
  });
});
