/*
 * Drives the cart through real product cards in a rendered app, with a sandbox in place of the
 * back end. Taps on the steppers change the optimistic cart at once, while the requests behind
 * them are delayed, failed or cut off as each test plans. A helper component copies the latest
 * context values into variables, through which tests call actions and read quantities and sums.
 * Many tests wait for the pending changes and then refetch, to compare the app's own result with
 * what the back end holds. A second client plays another phone that changes the same cart.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { asyncScheduler, VirtualTimeScheduler } from 'rxjs';
import { CART_QUERY, CartDeliveryType } from '@/api';
import { deliveryModeChangeRequiredReactiveVar, enableSalesReactiveVar } from '@/client/local/persistedVariables';
import { Product } from '@/components/catalogue/Product/Product';
import { useConsumer, type ConsumerContextValue } from '@/state/consumer/ConsumerContext';
import {
  currentRoute,
  expectMessage,
  goTo,
  messages,
  press,
  renderInScreen,
  sandbox,
  sent,
  type Visitor,
  waitForIdle,
} from '@/testing/app';
import { shortenRetryDelays } from '@/testing/retries';
import { translate } from '@/translations';
import { logIn } from '../../../sandbox/client';
import { useCart, type CartContextValue } from './CartContext';
import { nonEmptyLines, optimisticLine } from './lines';
import { useBulkAddToCart } from './useBulkAddToCart';

const rice = { id: '5001', price: 27.9, priceWithDiscount: 0 };
/**
 * Sold by weight: the first tap adds 0.3 and each further one 0.15, so three taps give 0.6.
 */
const banana = { id: '5003', price: 6.99, priceWithDiscount: 0, initialWeight: 0.3, incrementalWeight: 0.15 };
const half = { id: '5010-3', name: 'Metade', percentage: 50, default: false };
/**
 * The default variant comes first and the half is the other one, so a test can tell whether a tap
 * kept the line's variant or fell back to the default.
 */
const pie = {
  id: '5010',
  price: 49.9,
  priceWithDiscount: 0,
  variants: [{ ...half, id: '5010-1', default: true }, half],
};
/**
 * The limit of 2 makes the third tap fail.
 */
const oil = { id: '5013', price: 6.49, priceWithDiscount: 0, limitSaleCart: 2 };

/**
 * Reassigned after each render of the reader below. Tests should read these variables anew after
 * each step, because a value kept from before still belongs to an older render.
 */
let cart: CartContextValue;
let consumer: ConsumerContextValue;
let bulkAdd: ReturnType<typeof useBulkAddToCart>;
/**
 * The void matters: an effect that returned the assigned array would hand React something that
 * isn't a cleanup function.
 */
const saveValues = (...values: [typeof cart, typeof consumer, typeof bulkAdd]) =>
  void ([cart, consumer, bulkAdd] = values);
function Reader() {
  const values = [useCart(), useConsumer(), useBulkAddToCart(() => {})] as const;
  useEffect(() => saveValues(...values));
  return null;
}

const productCards = (
  <>
    {[rice, banana, oil, pie].map((product) => (
      <Product key={product.id} product={product} />
    ))}
    <Reader />
  </>
);

const as = 'ana@example.com';
/**
 * The visitor's fields replace the defaults whole. Passing an empty local object therefore also
 * drops the delivery type, which one test needs.
 */
const open = (visitor: Visitor = {}) =>
  renderInScreen(productCards, { as, local: { deliveryType: CartDeliveryType.PICK_UP }, ...visitor });

async function openWithCart(visitor?: Visitor) {
  await open(visitor);
  // Undefined means that no response has come yet. Null passes, so this also works for a shopper
  // without a cart.
  await waitFor(() => expect(cart.cartData).toBeDefined());
}
/**
 * The search is limited to the product's own card, since the cards share the same labels.
 */
const tap = (name: string) => async (product: { id: string }) =>
  act(async () => fireEvent.press(within(screen.getByTestId(`productCard${product.id}`)).getByLabelText(name)));
const [plus, minus] = [tap('Aumentar quantidade'), tap('Diminuir quantidade')];
/**
 * Pairs of product id and quantity in the order of the lines, for example 5003 with 0.6.
 */
const quantities = () => nonEmptyLines(cart.cartData).map(({ product, quantity }) => [product.id, quantity]);
const waitForChanges = () => act(() => cart.waitForChanges());
/**
 * Holds back the response to a request that is sent later, so this has to come before the tap or
 * refetch it's meant for.
 */
