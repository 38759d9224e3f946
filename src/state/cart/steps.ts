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

/** Where a tap that led from one quantity to another leads from the one that is held in truth. */
export function landOn(held: number, { from, to }: { from: number; to: number }, { firstStep, nextStep }: Steps) {
  if (held === from) return to;
  // Between nothing and the first weight lies one step, as between any two others.
  const isFirstStep = Math.min(from, to) === 0 && Math.max(from, to) === firstStep;
  const difference = isFirstStep ? Math.sign(to - from) * nextStep : to - from;
  const quantity = roundQuantity((held || firstStep - nextStep) + difference);
  return quantity < firstStep ? 0 : quantity;
}
