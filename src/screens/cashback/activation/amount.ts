import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { masks } from '@/utils/masks';

/** "99.999,99" */
const MAX_TEXT_LENGTH = 9;

/** Rounds down to whole cents. `toFixed` absorbs floating-point errors: 19.99 must not become 19.98. */
export const wholeCents = (amount: number) => Math.floor(Number((amount * 100).toFixed(6))) / 100;

/** Reads the digits of a text as cents. */
export const stringValueToNumber = (text = '') => Number(masks.onlyNumbers(text)) / 100;

export const amountText = (amount: number) => currency(amount, { currencySymbol: '' });

export const formatValue = (typed: string) => amountText(stringValueToNumber(typed));

/** Returns the field's next text. Typing can't exceed the longest one, but a longer initial text can be shortened. */
export function afterTyping(current: string, typed: string) {
  const next = formatValue(typed);
  return next.length > MAX_TEXT_LENGTH && next.length > current.length ? current : next;
}

/** Validates the field: returns why its amount can't be activated, or undefined if it can. */
export const activationSchema = (available: number) => (text: string) => {
  const amount = stringValueToNumber(text);
  if (amount <= 0) return translate('screen.cashback_activation.more_than_zero_error', { value: currency(0) });
  if (amount > available)
    return translate('screen.cashback_activation.less_than_max_error', { value: currency(available) });
  return undefined;
};