const delay = (operation: string, ms = 1500) => sandbox.plan({ operation, outcome: 'delay', ms });
const waitForRequests = (operation: string, times: number) =>
  waitFor(() => expect(sent(operation)).toHaveLength(times));
/**
 * Needs a loaded cart. These are the values that the app computes itself for an optimistic cart,
 * so they can be compared with a refetched one.
 */
const sums = () => {
  const { quantityOfItems, cartTotalValue, subTotal } = cart.cartData!;
  return { quantityOfItems, cartTotalValue, subTotal };
};
const refetchCart = () => act(() => cart.refetchCart());

test('quick taps show at once, are sent as one request, and give the same totals as the back end', async () => {
  await openWithCart();
  // Freezes the debounce timer: on a busy machine, one render may take longer than its delay.
  const clock = new VirtualTimeScheduler();
  // Only the taps run on the virtual clock. The real scheduler is back before anything waits for
  // the network, and the flush then runs the collected debounce work at once.
  const schedule = jest.spyOn(asyncScheduler, 'schedule').mockImplementation((...work) => clock.schedule(...work));
  for (let taps = 0; taps < 3; taps++) await plus(banana);
  schedule.mockRestore();
  expect(quantities()).toEqual([['5003', 0.6]]);
  const optimistic = sums();
  clock.flush();
  await waitForChanges();

  // The single request carries the final quantity, not three steps of it. The one cart request is
  // the first load, so the sums above came from the app's own calculation.
  expect(sent('AddOrUpdateCartItem')).toEqual([{ data: { productId: '5003', quantity: 0.6, storeId: '9101' } }]);
  expect(sent('Cart')).toHaveLength(1);
  expect(await refetchCart()).toMatchObject(optimistic);
});

test('phones announce the new quantity after each tap, down to zero, but no change that came from elsewhere', async () => {
  await openWithCart();
  // Clears what was announced while the app opened, so that the list at the end holds the taps
  // alone.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  await plus(banana);
  await plus(banana);
  await waitForChanges();
  // Stands for a change made elsewhere. The banana keeps its 0.45, so the next minus leads to 0.3,
  // and the new rice must not be announced although its quantity went from nothing to 2.
  sandbox.do({ action: 'fillCart', username: as, items: { [rice.id]: 2, [banana.id]: 0.45 } });
  await refetchCart();
  expect(quantities()).toContainEqual([rice.id, 2]);
  await minus(banana);
  await minus(banana);
  const texts = ['0,3', '0,45', '0,3', '0'].map((quantity) => `Quantidade no carrinho: ${quantity}`);
  expect(announce.mock.calls.flat()).toEqual(texts);
});

test('the first product of a shopper without a cart creates one, with the back end’s fee, that can be checked out', async () => {
  sandbox.do({ action: 'dropEmptyCarts' });
  await openWithCart();
  await plus(rice);
  // The subtotal is 0.56 above the total of 27.9: that difference is the fee.
  await waitFor(() => expect(sums()).toEqual({ quantityOfItems: 1, cartTotalValue: 27.9, subTotal: 28.46 }));
  await goTo('cart');
  await press('Avançar');
  await waitFor(() => expect(currentRoute()?.name).toBe('checkout'));
});

test('a new cart can be checked out even if refetching it fails', async () => {
  sandbox.do({ action: 'dropEmptyCarts' });
  await openWithCart();
  // Planned after the first load, so the error meets the refetch that follows the creation of the
  // cart.
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await plus(rice);
  await expectMessage(translate('screen.cart.error_get_cart'), 'danger');
  await goTo('cart');
  await press('Avançar');
  await waitFor(() => expect(currentRoute()?.name).toBe('checkout'));
});

test('a shopper without a cart who has to choose a delivery mode can buy once that is done', async () => {
  sandbox.do({ action: 'dropEmptyCarts' });
  await openWithCart({ local: {} });
  await waitFor(() => expect(deliveryModeChangeRequiredReactiveVar()).toBe(true));
  // This tap leads to the choice of a delivery mode instead of a change. The final quantity is 1
  // and not 2, so it isn't made up for once the mode is saved.
  await plus(rice);
  await press('Salvar');
  await waitFor(() => expect(deliveryModeChangeRequiredReactiveVar()).toBe(false));
  await plus(rice);
  await waitFor(() => expect(quantities()).toEqual([['5001', 1]]));
});

