/*
 * Answers the cart query and mutations from carts kept in the sandbox state, one per shopper. The
 * mutations other than changeCartStore go through openCart, which moves the cart to the requested
 * store, or throws if changed prices or stock keep it at another one. The query takes the same
 * path but returns such changes for the shopper to confirm, and changeCartStore is that
 * confirmation. Carts are edited in place, so nothing has to be written back.
 */
import { emptyCart, type Cart, type CartLine } from '../data/cart';
import { coupons } from '../data/checkout';
import { findProduct } from '../data/products';
import type { Context, Domain } from '../domain';
import { ApiError } from '../errors';
import type {
  MutationAddComboToCartArgs,
  MutationAddOrUpdateCartItemArgs,
  MutationAddShoppingListToCartArgs,
  MutationApplyCartCouponArgs,
  MutationChangeCartStoreArgs,
  MutationEmptyCartArgs,
  MutationRemoveCartCouponArgs,
  MutationRemoveCartInvalidItemsArgs,
  MutationRemoveCartItemArgs,
  MutationSetCartItemRemarksArgs,
  MutationToggleAcceptSimilarProductArgs,
  QueryCartArgs,
} from '../types.generated';
import { cartResponse, itemIdOf, lineResponse, totalsOf } from './cartResponse';
import { isPickUpOnly, lineOf, maxQuantityOf, mergeLines, refreshLines } from './cartLines';
import { storeByEcommerceId } from './places';
import { reais } from './products';

export const success = { message: 'success' };

/** Returns the shopper's cart, whichever store it's at, or creates one at the given store. */
export function findOrCreateCart({ state, shopper }: Context, storeId: string) {
  const { id } = shopper();
  const existing = state.carts.find(({ personId }) => personId === id);
  if (existing) return existing;
  const cart = emptyCart(id, storeId);
  state.carts.push(cart);
  return cart;
}

/**
 * Clears the slot and payment only when the store really changes, so confirming new prices at the
 * same store keeps both. The coupon stays in either case.
 */
function move(cart: Cart, storeId: string, lines: CartLine[]) {
  cart.lines = lines;
  if (cart.storeId !== storeId) Object.assign(cart, { storeId, slot: null, payment: null });
}

function checkStore(context: Context, storeId: string) {
  const store = storeByEcommerceId(context, storeId);
  if (!store) throw new ApiError('Escolha uma loja.');
  // This text tells the app that the store doesn't sell through it.
  if (!store.externalSalesAllowed) throw new ApiError('Request failed with status code 403');
}

/** Moves the cart to the store, unless prices or stock have changed: the shopper must accept such changes first. */
function enterStore(context: Context, storeId: string) {
  // Comes first, so that a request for a store that is refused creates no cart.
  checkStore(context, storeId);
  const cart = findOrCreateCart(context, storeId);
  const { lines, changes } = refreshLines(context.state, cart.lines);
  // While there are changes, nothing is written, so the next request reports them again. Otherwise
  // the cart gets new line objects: a line looked up before this call no longer belongs to it.
  if (!changes.length) move(cart, storeId, lines);
  return { cart, changes };
}

/** Returns the shopper's cart for a mutation at this store. Throws if the cart is still at another one. */
export function openCart(context: Context, storeId: string) {
  const { cart } = enterStore(context, storeId);
  // Pending changes stop a mutation only if the cart is at another store. At its own store, the
  // mutation goes on with the lines as last stored.
  if (cart.storeId !== storeId) throw new ApiError('Confirme antes as mudanças no seu carrinho.');
  cart.updatedAt = new Date().toISOString();
  return cart;
}

const findLine = (cart: Cart, itemId: string) => {
  const line = cart.lines.find((each) => itemIdOf(cart, each) === itemId);
  if (!line) throw new ApiError('Este produto não está mais no carrinho.');
  return line;
};

