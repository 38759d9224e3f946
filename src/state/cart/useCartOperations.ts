/*
 * Turns the shopper's actions into changes of the open cart. A change may have an `edit`, which
 * shows the result at once, and has a `send`, which makes the request and resolves with the edit
 * to keep, or with nothing if the response confirms none. Quantities go through `sendQuantity`,
 * which adapts a line to the latest cart until it's sent; other changes mostly go through
 * `sendEdit`. Many actions then refetch the cart. Some report a failure themselves, while
 * `addItemToCart` and `onCartCouponChanged` leave a rejection to their caller.
 */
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
import { optimisticLine, rebaseLine, temporaryId } from './lines';
import { currentCart, type Change, type OpenCart } from './openCart';

const refetchCart = async () => currentCart()?.refetch();

/** Only the back end knows the other effects of a change, such as on a coupon or the fees. */
const refetchIfMade = (isMade: boolean) => void (isMade && refetchCart());

/** Changes the current cart. Rejects on failure; resolves with false without a cart, or if its session has ended. */
async function change(createChange: (cart: OpenCart) => Change) {
  // Looked up at the time of the action, not of the render, so that the change goes to the cart
  // that's open now.
  const cart = currentCart();
  return cart ? cart.change(createChange(cart)) : false;
}

/** All changes to the cart: what shows at once, what's sent, and what remains after the response. */
export function useCartOperations(): CartActions {
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const [addOrUpdate] = useAddOrUpdateCartItemMutation();
  const [remove] = useRemoveCartItem();
  const [empty] = useEmptyCartMutation();
  const [toggleSimilar] = useToggleAcceptSimilarProductMutation();
  const [setRemarks] = useSetCartItemRemarksMutation();
  const [applyCoupon] = useApplyCartCouponMutation();
  const [dropCoupon] = useRemoveCartCoupon();

  const sendQuantity = (requested: CartItem, createEdit: typeof setLine) =>
    change((cart) => {
      const { product } = requested;
      // The line as it was at the tap. Together with `requested` it tells what the tap meant to
      // change, which `rebaseLine` needs.
      const previous = cart.lineOf(product.id);
      // Shared by `edit` and `send`: the line that was last shown is the one that's sent.
      let line = requested;
      let isFixed = cart.isCertain;
      return {
        isQuantity: true,
        edit: (latestCart) => {
          // May run repeatedly while the change waits, each time starting from `requested` again,
          // so that the steps don't add up.
          if (!isFixed) line = rebaseLine(requested, previous, lineIn(latestCart, product.id));
          return createEdit(product.id, line)(latestCart);
        },
        send: async () => {
          if (!(await cart.ensureLoaded())) throw new Error(translate('screen.cart.error_get_cart'));
          // From here on, `edit` must keep showing the quantity that the request carries, even if
          // the cart changes meanwhile. There's no `await` between this and reading `line`, so the
          // two can't differ.
          isFixed = true;
          const { quantity, variant } = line;
          const { data } = await addOrUpdate({
            variables: { data: { productId: product.id, quantity, storeId: cart.storeId, variantId: variant?.id } },
            context: { debounceKey: `addOrUpdateCartItem-${product.id}-${cart.storeId}` },
          });
          const response = data?.addOrUpdateCartItem;
          // A response without a line is accepted just for a quantity of 0, where it means that
          // the line is gone. For another quantity, `send` resolves without an edit.
          if (response && (response.cartItem || quantity === 0)) return createEdit(product.id, response.cartItem);
        },
      };
    });

  /** For changes to which the back end only responds with "success". */
  const sendEdit = (edit: CartEdit, send: (cart: OpenCart) => Promise<{ data?: object } | undefined>) =>
    change((cart) => ({ edit, send: async () => ((await send(cart))?.data ? edit : undefined) }));

  /** Looks up the line's id only when the change is sent: until then, a new line has a temporary one. */
  const sendLineEdit = (
    productId: string,
    edit: CartEdit,
    send: (line: CartItem, storeId: string) => Promise<{ data?: object } | undefined>,
  ) =>
    sendEdit(edit, async (cart) => {
      // If the confirmed cart has no such line, no request is made, and `sendEdit` gets no data
      // and so keeps no edit.
      const line = lineIn(cart.confirmed, productId);
      return line && send(line, cart.storeId);
    });

  const removeCartItemByProductId = async (productId: string) => {
    if (!currentCart()?.lineOf(productId)) return;
    await sendLineEdit(productId, removeLine(productId), ({ id: itemId }, storeId) =>
      remove({ variables: { data: { itemId, storeId } } }),
    ).then(refetchIfMade, showUnexpectedError);
  };

  return {
    refetchCart,
    removeCartItemByProductId,
    waitForChanges: async () => currentCart()?.waitForChanges() ?? true,

    // Sets the line's quantity and handles a failure here, so the caller has nothing to wait for.
    handleUpdateCartItem: (line) =>
      void sendQuantity(line, setLine).then(
        // A coupon's discount may have a limit, or need a minimum.
        (isMade) => refetchIfMade(isMade && Boolean(currentCart()?.confirmed?.coupon)),
        () => showSnackbar(translate('screen.cart.error_add_item'), 'danger'),
      ),

    addItemToCart: ({ product, quantity, variant, _price }) => {
      // A `_price` of 0 is kept, but a `priceWithDiscount` of 0 gives way to the full price. At a
      // discounted price of 8, a variant of 50% costs 4.
      const price = percentOf(_price ?? (product.priceWithDiscount || product.price), variant?.percentage ?? 100);
      const choice = { quantity, price, variant: variant ?? null };
      return sendQuantity(optimisticLine(product, currentCart()?.lineOf(product.id), choice), addLine).then(
        (isMade) => {
          refetchIfMade(isMade);
          return isMade;
        },
        (cause) => Promise.reject(new Error('erro ao alterar ou adicionar produto no carrinho', { cause })),
      );
    },

    // Goes on with the product's id, because the line's own id may change between the tap and the
    // request.
    removeCartItem: async ({ cartItemId }) => {
      const line = findLine(cartItemId);
      if (line) await removeCartItemByProductId(line.product.id);
    },

    emptyCart: () =>
      void sendEdit(removeAllLines, async ({ storeId }) => {
        const response = await empty({ variables: { storeId } });
        // Emitted on a response with data, not when the cart merely looks empty. The response must
        // still be returned, as `sendEdit` checks its data.
        if (response.data) Emitter.emit('onCartEmpty');
        return response;
      }).then(refetchIfMade, showUnexpectedError),

    onToggleSimilar: ({ cartItemId }) => {
      const line = findLine(cartItemId);
      if (!line) return;
      const { id } = line.product;
      // The wanted value is fixed at the tap and compared with the refetched line: if that already
      // has it, a toggle would undo it.
      const acceptSimilar = !line.acceptSimilar;
      sendEdit(annotateLine(id, { acceptSimilar }), async (cart) => {
        // The back end can only toggle, and another phone may already have made the same choice.
        const latestLine = lineIn(await cart.refetch(), id);
        if (!latestLine || latestLine.acceptSimilar === acceptSimilar) return undefined;
        return toggleSimilar({ variables: { data: { itemId: latestLine.id, storeId: cart.storeId } } });
      }).catch(showUnexpectedError);
    },

    onSetItemRemarks: ({ cartItemId, remarks }) => {
      const id = findLine(cartItemId)?.product.id;
      if (!id) return;
      sendLineEdit(id, annotateLine(id, { remarks }), ({ id: itemId }, storeId) =>
        setRemarks({ variables: { data: { itemId, remarks, storeId } } }),
      ).catch(showUnexpectedError);
    },

    // A new coupon shows after the response, since its discount comes from there; a removal shows
    // at once. If the request fails, the promise rejects and the cart isn't refetched here.
    onCartCouponChanged: async (coupon) => {
      const isMade = await (coupon
        ? change(({ storeId }) => ({
            send: async () => {
              const response = (await applyCoupon({ variables: { storeId, coupon } })).data?.applyCartCoupon;
              if (!response) return;
              const { couponDiscountValue, freeShipping } = response;
              return setCoupon({ coupon, couponDiscountValue, freeShippingCoupon: freeShipping });
            },
          }))
        : sendEdit(removeCoupon, ({ storeId }) => dropCoupon({ variables: { storeId } })));
      refetchIfMade(isMade);
    },
  };
}

/**
 * Goes by the product, since the same line may have a temporary id in one cart and its final id in
 * another.
 */
const lineIn = (cart: Cart | undefined, productId: string) =>
  cart?.cartItems?.find(({ product }) => product.id === productId);

/** Also finds a line by the temporary id that it had when a sheet was opened for it. */
const findLine = (id: string) =>
  currentCart()?.optimisticCart?.cartItems?.find((line) => line.id === id || temporaryId(line.product) === id);