test('a slow response neither duplicates its line nor hides a faster one, and a minus queued behind it removes the line', async () => {
  await openWithCart();
  delay('AddOrUpdateCartItem', 3000);
  await plus(rice);
  // The rice request has to be on its way before the oil is tapped, or the delay could hit the
  // wrong one.
  await waitForRequests('AddOrUpdateCartItem', 1);
  await plus(oil);
  // An id of this form comes from the back end, so the faster response has arrived while the slow
  // one is still pending.
  await waitFor(() => expect(cart.cartData?.cartItems?.map(({ id }) => id)).toContain('1001-5013'));
  await refetchCart();
  // Both lines count although only one is confirmed: 27.9 + 6.49 = 34.39.
  expect(sums()).toMatchObject({ quantityOfItems: 2, cartTotalValue: 34.39 });

  await minus(rice);
  await waitForChanges();
  expect(quantities()).toEqual([['5013', 1]]);
  expect(await refetchCart()).toMatchObject({ cartTotalValue: 6.49 });
});

test.each([
  ['a change that fails', 'error'],
  ['a change with an empty response', 'empty'],
] as const)('%s is rolled back and reported, and the other change stays', async (_, outcome) => {
  await openWithCart();
  // Without a number of times the plan affects one request. That is the rice, which the loop below
  // sends first, so the oil's 6.49 is what remains.
  sandbox.plan({ operation: 'AddOrUpdateCartItem', outcome });
  // In one `act`: otherwise, on a slow machine, the change could fail before the wait begins.
  const haveAllSucceeded = await act(() => {
    for (const product of [rice, oil])
      cart.handleUpdateCartItem(
        optimisticLine(product, undefined, { quantity: 1, price: product.price, variant: null }),
      );
    return cart.waitForChanges();
  });
  expect(haveAllSucceeded).toBe(false);
  await expectMessage('Ocorreu algum problema ao adicionar este item ao carrinho', 'danger');
  expect(sums()).toMatchObject({ quantityOfItems: 1, cartTotalValue: 6.49 });
});

test.each([
  [
    'before the cart has loaded',
    async () => {
      delay('Cart');
      await open();
    },
  ],
  [
    'after the cart failed to load',
    async () => {
      sandbox.plan({ operation: 'Cart', outcome: 'error' });
      await open();
      await expectMessage(translate('screen.cart.error_get_cart'));
    },
  ],
  [
    'after a change of store',
    async () => {
      await openWithCart({ store: '102' });
      delay('Cart');
      await act(async () => consumer.handleChangeFavoriteStore({ id: '101' }));
    },
  ],
])('taps %s count on top of the quantities that the back end holds', async (_, prepare) => {
  // The app doesn't know these quantities yet when the taps come. If it sent its own count, two
  // taps on rice would turn 5 into 2.
  sandbox.do({ action: 'fillCart', username: as, items: { 5001: 5, 5003: 0.6 } });
  const { send } = await logIn(sandbox, as);
  // Sent by a second client, past the app. The half variant and the remark are there to show that
  // a tap changes nothing but the quantity.
  await send(`mutation {
    addOrUpdateCartItem(data: { productId: "5010", quantity: 2, storeId: "9101", variantId: "${half.id}" }) { __typename }
    setCartItemRemarks(data: { itemId: "1001-5010", remarks: "Sem ervilha", storeId: "9101" }) { __typename }
  }`);
  await prepare();
  for (const product of [rice, rice, banana, pie]) await plus(product);
  await waitForChanges();
  // Rice 5 + 2 taps = 7, banana 0.6 + 0.15 = 0.75, pie 2 + 1 = 3. The same has to hold in the app
  // and in the back end.
  const lines = [{ quantity: 7 }, { quantity: 0.75 }, { quantity: 3, variant: half, remarks: 'Sem ervilha' }];
  expect(cart.cartData?.cartItems).toMatchObject(lines);
  expect((await send(CART_QUERY, { storeId: '9101' })).data.cart.cartItems).toMatchObject(lines);
});

