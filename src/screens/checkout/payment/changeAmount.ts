import { masks } from '@/utils/masks';
import { toCents } from '@/utils/money';

/** The reais that the shopper will hand over, read from the field's text; nothing if they don't cover the total. */
export function changeAmount(text: string, total?: number | null) {
  const cents = Number(masks.onlyNumbers(text));
  return cents < toCents(total) ? undefined : cents / 100;
}
