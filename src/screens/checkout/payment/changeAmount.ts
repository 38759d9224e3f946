import { masks } from '@/utils/masks';
import { toCents } from '@/utils/money';

/** Parses the cash that the shopper will hand over, in reais. Returns undefined if it doesn't cover the total. */
export function changeAmount(text: string, total?: number | null) {
  const cents = Number(masks.onlyNumbers(text));
  return cents < toCents(total) ? undefined : cents / 100;
}