test('a tap while a combo or a list is being added counts on top of its quantities', async () => {
  await openWithCart();
  const { send } = await logIn(sandbox, as);
  const addTwo = async () => {
    // Keeps the addition pending long enough for the tap and the refetch below to come before it.
    await new Promise((resolve) => setTimeout(resolve, 500));
    return send(
      'mutation { addOrUpdateCartItem(data: { productId: "5001", quantity: 2, storeId: "9101" }) { __typename } }',
    );
  };
  // The promise is dropped on purpose: if act waited for it, the tap would come after the addition
  // instead of during it.
  await act(async () => void bulkAdd.runAddition(addTwo));
  await plus(rice);
  // Still the old cart, without what's being added.
  await refetchCart();
  await waitForChanges();
  // The 2 from the addition and the 1 from the tap.
  expect(quantities()).toEqual([['5001', 3]]);
});

describe('in the club at start-up, a cart with a saved copy', () => {
  // The consumer's store 102 appears as 9102 in the cart and its requests.
  const changeTo = (id: string) => act(async () => consumer.handleChangeFavoriteStore({ id }));
  const waitForCart = (storeId: string) => waitFor(() => expect(cart.cartData?.storeId).toBe(storeId));

  beforeEach(async () => {
    // Start-up lasts as long as this request.
    sandbox.plan({ operation: 'CheckUpdate', outcome: 'delay', ms: 4000 });
    await openWithCart();
    // Leaving store 101 and coming back gives both stores a saved copy. The wait makes sure that
    // the second cart really has loaded before the return.
    await changeTo('102');
    await waitForCart('9102');
    await changeTo('101');
  });

  test('is fetched later, if it is still the current one', async () => {
    await changeTo('102');
    await waitForCart('9102');
    await waitForIdle();
    // The first two are the initial loads and the last is the postponed refresh. The short return
    // to store 101 adds no request, since the shopper had left again before its turn came.
    expect(sent('Cart').map(({ storeId }) => storeId)).toEqual(['9101', '9102', '9102']);
  });

  test('is fetched at once when the shopper opens it', async () => {
    await goTo('cart');
    await waitForCart('9101');
    expect(sent('TrackUser')).toEqual([]);
  });
});

test('a cart that failed to load after a combo or a list was added is refetched when the shopper opens it', async () => {
  await openWithCart();
  const { send } = await logIn(sandbox, as);
  // Meets the refetch after the addition. The products are in the back end by then, but the app
  // still shows the old, empty cart.
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await act(() =>
    bulkAdd.runAddition(() =>
      send(
        'mutation { addOrUpdateCartItem(data: { productId: "5001", quantity: 2, storeId: "9101" }) { __typename } }',
      ),
    ),
  );
  await expectMessage(translate('screen.cart.error_get_cart'));
  expect(quantities()).toEqual([]);
  await goTo('cart');
  await waitFor(() => expect(quantities()).toEqual([['5001', 2]]));
});

test.each([
  ['101', 'loads', undefined],
  ['108', 'is refused, as the store doesn’t sell in the app,', 'errors.external_sales_blocked'],
] as const)('the cart of store %s %s soon after a dead spot', async (store, _, refusal) => {
  shortenRetryDelays();
  // Five failures outlast the first round of attempts, so the error message appears before the
  // back end gives its real answer.
  sandbox.plan({ operation: 'Cart', outcome: 'status', status: 502, times: 5 });
  await open({ store });
  await expectMessage(translate('screen.cart.error_get_cart'));
  if (refusal) await expectMessage(translate(refusal));
  else await waitFor(() => expect(cart.cartData).toBeDefined());
  // The refusal is what turns sales off; a mere network failure leaves them on.
  expect(enableSalesReactiveVar()).toBe(!refusal);
});

test('a tap whose response arrives after a change of store is in the new store’s cart', async () => {
  await openWithCart();
  delay('AddOrUpdateCartItem');
  await plus(rice);
  // The store may change only once the request is out, as this is about a late response and not
  // about a change that is still queued.
  await waitForRequests('AddOrUpdateCartItem', 1);
  await act(async () => consumer.handleChangeFavoriteStore({ id: '102' }));
  await waitFor(() => expect(cart.cartData?.storeId).toBe('9102'));
  await waitFor(() => expect(quantities()).toEqual([['5001', 1]]));
});

