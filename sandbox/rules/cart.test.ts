/** @jest-environment node */
import { ADD_COMBO_TO_CART_MUTATION } from '@/api/cart/AddComboToCart';
import { ADD_OR_UPDATE_CART_ITEM_MUTATION } from '@/api/cart/AddOrUpdateCartItem';
import { ADD_SHOPPING_LIST_TO_CART_MUTATION } from '@/api/cart/AddShoppingListToCart';
import { APPLY_CART_COUPON_MUTATION } from '@/api/cart/ApplyCartCoupon';
import { CART_QUERY } from '@/api/cart/Cart';
import { CHANGE_CART_STORE_MUTATION } from '@/api/cart/ChangeCartStore';
import { REMOVE_CART_COUPON_MUTATION } from '@/api/cart/RemoveCartCoupon';
import { REMOVE_CART_ITEM_MUTATION } from '@/api/cart/RemoveCartItem';
import { SET_CART_ITEM_REMARKS_MUTATION } from '@/api/cart/SetCartItemRemarks';
import { TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION } from '@/api/cart/ToggleAcceptSimilarProduct';
import { COMBO_QUERY } from '@/api/catalogue/Combo';
import { logIn } from '../client';
import { productIds } from '../data/products';
import { createSandbox } from '../sandbox';

const sandbox = createSandbox();
/**
 * The store used unless a test names another one.
 */
const storeId = '9101';
/**
 * Assigned before each test, because the reset ends the session and a new login is needed.
 */
let send: Awaited<ReturnType<typeof logIn>>['send'];

beforeEach(async () => {
  sandbox.reset();
  ({ send } = await logIn(sandbox, 'ana@example.com'));
});

/**
 * Reading the cart isn't neutral: it names a store, and a cart that's in another store moves there
 * if nothing in it has to change.
 */
const cart = async (at = storeId) => (await send(CART_QUERY, { storeId: at })).data.cart;
/**
 * The quantity replaces the one in the cart and isn't added to it: sending 1 and then 2 leaves 2.
 */
const add = async (kind: keyof typeof productIds, quantity: number, variantId?: string) =>
  send(ADD_OR_UPDATE_CART_ITEM_MUTATION, { data: { storeId, productId: productIds[kind], quantity, variantId } });

it('keeps one line per product, with its remark and choices, until its quantity is 0', async () => {
  expect(await cart()).toMatchObject({ cartItems: [], changedCartItems: [], coupon: '', deliveryAddress: null });
  await add('variants', 1);
  await add('weighed', 0.45);
  // Takes the id of the first line, the product with variants. It must stay the same when the
  // variant and quantity change below.
  const [{ id: itemId }] = (await cart()).cartItems;
  await send(SET_CART_ITEM_REMARKS_MUTATION, { data: { storeId, itemId, remarks: 'Bem assada' } });
  await send(TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION, { data: { storeId, itemId } });

  await add('variants', 2, '5010-3');
  const { cartItems, quantityOfItems, cartTotalValue } = await cart();
  const line = { id: itemId, quantity: 2, price: 25, variant: { name: 'Metade' }, acceptSimilar: true };
  // The line keeps its place, remark and choice after the update, and the second line is
  // untouched.
  expect(cartItems).toMatchObject([{ ...line, remarks: 'Bem assada' }, { quantity: 0.45 }]);
  // A weighed product counts as one item whatever its weight, so 2 pieces and 0.45 kg make 3. The
  // total is 2 × 25 = 50 plus 3.15 for the weighed product.
  expect([quantityOfItems, cartTotalValue]).toEqual([3, 53.15]);

  // A quantity of 0 removes the line, and the answer then has no item. The other line is removed
  // by the mutation meant for it.
  expect((await add('variants', 0)).data.addOrUpdateCartItem.cartItem).toBeNull();
  await send(REMOVE_CART_ITEM_MUTATION, { data: { storeId, itemId: (await cart()).cartItems[0].id } });
  expect((await cart()).cartItems).toEqual([]);
});

it.each([
  ['a product that is out of stock', 'outOfStock', 1],
  ['more than the limit per cart', 'limited', 5],
  ['half a piece', 'plain', 0.5],
  ['a negative quantity', 'plain', -1],
] as const)('refuses %s', async (_, kind, quantity) => {
  expect((await add(kind, quantity)).errors).toHaveLength(1);
  // A refused quantity must not leave a line behind, nor be lowered to what would be allowed.
  expect((await cart()).cartItems).toEqual([]);
});