export const cart: Domain = {
  queries: {
    cart: ({ storeId }: QueryCartArgs, context) => {
      const { cart, changes } = enterStore(context, storeId);
      const { state } = context;
      // Dropping the cart also loses its coupon, slot and payment; the next request starts with a
      // new one.
      if (state.dropsEmptyCarts && !cart.lines.length && !changes.length) {
        state.carts = state.carts.filter((each) => each !== cart);
        return null;
      }
      // The changes must follow the spread, because cartResponse sets an empty list. While they
      // are pending, the response still shows the lines as last stored.
      return { ...cartResponse(context, cart), changedCartItems: changes };
    },
  },
  mutations: {
    addOrUpdateCartItem: ({ data }: MutationAddOrUpdateCartItemArgs, context) => {
      const { state } = context;
      const { productId, quantity, variantId } = data;
      const cart = openCart(context, data.storeId);
      const product = findProduct(state, productId);
      if (!product) throw new ApiError('Este produto não é mais vendido.');
      // Products with an initial weight can be bought in fractions, such as 0.3; others only in
      // whole numbers.
      const isWholeOrWeighed = product.initialWeight !== null || Number.isInteger(quantity);
      if (quantity < 0 || !isWholeOrWeighed) throw new ApiError('Quantidade inválida.');

      // Without a match the index is -1, which makes `existing` undefined. Setting an absent
      // product to zero then removes nothing and still succeeds.
      const index = cart.lines.findIndex((line) => line.productId === productId);
      const existing = cart.lines[index];
      if (quantity === 0) {
        cart.lines = cart.lines.filter((line) => line !== existing);
        return { cartItem: null };
      }
      // Only increases are checked: with 8 in the cart and a maximum of 5, the shopper can go down
      // to 7 but not up to 9.
      const isIncrease = quantity > (existing?.quantity ?? 0);
      if (isIncrease && quantity > maxQuantityOf(product)) throw new ApiError('Não temos essa quantidade em estoque.');

      const line = lineOf(product, quantity, { ...existing, variantId: variantId ?? existing?.variantId });
      // Replaces the line where it stands, or appends it: at the index after the last line, splice
      // has nothing to delete.
      cart.lines.splice(existing ? index : cart.lines.length, 1, line);
      return { cartItem: lineResponse(state, cart, line) };
    },
    removeCartItem: ({ data }: MutationRemoveCartItemArgs, context) => {
      const cart = openCart(context, data.storeId);
      // Removing twice is fine: the app may repeat a request whose response was lost.
      cart.lines = cart.lines.filter((line) => itemIdOf(cart, line) !== data.itemId);
      return success;
    },
    emptyCart: ({ storeId }: MutationEmptyCartArgs, context) => {
      openCart(context, storeId).lines = [];
      return success;
    },
    setCartItemRemarks: ({ data }: MutationSetCartItemRemarksArgs, context) => {
      findLine(openCart(context, data.storeId), data.itemId).remarks = data.remarks || null;
      return success;
    },
    toggleAcceptSimilarProduct: ({ data }: MutationToggleAcceptSimilarProductArgs, context) => {
      const line = findLine(openCart(context, data.storeId), data.itemId);
      line.acceptSimilar = !line.acceptSimilar;
      return success;
    },
    applyCartCoupon: ({ storeId, coupon: code }: MutationApplyCartCouponArgs, context) => {
      const cart = openCart(context, storeId);
      // Accepts lower case and surrounding spaces, which requires the codes in the data to be in
      // upper case.
      const coupon = coupons.find((each) => each.code === code.trim().toUpperCase());
      if (!coupon) throw new ApiError('Não encontramos este cupom.');
      if (coupon.refusal) throw new ApiError(coupon.refusal);
      // Only the goods count towards the minimum, not the service fee or freight, and reaching it
      // exactly is enough.
      if (totalsOf(context.state, cart).items < coupon.minimum)
        throw new ApiError(`Este cupom vale para compras a partir de R$ ${reais(coupon.minimum)},00.`);
      // Must be set before the totals are calculated again, as totalsOf takes the discount from
      // the cart's coupon.
      cart.coupon = coupon;
      return { couponDiscountValue: reais(totalsOf(context.state, cart).discount), freeShipping: coupon.freeShipping };
    },
    removeCartCoupon: ({ storeId }: MutationRemoveCartCouponArgs, context) => {
      openCart(context, storeId).coupon = null;
      return success;
    },
    /** The shopper accepts the reported changes, whether or not the cart moves to another store. */
    changeCartStore: ({ storeId }: MutationChangeCartStoreArgs, context) => {
      checkStore(context, storeId);
      const cart = findOrCreateCart(context, storeId);
      move(cart, storeId, refreshLines(context.state, cart.lines).lines);
      return success;
    },
    removeCartInvalidItems: ({ storeId }: MutationRemoveCartInvalidItemsArgs, context) => {
      const cart = openCart(context, storeId);
      cart.lines = cart.lines.filter((line) => !isPickUpOnly(context.state, line));
      return success;
    },
    addComboToCart: ({ id, storeId }: MutationAddComboToCartArgs, context) => {
      const { state } = context;
      const cart = openCart(context, storeId);
      const combo = state.combos.find((each) => each.id === id);
      if (!combo) throw new ApiError('Este combo não é mais vendido.');
      const lines = combo.items.map(({ productId, quantity, ...item }) =>
        lineOf(findProduct(state, productId)!, quantity, item),
      );
      // These lines have just been priced, so a change here means that a quantity exceeds its
      // maximum. The combo is then refused as a whole, before the cart is touched.
      if (refreshLines(state, lines).changes.length) throw new ApiError('Um produto deste combo está em falta.');
      // Refreshing after the merge prices the summed quantities and caps them: 4 in the cart plus
      // 2 from the combo become 5 if the maximum is 5.
      cart.lines = refreshLines(state, mergeLines(cart.lines, lines)).lines;
      return success;
    },
    addShoppingListToCart: ({ shoppingListId, storeId }: MutationAddShoppingListToCartArgs, context) => {
      const { state, shopper } = context;
      const cart = openCart(context, storeId);
      // Another shopper's list gives the same error as one that doesn't exist.
      const list = state.onlineLists.find(({ id, consumerId }) => id === shoppingListId && consumerId === shopper().id);
      if (!list) throw new ApiError('Esta lista não existe mais.');
      // Lists refer to models, so the first product of the model is taken, and items without one
      // are skipped.
      const lines = list.items.flatMap(({ modelId }) => {
        const product = state.products.find((each) => each.modelId === modelId);
        return product ? lineOf(product, product.initialWeight ?? 1) : [];
      });
      cart.lines = refreshLines(state, mergeLines(cart.lines, lines)).lines;
      return { success: 'success' };
    },
  },
};