test('the previous store’s cart is not refetched, because that would move the products back to it', async () => {
  await openWithCart();
  // Slows the first refetch down so that the second is still waiting behind it when the store
  // changes.
  delay('Cart', 500);
  await act(async () => void cart.refetchCart());
  await act(async () => void cart.refetchCart());
  await act(async () => consumer.handleChangeFavoriteStore({ id: '102' }));
  await waitFor(() => expect(cart.cartData?.storeId).toBe('9102'));
  // Outlasts the delayed response, after which a waiting refetch of the old cart would have been
  // sent.
  await new Promise((resolve) => setTimeout(resolve, 800));
  // The first load, the refetch that was already running, and the new store. A third 9101 would be
  // the waiting one.
  expect(sent('Cart').map(({ storeId }) => storeId)).toEqual(['9101', '9101', '9102']);
});

test('a store that is closed for purchases says so when the cart opens, if its first response was another error', async () => {
  sandbox.plan({ operation: 'Cart', outcome: 'error' });
  await open({ store: '108' });
  await expectMessage(translate('screen.cart.error_get_cart'));
  await goTo('cart');
  await expectMessage(translate('errors.external_sales_blocked'), 'warning');
});

test('a tap is rolled back and reported if the cart cannot be fetched', async () => {
  // One error for the first load and one for the fetch that the tap causes. Without a known
  // quantity to add to, no change is sent at all.
  sandbox.plan({ operation: 'Cart', outcome: 'error', times: 2 });
  await open();
  await expectMessage(translate('screen.cart.error_get_cart'));
  await plus(rice);
  await expectMessage(translate('screen.cart.error_add_item'), 'danger');
  expect(screen.queryByLabelText('Diminuir quantidade')).toBeNull();
  expect(sent('AddOrUpdateCartItem')).toEqual([]);
});

test('limits, a store that may not sell and an outdated delivery mode prevent a change', async () => {
  await openWithCart();
  for (let taps = 0; taps < 3; taps++) await plus(oil);
  await expectMessage('Oferta limitada a 2 unidades', 'danger');

  // The minus is refused on account of this variable alone. The refetch that succeeds afterwards
  // turns sales on again.
  enableSalesReactiveVar(false);
  await minus(oil);
  await expectMessage(translate('errors.external_sales_blocked'), 'warning');
  await refetchCart();
  await waitFor(() => expect(enableSalesReactiveVar()).toBe(true));

  await act(async () => void deliveryModeChangeRequiredReactiveVar(true));
  await plus(rice);
  expect(currentRoute()).toMatchObject({ name: 'delivery_mode', params: { showWarning: true } });
  // The third plus, the minus and the rice have all left the cart as it was.
  expect(quantities()).toEqual([['5013', 2]]);
});

test('remark and substitution wait for the new line’s id; emptying the cart keeps its place in the order of changes', async () => {
  await openWithCart();
  await plus(rice);
  await act(async () => {
    // A line has this temporary id until the back end has answered. Remark and choice have to be
    // sent with the real id, so they wait behind the request that creates the line.
    cart.onSetItemRemarks({ cartItemId: 'temp-id-5001', remarks: 'Do fundo' });
    cart.onToggleSimilar({ cartItemId: 'temp-id-5001' });
  });
  await plus(rice);
  const annotated = { cartItems: [{ quantity: 2, remarks: 'Do fundo', acceptSimilar: true }] };
  expect(cart.cartData).toMatchObject(annotated);
  await waitForChanges();
  expect(await refetchCart()).toMatchObject(annotated);

  delay('EmptyCart');
  await plus(banana);
  await act(async () => cart.emptyCart());
  // Tapped while the emptying is pending, so it belongs after it: the banana goes and the oil's
  // 6.49 stays.
  await plus(oil);
  await waitForChanges();
  await waitForRequests('Cart', 4);
  expect(await refetchCart()).toMatchObject({ quantityOfItems: 1, cartTotalValue: 6.49 });
});

test('a choice for missing items counts even if another phone has already made it', async () => {
  await openWithCart();
  await act(() => cart.addItemToCart({ product: rice, quantity: 1 }));
  await waitForIdle();
  const { send } = await logIn(sandbox, as);
  // The other phone sets the choice to true while the app still believes it's false. The request
  // only toggles, so simply sending it would switch the choice off.
  await send(`mutation { toggleAcceptSimilarProduct(data: { itemId: "1001-5001", storeId: "9101" }) { message } }`);
  // Sent again, the request would undo the choice.
  sandbox.plan({ operation: 'ToggleAcceptSimilarProduct', outcome: 'cut' });
  // The first round asks for what the back end already holds, the second for a real change.
  for (const acceptSimilar of [true, false]) {
    await act(async () => cart.onToggleSimilar({ cartItemId: '1001-5001' }));
    await waitForChanges();
    expect(await refetchCart()).toMatchObject({ cartItems: [{ acceptSimilar }] });
  }
});