// Three pieces at 27.90 make 83.70, and the total without a discount is 85.37. Ten per cent of
// 83.70 is 8.37, which leaves 77; a fixed 5 leaves 80.37. The second code is in lower case on
// purpose and must be stored in capitals.
it.each([
  ['DEZ', { couponPercentage: 10, couponDiscountValue: 8.37, minimumCouponValue: 60, subTotal: 77 }],
  ['vale5', { coupon: 'VALE5', couponPercentage: 0, couponDiscountValue: 5, subTotal: 80.37 }],
  ['FRETEGRATIS', { freeShippingCoupon: true, couponDiscountValue: 0, subTotal: 85.37 }],
])('applies the coupon %s to the total', async (coupon, expected) => {
  await add('plain', 3);
  await send(APPLY_CART_COUPON_MUTATION, { storeId, coupon });
  expect(await cart()).toMatchObject(expected);
  await send(REMOVE_CART_COUPON_MUTATION, { storeId });
  // Removing the coupon must bring back the full total and clear the free shipping.
  expect(await cart()).toMatchObject({ coupon: '', freeShippingCoupon: false, subTotal: 85.37 });
});

it('refuses a coupon with a message, and gives no discount while the cart is below its minimum', async () => {
  const apply = async (coupon: string) => (await send(APPLY_CART_COUPON_MUTATION, { storeId, coupon })).errors?.[0];
  // Two pieces cost 55.80, just below the minimum of 60, and three cost 83.70.
  await add('plain', 2);
  expect((await apply('NATAL'))?.message).toBe('Este cupom já venceu.');
  expect((await apply('DEZ'))?.message).toBe('Este cupom vale para compras a partir de R$ 60,00.');
  await add('plain', 3);
  expect(await apply('DEZ')).toBeUndefined();
  // Back below the minimum, the coupon stays in the cart but gives no discount, so the app can
  // still show what is missing.
  await add('plain', 2);
  expect(await cart()).toMatchObject({ coupon: 'DEZ', minimumCouponValue: 60, couponDiscountValue: 0 });
});

it('adds a combo at its price, and the available products of a shopping list', async () => {
  const { data } = await send(COMBO_QUERY, { comboId: 'combo-1', storeId });
  await send(ADD_COMBO_TO_CART_MUTATION, { addComboToCartId: 'combo-1', storeId });
  expect((await cart()).cartTotalValue).toBe(data.combo.aggregatePrice);

  await send(ADD_SHOPPING_LIST_TO_CART_MUTATION, { shoppingListId: 'list-1001-1', storeId });
  const { cartItems } = await cart();
  // At least six lines must have come from the list, on top of those of the combo.
  expect(cartItems.length).toBeGreaterThan(data.combo.comboItems.length + 5);
  // A product that's in the cart twice would make the set smaller than the list: one line per
  // product holds here too.
  expect(new Set(cartItems.map(({ product }: any) => product.id)).size).toBe(cartItems.length);
});

it('moves to another store, but changed prices and quantities must be accepted first', async () => {
  await add('plain', 3);
  await add('twin', 5);
  await add('discounted', 1);
  // Nothing differs in this store yet, so reading the cart there is enough to move it. The 9 items
  // are 3 + 5 + 1.
  expect(await cart('9102')).toMatchObject({ storeId: '9102', changedCartItems: [], quantityOfItems: 9 });

  const changeProduct = (kind: keyof typeof productIds, patch: object) =>
    sandbox.do({ action: 'changeProduct', id: productIds[kind], patch });
  // Prices are patched in cents, so 2990 appears as 29.9 in the cart.
  changeProduct('plain', { price: 2990 });
  changeProduct('twin', { stock: 2 });
  changeProduct('discounted', { stock: 0 });
  // Now the move would change the cart. The answer lists the changes, but the cart stays in its
  // present store with all 9 items until they're accepted.
  const changed = await cart(storeId);
  expect([changed.storeId, changed.quantityOfItems]).toEqual(['9102', 9]);
  expect(changed.changedCartItems).toMatchObject([
    { updates: [{ __typename: 'PriceCartItemUpdate', fromPrice: 27.9, toPrice: 29.9 }] },
    { updates: [{ __typename: 'QuantityCartItemUpdate', fromQuantity: 5, toQuantity: 2 }] },
    { __typename: 'RemovedCartItemChange' },
  ]);

  // Accepts the changes and moves the cart. Of the 9 items, 3 + 2 are left: one product was cut to
  // its stock of 2 and another, with none, was removed.
  await send(CHANGE_CART_STORE_MUTATION, { storeId });
  expect(await cart(storeId)).toMatchObject({ storeId, quantityOfItems: 5, changedCartItems: [] });
});

it('refuses a store that does not sell through the app', async () => {
  // The message has the form of a failed HTTP request, although it arrives as a GraphQL error.
  expect((await send(CART_QUERY, { storeId: '9108' })).errors?.[0]?.message).toBe(
    'Request failed with status code 403',
  );
});
