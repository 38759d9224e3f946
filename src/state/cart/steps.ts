import { roundQuantity } from '@/utils/money';

interface Steps {
  firstStep: number;
  nextStep: number;
}

/** The quantity that the first "+" puts into the cart, and the one that each further "+" adds. */
export const stepSizes = (product: { initialWeight?: number | null; incrementalWeight?: number | null }): Steps => ({
  firstStep: product.initialWeight || 1,
  nextStep: product.incrementalWeight || 1,
});

/**
 * Applies a tap, which was meant to change the quantity `from` one value `to` another, to the `actual` quantity in the
 * cart.
 */
export function rebaseQuantity(
  actual: number,
  { from, to }: { from: number; to: number },
  { firstStep, nextStep }: Steps,
) {
  if (actual === from) return to;
  // From nothing to the first weight is one step, however much that weight is.
  const isFirstStep = Math.min(from, to) === 0 && Math.max(from, to) === firstStep;
  const difference = isFirstStep ? Math.sign(to - from) * nextStep : to - from;
  const quantity = roundQuantity((actual || firstStep - nextStep) + difference);
  return quantity < firstStep ? 0 : quantity;
}
