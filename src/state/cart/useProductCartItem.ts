import { useState } from 'react';
import { useCartActions, useCartLine, type CartProduct, type Variant } from './CartContext';
import { provisionalLine } from './lines';
import { currentCart } from './openCart';
import { clubDiscount, computeUnitPrice, reachedPrices } from './prices';

/** Binds a product to its line in the cart. It redraws with that line alone, so every card of a list may use it. */
export function useProductCartItem(product: CartProduct | null | undefined) {
  const { handleUpdateCartItem } = useCartActions();
  const cartItem = useCartLine(product?.id);
  const [chosenVariant, setChosenVariant] = useState<Variant>();

  const quantity = cartItem?.quantity ?? 0;
  const usualVariant = product?.priorityVariant ?? product?.variants?.find((variant) => variant?.default);
  const selectedVariant = (cartItem ? cartItem.variant : chosenVariant) ?? usualVariant ?? null;

  const send = (quantity: number, variant: Variant | null) => {
    if (!product) return;
    const wish = { quantity, variant, price: computeUnitPrice(product, quantity, variant) };
    handleUpdateCartItem(provisionalLine(product, currentCart()?.lineOf(product.id), wish));
  };

  return {
    cartItem,
    selectedVariant,
    /** 0 takes the line out. */
    onChangeQuantity: (wanted: number) => {
      if (wanted !== quantity) send(wanted, selectedVariant);
    },
    onChangeVariant: (variant: Variant) => {
      setChosenVariant(variant);
      if (cartItem) send(quantity, variant);
    },
    hasReachedLimit: quantity >= (product?.limitSaleCart || Infinity),
    ...reachedPrices(product ?? {}, quantity, selectedVariant),
    discountApplied: clubDiscount(product ?? {}, quantity, selectedVariant)?.saved ?? 0,
  };
}
