import {
  useAddOrUpdateCartItemMutation,
  useApplyCartCouponMutation,
  useEmptyCartMutation,
  useRemoveCartCoupon,
  useRemoveCartItem,
  useSetCartItemRemarksMutation,
  useToggleAcceptSimilarProductMutation,
} from '@/api';
import { outcomeOf } from '@/client/errors';
import { readTokens } from '@/client/tokens';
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
import { cartStore, type Change } from './cartStore';
import { landedLine, provisionalLine, temporaryId } from './lines';

interface Asking {
  storeId: string;
  refetchCart: CartActions['refetchCart'];
  /** Whether the back end has said what the cart holds, or says so now. */
  cartBecomesKnown: () => Promise<boolean>;
  /** Asks for the cart again if the cache may not be right after a change that has just been answered. */
  catchUp: () => void;
}

/** A request's answer, or nothing when its session has ended. */
type Verdict = { message?: string | null } | null | undefined;

/** Every change of the cart: what shows at once, what is sent, and what stays. */
export function useCartOperations({ storeId, refetchCart, cartBecomesKnown, catchUp }: Asking): CartActions {
  const { showSnackbar, tellUnexpected } = useSnackBar();
  const [addOrUpdate] = useAddOrUpdateCartItemMutation();
  const [remove] = useRemoveCartItem();
  const [empty] = useEmptyCartMutation();
  const [toggleSimilar] = useToggleAcceptSimilarProductMutation();
  const [setRemarks] = useSetCartItemRemarksMutation();
  const [applyCoupon] = useApplyCartCouponMutation();
  const [dropCoupon] = useRemoveCartCoupon();

  const askAgain = () => void refetchCart();

  /**
   * A change whose answer got lost may have been made, so the cart is asked for again. For a quantity always: it's sent
   * again by itself, and the try before a refusal may have succeeded. Before the cart is known, nothing has been sent.
   */
  const change = (wish: Change) =>
    cartStore.change(wish).catch((error) => {
      if (cartStore.isKnown() && (wish.isQuantity || outcomeOf(error) === 'lost')) askAgain();
      throw error;
    });

  /** Until the cart is known, a tap only adds to whatever the line holds. The quantity is fixed when it's sent. */
  const sendQuantity = (wanted: CartItem, put: typeof setLine) => {
    const { product } = wanted;
    const seen = cartStore.lineOf(product.id);
    let line = wanted;
    let isFixed = cartStore.isKnown();
    return change({
      isQuantity: true,
      edit: (cart) => {
        if (!isFixed) line = landedLine(wanted, seen, lineIn(cart, product.id));
        return put(product.id, line)(cart);
      },
      send: async () => {
        isFixed = isFixed || (await cartBecomesKnown());
        if (!isFixed) {
          // The session has ended, and its taps with it: that is no failure.
          if (!readTokens().token) return undefined;
          throw new Error(translate('screen.cart.error_get_cart'));
        }
        const { quantity, variant } = line;
        const { data } = await addOrUpdate({
          variables: { data: { productId: product.id, quantity, storeId, variantId: variant?.id } },
          context: { debounceKey: `addOrUpdateCartItem-${product.id}-${storeId}` },
        });
        const answer = data?.addOrUpdateCartItem;
        return answer && (answer.cartItem || quantity === 0) ? put(product.id, answer.cartItem) : undefined;
      },
    });
  };

  /** For what the back end answers with a mere "success". */
  const sendEdit = (edit: CartEdit, send: () => Promise<Verdict>) =>
    change({
      edit,
      send: async () => {
        const verdict = await send();
        if (verdict === undefined) return undefined;
        if (verdict?.message !== 'success') throw new Error(verdict?.message || translate('errors.unexpected'));
        return edit;
      },
    });

  /** The line's id is looked up when its turn has come: a new line has none of its own before. */
  const sendLineEdit = (productId: string, edit: CartEdit, send: (itemId: string) => Promise<Verdict>) =>
    sendEdit(edit, async () => {
      const line = lineIn(cartStore.answered(), productId);
      return line && send(line.id);
    });

  const removeCartItemByProductId = async (productId: string) => {
    if (!cartStore.lineOf(productId)) return;
    await sendLineEdit(productId, removeLine(productId), (itemId) =>
      remove({ variables: { data: { itemId, storeId } } }).then(({ data }) => data?.removeCartItem),
    ).then(askAgain, tellUnexpected);
  };

  return {
    refetchCart,
    removeCartItemByProductId,
    quantitiesLanded: cartStore.landed,

    handleUpdateCartItem: (line) =>
      void sendQuantity(line, setLine).then(catchUp, () =>
        showSnackbar(translate('screen.cart.error_add_item'), 'danger'),
      ),

    addItemToCart: ({ product, quantity, variant, _price }) => {
      const price = percentOf(_price ?? (product.priceWithDiscount || product.price), variant?.percentage ?? 100);
      const line = provisionalLine(product, cartStore.lineOf(product.id), {
        quantity,
        price,
        variant: variant ?? null,
      });
      return sendQuantity(line, addLine).then(
        () => {
          askAgain();
          return Boolean(readTokens().token);
        },
        (cause) => Promise.reject(new Error('erro ao alterar ou adicionar produto no carrinho', { cause })),
      );
    },

    removeCartItem: async ({ cartItemId }) => {
      const line = findLine(cartItemId);
      if (line) await removeCartItemByProductId(line.product.id);
    },

    emptyCart: () =>
      void sendEdit(removeAllLines, async () => {
        const { data } = await empty({ variables: { storeId } });
        if (data?.emptyCart?.message === 'success') Emitter.emit('onCartEmpty');
        return data?.emptyCart;
      }).then(askAgain, tellUnexpected),

    onToggleSimilar: ({ cartItemId }) => {
      const line = findLine(cartItemId);
      if (!line) return;
      const { id } = line.product;
      const acceptSimilar = !line.acceptSimilar;
      sendLineEdit(id, annotateLine(id, { acceptSimilar }), async (itemId) => {
        // The back end can only toggle. If an earlier toggle failed, the value is already the one that is wanted now.
        if (findLine(itemId, cartStore.answered())?.acceptSimilar === acceptSimilar) return undefined;
        const { data } = await toggleSimilar({ variables: { data: { itemId, storeId } } });
        return data?.toggleAcceptSimilarProduct;
      }).then(catchUp, tellUnexpected);
    },

    onSetItemRemarks: ({ cartItemId, remarks }) => {
      const id = findLine(cartItemId)?.product.id;
      if (!id) return;
      sendLineEdit(id, annotateLine(id, { remarks }), (itemId) =>
        setRemarks({ variables: { data: { itemId, remarks, storeId } } }).then(({ data }) => data?.setCartItemRemarks),
      ).then(catchUp, tellUnexpected);
    },

    onCartCouponChanged: (coupon) => {
      const sendRemoval = () => dropCoupon({ variables: { storeId } }).then(({ data }) => data?.removeCartCoupon);
      if (!coupon) return sendEdit(removeCoupon, sendRemoval).then(askAgain);
      const send = async () => {
        const answer = (await applyCoupon({ variables: { storeId, coupon } })).data?.applyCartCoupon;
        if (!answer) return undefined;
        const { couponDiscountValue, freeShipping } = answer;
        return setCoupon({ coupon, couponDiscountValue, freeShippingCoupon: freeShipping });
      };
      return change({ send }).then(askAgain);
    },
  };
}

const lineIn = (cart: Cart | undefined, productId: string) =>
  cart?.cartItems?.find(({ product }) => product.id === productId);

/** Also by the temporary id that the line had when a sheet was opened for it. */
const findLine = (id: string, cart = cartStore.shown()) =>
  cart?.cartItems?.find((line) => line.id === id || temporaryId(line.product) === id);
