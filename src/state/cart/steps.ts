import { roundQuantity } from '@/utils/money';

interface Steps {
  firstStep: number;
  nextStep: number;
}

/** What the first "+" puts into the cart, and what each further one adds. */
export const stepSizes = (product: { initialWeight?: number | null; incrementalWeight?: number | null }): Steps => ({
  firstStep: product.initialWeight || 1,
  nextStep: product.incrementalWeight || 1,
});

/**
 * Applies a tap, which was meant to change the quantity `from` one value `to` another, to the quantity that the cart
 * really holds.
 */
export function rebaseQuantity(
  held: number,
  { from, to }: { from: number; to: number },
  { firstStep, nextStep }: Steps,
) {
  if (held === from) return to;
  // From nothing to the first weight is one step, however much that weight is.
  const isFirstStep = Math.min(from, to) === 0 && Math.max(from, to) === firstStep;
  const difference = isFirstStep ? Math.sign(to - from) * nextStep : to - from;
  const quantity = roundQuantity((held || firstStep - nextStep) + difference);
  return quantity < firstStep ? 0 : quantity;
}