test.each([
  [
    'SetCartItemRemarks',
    () => cart.onSetItemRemarks({ cartItemId: '1001-5001', remarks: 'Do fundo' }),
    { cartItems: [{ remarks: 'Do fundo' }] },
  ],
  ['RemoveCartCoupon', () => cart.onCartCouponChanged(), { couponDiscountValue: 0 }],
  ['EmptyCart', () => cart.emptyCart(), { cartItems: [] }],
])('%s is sent again after a lost request', async (operation, change, result) => {
  await openWithCart();
  await act(() => cart.addItemToCart({ product: rice, quantity: 1 }));
  // The preparation serves all three rows: a line to remark on, a coupon to remove and a cart to
  // empty.
  await act(() => cart.onCartCouponChanged('VALE5'));
  sandbox.plan({ operation, outcome: 'status' });
  await act(async () => change());
  await waitForChanges();
  expect(await refetchCart()).toMatchObject(result);
  // A lost request that succeeds when repeated is no news for the shopper.
  expect(messages()).toEqual([]);
});

test('a failed removal is rolled back and reported', async () => {
  await openWithCart();
  await act(() => cart.addItemToCart({ product: rice, quantity: 2 }));
  sandbox.plan({ operation: 'RemoveCartItem', outcome: 'error' });
  await act(() => cart.removeCartItemByProductId('5001'));
  await expectMessage(translate('errors.unexpected'), 'danger');
  expect(quantities()).toEqual([['5001', 2]]);
});

const couponRemoved =
  'O cupom DEZ foi removido: a compra mínima é de R$ 60,00. Ao atingir esse valor, aplique-o de novo.';

/** Opens a cart worth R$ 60,00 before the discount, which is just enough for its coupon. */
async function openWithCoupon() {
  // The sandbox takes the price in cents: 3 × 20.00 gives exactly the 60.00 that the coupon
  // requires, so a single minus falls below it.
  sandbox.do({ action: 'changeProduct', id: rice.id, patch: { price: 2000 } });
  sandbox.do({ action: 'fillCart', username: as, items: { [rice.id]: 3 } });
  await openWithCart();
  await act(() => cart.onCartCouponChanged('DEZ'));
  await waitFor(() => expect(cart.cartData?.minimumCouponValue).toBe(60));
}

test('a coupon survives a minus that a plus undoes, and is removed once the confirmed total is below its minimum', async () => {
  await openWithCoupon();
  // The total dips to 40.00 and is back at 60.00 before the changes are confirmed, so the coupon
  // must not go.
  await minus(rice);
  await plus(rice);
  await waitForChanges();
  expect(sent('RemoveCartCoupon')).toEqual([]);

  // The automatic removal fails silently, and neither waiting nor a refetch repeats it. The next
  // minus lowers the total to 20.00 and brings the second attempt, which is reported.
  sandbox.plan({ operation: 'RemoveCartCoupon', outcome: 'error' });
  await minus(rice);
  await waitForRequests('RemoveCartCoupon', 1);
  await waitForChanges();
  await refetchCart();
  expect(sent('RemoveCartCoupon')).toHaveLength(1);
  expect(messages()).toEqual([]);

  await minus(rice);
  await expectMessage(couponRemoved, 'warning');
  expect(cart.cartData).toMatchObject({ coupon: '', couponDiscountValue: 0 });
  await waitForChanges();
});

