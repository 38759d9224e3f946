/*
 * Runs cart edits on small partial carts and compares the totals they compute. Each row gives a
 * title, a cart, an edit and the fields expected afterwards; fields that a row leaves out aren't
 * checked. The shared test body then applies the same edit to its own result, which must change
 * nothing.
 */
import type { Cart, CartItem } from './CartContext';
import { addLine, removeCoupon, removeLine, setLine } from './cartEdits';
import { optimisticLine } from './lines';

/**
 * The edits find a line by its product's id, not by `line-…`. `price` is before `discount`, so a
 * line is worth (price - discount) × quantity. A nonzero `initialWeight` makes it count as one
 * item.
 */
const line = (id: string, quantity: number, price: number, { discount = 0, initialWeight = 0 } = {}) =>
  ({ id: `line-${id}`, quantity, price, discount, product: { id, initialWeight } }) as CartItem;
/** The line of a product for R$ 8, once in a new quantity. Before, its price and discount were these. */
const withNewQuantity = (price: number, discount: number) =>
  optimisticLine({ id: 'pie', price: 10, priceWithDiscount: 8 }, line('pie', 2, price, { discount }), {
    quantity: 3,
    price: 8,
    variant: null,
  });
const cartOf100 = { cartItems: [line('rice', 10, 10)], cartTotalValue: 100, subTotal: 100 };

// In the milk row the total is 100 + 20 = 120. The coupon's shown value is 10% of that, 12, but
// the subtotal deducts 10% of 125, fee included: 125 - 12.5 = 112.5. In the first pie row the
// coupon of 5 outlives the last line, so the subtotal stops at 0.
test.each([
  [
    'a stepper’s change updates fee and coupon',
    { ...cartOf100, ecommerceFee: 10, couponPercentage: 5 },
    setLine('rice', line('rice', 12, 10)),
    { quantityOfItems: 12, cartTotalValue: 120, ecommerceFeeValue: 12, couponDiscountValue: 6, subTotal: 126 },
  ],
  [
    'a fixed coupon stays, and a product sold by weight counts as one',
    { ...cartOf100, couponDiscountValue: 8 },
    setLine('ham', line('ham', 0.45, 10, { initialWeight: 0.3 })),
    { quantityOfItems: 11, couponDiscountValue: 8, subTotal: 96.5 },
  ],
  [
    'an added item keeps the fee, to which the coupon applies too',
    { ...cartOf100, ecommerceFeeValue: 5, couponPercentage: 10 },
    addLine('milk', line('milk', 4, 5)),
    { cartTotalValue: 120, couponDiscountValue: 12, subTotal: 112.5 },
  ],
  [
    'removing a discounted line deducts its discounted price',
    { cartItems: [line('pie', 2, 10, { discount: 2 })], cartTotalValue: 16, couponDiscountValue: 5 },
    setLine('pie', null),
    { cartItems: [], quantityOfItems: 0, cartTotalValue: 0, subTotal: 0 },
  ],
  [
    'a discount that the new price includes is not deducted again',
    { cartItems: [line('pie', 2, 10, { discount: 2 })], cartTotalValue: 16 },
    setLine('pie', withNewQuantity(10, 2)),
    { quantityOfItems: 3, cartTotalValue: 24 },
  ],
  [
    'the discount of a combo stays',
    { cartItems: [line('pie', 2, 8, { discount: 1 })], cartTotalValue: 14 },
    setLine('pie', withNewQuantity(8, 1)),
    { quantityOfItems: 3, cartTotalValue: 21 },
  ],
  [
    'a removal is exact to the cent',
    { cartItems: [line('a', 1, 0.1), line('b', 1, 0.2)], cartTotalValue: 0.3, subTotal: 0.3 },
    removeLine('a'),
    { cartTotalValue: 0.2, subTotal: 0.2 },
  ],
  [
    'removing a coupon adds its discount back',
    { subTotal: 92, couponDiscountValue: 8 },
    removeCoupon,
    { subTotal: 100 },
  ],
])('%s, even if applied twice', (_, cart, edit, expected) => {
  // The cast is needed because the rows hold only the fields that their edit reads.
  const once = edit(cart as Cart);
  expect(once).toMatchObject(expected);
  expect(edit(once)).toEqual(once);
});
