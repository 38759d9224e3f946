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
import { signIn } from '../ask';
import { productIds } from '../data/products';
import { createSandbox } from '../sandbox';

const sandbox = createSandbox();
const storeId = '9101';
let ask: Awaited<ReturnType<typeof signIn>>['ask'];

beforeEach(async () => {
  sandbox.reset();
  ({ ask } = await signIn(sandbox, 'ana@example.com'));
});

const cart = async (at = storeId) => (await ask(CART_QUERY, { storeId: at })).data.cart;
const add = async (kind: keyof typeof productIds, quantity: number, variantId?: string) =>
  ask(ADD_OR_UPDATE_CART_ITEM_MUTATION, { data: { storeId, productId: productIds[kind], quantity, variantId } });

it('keeps one line a product, with its remark and choice, until its quantity is 0', async () => {
  expect(await cart()).toMatchObject({ cartItems: [], changedCartItems: [], coupon: '', deliveryAddress: null });
  await add('variants', 1);
  await add('weighed', 0.45);
  const [{ id: itemId }] = (await cart()).cartItems;
  await ask(SET_CART_ITEM_REMARKS_MUTATION, { data: { storeId, itemId, remarks: 'Bem assada' } });
  await ask(TOGGLE_ACCEPT_SIMILAR_PRODUCT_MUTATION, { data: { storeId, itemId } });

  await add('variants', 2, '5010-3');
  const { cartItems, quantityOfItems, cartTotalValue } = await cart();
  const line = { id: itemId, quantity: 2, price: 25, variant: { name: 'Metade' }, acceptSimilar: true };
  expect(cartItems).toMatchObject([{ ...line, remarks: 'Bem assada' }, { quantity: 0.45 }]);
  expect([quantityOfItems, cartTotalValue]).toEqual([3, 53.15]);

  expect((await add('variants', 0)).data.addOrUpdateCartItem.cartItem).toBeNull();
  await ask(REMOVE_CART_ITEM_MUTATION, { data: { storeId, itemId: (await cart()).cartItems[0].id } });
  expect((await cart()).cartItems).toEqual([]);
});

it.each([
  ['goods without stock', 'outOfStock', 1],
  ['more than one cart may hold', 'limited', 5],
  ['half a piece', 'plain', 0.5],
  ['less than nothing', 'plain', -1],
] as const)('refuses %s', async (_, kind, quantity) => {
  expect((await add(kind, quantity)).errors).toHaveLength(1);
  expect((await cart()).cartItems).toEqual([]);
});

it.each([
  ['DEZ', { couponPercentage: 10, couponDiscountValue: 8.37, minimumCouponValue: 60, subTotal: 77 }],
  ['vale5', { coupon: 'VALE5', couponPercentage: 0, couponDiscountValue: 5, subTotal: 80.37 }],
  ['FRETEGRATIS', { freeShippingCoupon: true, couponDiscountValue: 0, subTotal: 85.37 }],
])('takes the coupon %s off the total', async (coupon, expected) => {
  await add('plain', 3);
  await ask(APPLY_CART_COUPON_MUTATION, { storeId, coupon });
  expect(await cart()).toMatchObject(expected);
  await ask(REMOVE_CART_COUPON_MUTATION, { storeId });
  expect(await cart()).toMatchObject({ coupon: '', freeShippingCoupon: false, subTotal: 85.37 });
});

it('refuses a coupon with a text, and gives nothing for one whose minimum is lost', async () => {
  const apply = async (coupon: string) => (await ask(APPLY_CART_COUPON_MUTATION, { storeId, coupon })).errors?.[0];
  await add('plain', 2);
  expect((await apply('NATAL'))?.message).toBe('Este cupom já venceu.');
  expect((await apply('DEZ'))?.message).toBe('Este cupom vale para compras a partir de R$ 60,00.');
  await add('plain', 3);
  expect(await apply('DEZ')).toBeUndefined();
  await add('plain', 2);
  expect(await cart()).toMatchObject({ coupon: 'DEZ', minimumCouponValue: 60, couponDiscountValue: 0 });
});

it('sells a combo at its price and puts what can be had of a list into the cart', async () => {
  const { data } = await ask(COMBO_QUERY, { comboId: 'combo-1', storeId });
  await ask(ADD_COMBO_TO_CART_MUTATION, { addComboToCartId: 'combo-1', storeId });
  expect((await cart()).cartTotalValue).toBe(data.combo.aggregatePrice);

  await ask(ADD_SHOPPING_LIST_TO_CART_MUTATION, { shoppingListId: 'list-1001-1', storeId });
  const { cartItems } = await cart();
  expect(cartItems.length).toBeGreaterThan(data.combo.comboItems.length + 5);
  expect(new Set(cartItems.map(({ product }: any) => product.id)).size).toBe(cartItems.length);
});

it('follows the shopper to another store once they agree to what changed', async () => {
  await add('plain', 3);
  await add('twin', 5);
  await add('discounted', 1);
  expect(await cart('9102')).toMatchObject({ storeId: '9102', changedCartItems: [], quantityOfItems: 9 });

  const change = (kind: keyof typeof productIds, patch: object) =>
    sandbox.do({ action: 'changeProduct', id: productIds[kind], patch });
  change('plain', { price: 2990 });
  change('twin', { stock: 2 });
  change('discounted', { stock: 0 });
  const changed = await cart(storeId);
  expect([changed.storeId, changed.quantityOfItems]).toEqual(['9102', 9]);
  expect(changed.changedCartItems).toMatchObject([
    { updates: [{ __typename: 'PriceCartItemUpdate', fromPrice: 27.9, toPrice: 29.9 }] },
    { updates: [{ __typename: 'QuantityCartItemUpdate', fromQuantity: 5, toQuantity: 2 }] },
    { __typename: 'RemovedCartItemChange' },
  ]);

  await ask(CHANGE_CART_STORE_MUTATION, { storeId });
  expect(await cart(storeId)).toMatchObject({ storeId, quantityOfItems: 5, changedCartItems: [] });
});

it('has a store that sells in its own shop only', async () => {
  expect((await ask(CART_QUERY, { storeId: '9108' })).errors?.[0]?.message).toBe('Request failed with status code 403');
});
