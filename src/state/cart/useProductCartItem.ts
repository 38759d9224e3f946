/*
 * Gives a product's card its cart line, the variant to show, the prices at the current quantity
 * and the handlers to change them. Both handlers go through `send`, which prices the new choice
 * and passes an optimistic line to the cart's actions.
 */
import { useState } from 'react';
import { useCartActions, useCartLine, type CartProduct, type Variant } from './CartContext';
import { optimisticLine } from './lines';
import { currentCart } from './openCart';
import { clubDiscount, computeUnitPrice, specialPrices } from './prices';

/**
 * Connects a product to its line in the cart. It re-renders only when that line changes, so every card of a list may
 * use it.
 */
export function useProductCartItem(product: CartProduct | null | undefined) {
  const { handleUpdateCartItem } = useCartActions();
  const cartItem = useCartLine(product?.id);
  const [chosenVariant, setChosenVariant] = useState<Variant>();

  const quantity = cartItem?.quantity ?? 0;
  const defaultVariant = product?.priorityVariant ?? product?.variants?.find((variant) => variant?.default);
  // A line's own variant comes before the local choice, which counts only while there's no line.
  // Either falls back to the default.
  const selectedVariant = (cartItem ? cartItem.variant : chosenVariant) ?? defaultVariant ?? null;

  const send = (quantity: number, variant: Variant | null) => {
    if (!product) return;
    const choice = { quantity, variant, price: computeUnitPrice(product, quantity, variant) };
    handleUpdateCartItem(optimisticLine(product, currentCart()?.lineOf(product.id), choice));
  };

  return {
    cartItem,
    selectedVariant,
    /** 0 removes the line. */
    onChangeQuantity: (newQuantity: number) => {
      // Choosing the same quantity again sends nothing.
      if (newQuantity !== quantity) send(newQuantity, selectedVariant);
    },
    onChangeVariant: (variant: Variant) => {
      // Remembered even without a line, so that the first quantity is added with this variant. An
      // existing line is sent again at its quantity, with a new price.
      setChosenVariant(variant);
      if (cartItem) send(quantity, variant);
    },
    hasReachedLimit: quantity >= (product?.limitSaleCart || Infinity),
    ...specialPrices(product ?? {}, quantity, selectedVariant),
    discountApplied: clubDiscount(product ?? {}, quantity, selectedVariant)?.saved ?? 0,
  };
}