test.each([
  ['one message', 'the cart falls below its minimum', () => minus(rice), 1],
  [
    'one message',
    'the responses to its removal are lost',
    () => {
      shortenRetryDelays();
      // The removal reaches the back end but its responses don't reach the app, so its repeated
      // requests must still lead to one message.
      sandbox.plan({ operation: 'RemoveCartCoupon', outcome: 'cut', times: 5 });
      return minus(rice);
    },
    1,
  ],
  [
    'one message',
    'the only product is swapped for a cheaper one',
    async () => {
      // The removal is still running when the cheaper product arrives, whose 6.49 is below the
      // minimum as well. That must not cause a second message.
      delay('RemoveCartCoupon', 500);
      await act(() => cart.removeCartItemByProductId(rice.id));
      await plus(oil);
    },
    1,
  ],
  ['no message', 'the shopper removes it', () => act(() => cart.onCartCouponChanged()), 0],
  ['no message', 'the cart is emptied', () => act(async () => cart.emptyCart()), 0],
  [
    'no message',
    'the cart is emptied during its removal',
    async () => {
      delay('RemoveCartCoupon', 500);
      await minus(rice);
      // Makes sure that the automatic removal has begun before the cart is emptied, which then
      // makes its message pointless.
      await waitForRequests('RemoveCartCoupon', 1);
      await act(async () => cart.emptyCart());
    },
    0,
  ],
])('a coupon goes with %s if %s', async (_, __, change, times) => {
  await openWithCoupon();
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockClear();
  await change();
  await waitFor(() => expect(cart.cartData?.coupon).toBe(''));
  await waitForChanges();
  await waitForIdle();
  // Comparing the whole list finds a message that is repeated as well as one that never came.
  expect(announce.mock.calls.flat().filter((text) => text.includes('cupom'))).toEqual(Array(times).fill(couponRemoved));
});

test('the next coupon does not inherit the minimum of the removed one while the cart is still being refetched', async () => {
  await openWithCoupon();
  // Keeps the refetch after the removal open while the next coupon is applied.
  delay('Cart', 3000);
  await minus(rice);
  await expectMessage(couponRemoved, 'warning');
  await act(() => cart.onCartCouponChanged('VALE5'));
  await waitForChanges();
  expect(cart.cartData).toMatchObject({ coupon: 'VALE5', couponDiscountValue: 5 });
  // The cart is worth 40.00 here. Had the old minimum of 60.00 stayed, the new coupon would have
  // been removed too and this would be 2.
  expect(sent('RemoveCartCoupon')).toHaveLength(1);
});

test('a pending delivery type is sent once: if accepted it becomes the current one, if refused it is dropped', async () => {
  await openWithCart();
  const setTarget = async (addressId: string) => {
    const target = { deliveryType: CartDeliveryType.DELIVERY, storeId: '9101', addressId };
    await act(async () => consumer.onChangeTargetDeliveryTypeVariables(target));
    await refetchCart();
    // The target is cleared whether the back end accepts or refuses it, so this wait serves both
    // cases.
    await waitFor(() => expect(consumer.targetDeliveryTypeVariables).toBeNull());
  };
  const before = sent('SaveCartDeliveryType').length;

  await setTarget('unknown');
  await expectMessage(translate('errors.unexpected'), 'danger');
  // Compared with the count from before, because opening the app may already have sent some.
  expect(sent('SaveCartDeliveryType')).toHaveLength(before + 1);

  await setTarget(consumer.consumerData!.addresses![0]!.id);
  expect(cart.cartData?.deliveryType).toBe('DELIVERY');
  await waitFor(() => expect(consumer.favoriteDeliveryType).toBe('DELIVERY'));
});

test('a failed refresh keeps the cart; a logout clears it, and reports nothing about pending changes', async () => {
  await openWithCart();
  await act(() => cart.addItemToCart({ product: rice, quantity: 2 }));
  await refetchCart();
  // The refetch resolves with undefined instead of rejecting, and the earlier cart with its 2
  // units stays on screen.
  sandbox.plan({ operation: 'Cart', outcome: 'error', message: 'Request failed with status code 403' });
  expect(await refetchCart()).toBeUndefined();
  await expectMessage(translate('screen.cart.error_get_cart'), 'danger');
  expect(quantities()).toEqual([['5001', 2]]);

  await plus(oil);
  // Taken before the logout, while the oil is still pending. It has to settle even though that
  // change is dropped.
  const pendingChanges = cart.waitForChanges();
  await act(() => consumer.handleLogout());
  await pendingChanges;
  expect(cart.cartData).toBeUndefined();
  await waitFor(() => expect(screen.queryByLabelText('Diminuir quantidade')).toBeNull());
  // The one request is for the rice and the one message is from the failed refresh: the oil was
  // neither sent nor reported.
  expect(sent('AddOrUpdateCartItem')).toHaveLength(1);
  expect(messages()).toHaveLength(1);
});
