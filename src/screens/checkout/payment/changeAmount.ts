import { masks } from '@/utils/masks';
import { toCents } from '@/utils/money';

/** Reads from the field how much cash the shopper will hand over, in reais. Undefined if it doesn't cover the total. */
export function changeAmount(text: string, total?: number | null) {
  const cents = Number(masks.onlyNumbers(text));
  return cents < toCents(total) ? undefined : cents / 100;
}
