import {
  useAddOrUpdateCartItemMutation,
  useApplyCartCouponMutation,
  useEmptyCartMutation,
  useRemoveCartCoupon,
  useRemoveCartItem,
  useSetCartItemRemarksMutation,
  useToggleAcceptSimilarProductMutation,
} from '@/api';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { Emitter } from '@/utils/emitter';
import { percentOf } from '@/utils/money';
import type { Cart, CartActions, CartItem } from './CartContext';
import {
  addLine,
  annotateLine,
  removeAllLines,
  removeCoupon,
  removeLine,
  setCoupon,
  setLine,
  type CartEdit,
} from './cartEdits';
import { landedLine, provisionalLine, temporaryId } from './lines';
import { currentCart, type Change, type OpenCart } from './openCart';

const refetchCart = async () => currentCart()?.ask();

/** Only the back end knows what else follows from a change, such as for a coupon or the fees. */
const askAgain = (isMade: boolean) => void (isMade && refetchCart());

/** Changes the cart on the screen. Rejects when that fails; false without a cart, or when its session has ended. */
async function change(wish: (cart: OpenCart) => Change) {
  const cart = currentCart();
  return cart ? cart.change(wish(cart)) : false;
}

/** Every change of the cart: what shows at once, what is sent, and what stays. */
export function useCartOperations(): CartActions {
  const { showSnackbar, tellUnexpected } = useSnackBar();
  const [addOrUpdate] = useAddOrUpdateCartItemMutation();
  const [remove] = useRemoveCartItem();
  const [empty] = useEmptyCartMutation();
  const [toggleSimilar] = useToggleAcceptSimilarProductMutation();
  const [setRemarks] = useSetCartItemRemarksMutation();
  const [applyCoupon] = useApplyCartCouponMutation();
  const [dropCoupon] = useRemoveCartCoupon();

  const sendQuantity = (wanted: CartItem, put: typeof setLine) =>
    change((cart) => {
      const { product } = wanted;
      const seen = cart.lineOf(product.id);
      let line = wanted;
      let isFixed = cart.isCertain;
      return {
        isQuantity: true,
        edit: (held) => {
          if (!isFixed) line = landedLine(wanted, seen, lineIn(held, product.id));
          return put(product.id, line)(held);
        },
        send: async () => {
          if (!(await cart.becomesKnown())) throw new Error(translate('screen.cart.error_get_cart'));
          isFixed = true;
          const { quantity, variant } = line;
          const { data } = await addOrUpdate({
            variables: { data: { productId: product.id, quantity, storeId: cart.storeId, variantId: variant?.id } },
            context: { debounceKey: `addOrUpdateCartItem-${product.id}-${cart.storeId}` },
          });
          const answer = data?.addOrUpdateCartItem;
          if (answer && (answer.cartItem || quantity === 0)) return put(product.id, answer.cartItem);
        },
      };
    });

  /** For what the back end answers with a mere "success". */
  const sendEdit = (edit: CartEdit, send: (cart: OpenCart) => Promise<{ data?: object } | undefined>) =>
    change((cart) => ({ edit, send: async () => ((await send(cart))?.data ? edit : undefined) }));

  /** The line's id is looked up when its turn has come: a new line has none of its own before. */
  const sendLineEdit = (
    productId: string,
    edit: CartEdit,
    send: (line: CartItem, storeId: string) => Promise<{ data?: object } | undefined>,
  ) =>
    sendEdit(edit, async (cart) => {
      const line = lineIn(cart.answered, productId);
      return line && send(line, cart.storeId);
    });

  const removeCartItemByProductId = async (productId: string) => {
    if (!currentCart()?.lineOf(productId)) return;
    await sendLineEdit(productId, removeLine(productId), ({ id: itemId }, storeId) =>
      remove({ variables: { data: { itemId, storeId } } }),
    ).then(askAgain, tellUnexpected);
  };

  return {
    refetchCart,
    removeCartItemByProductId,
    quantitiesLanded: async () => currentCart()?.landed() ?? true,

    handleUpdateCartItem: (line) =>
      void sendQuantity(line, setLine).then(
        // A coupon's discount may have a limit, or need a minimum.
        (isMade) => askAgain(isMade && Boolean(currentCart()?.answered?.coupon)),
        () => showSnackbar(translate('screen.cart.error_add_item'), 'danger'),
      ),

    addItemToCart: ({ product, quantity, variant, _price }) => {
      const price = percentOf(_price ?? (product.priceWithDiscount || product.price), variant?.percentage ?? 100);
      const wish = { quantity, price, variant: variant ?? null };
      return sendQuantity(provisionalLine(product, currentCart()?.lineOf(product.id), wish), addLine).then(
        (isMade) => {
          askAgain(isMade);
          return isMade;
        },
        (cause) => Promise.reject(new Error('erro ao alterar ou adicionar produto no carrinho', { cause })),
      );
    },

    removeCartItem: async ({ cartItemId }) => {
      const line = findLine(cartItemId);
      if (line) await removeCartItemByProductId(line.product.id);
    },

    emptyCart: () =>
      void sendEdit(removeAllLines, async ({ storeId }) => {
        const answer = await empty({ variables: { storeId } });
        if (answer.data) Emitter.emit('onCartEmpty');
        return answer;
      }).then(askAgain, tellUnexpected),

    onToggleSimilar: ({ cartItemId }) => {
      const line = findLine(cartItemId);
      if (!line) return;
      const { id } = line.product;
      const acceptSimilar = !line.acceptSimilar;
      sendLineEdit(id, annotateLine(id, { acceptSimilar }), async (held, storeId) => {
        // The back end can only toggle. If an earlier toggle failed, the value is already the one that is wanted now.
        if (held.acceptSimilar === acceptSimilar) return undefined;
        return toggleSimilar({ variables: { data: { itemId: held.id, storeId } } });
      }).catch(tellUnexpected);
    },

    onSetItemRemarks: ({ cartItemId, remarks }) => {
      const id = findLine(cartItemId)?.product.id;
      if (!id) return;
      sendLineEdit(id, annotateLine(id, { remarks }), ({ id: itemId }, storeId) =>
        setRemarks({ variables: { data: { itemId, remarks, storeId } } }),
      ).catch(tellUnexpected);
    },

    onCartCouponChanged: async (coupon) => {
      const isMade = await (coupon
        ? change(({ storeId }) => ({
            send: async () => {
              const answer = (await applyCoupon({ variables: { storeId, coupon } })).data?.applyCartCoupon;
              if (!answer) return;
              const { couponDiscountValue, freeShipping } = answer;
              return setCoupon({ coupon, couponDiscountValue, freeShippingCoupon: freeShipping });
            },
          }))
        : sendEdit(removeCoupon, ({ storeId }) => dropCoupon({ variables: { storeId } })));
      askAgain(isMade);
    },
  };
}

const lineIn = (cart: Cart | undefined, productId: string) =>
  cart?.cartItems?.find(({ product }) => product.id === productId);

/** Also by the temporary id that the line had when a sheet was opened for it. */
const findLine = (id: string) =>
  currentCart()?.shown?.cartItems?.find((line) => line.id === id || temporaryId(line.product) === id);
