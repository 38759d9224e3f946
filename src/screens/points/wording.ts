import { currency } from '@/utils/currency';
import { formatNumber } from '@/utils/formatNumber';

/** Formats an amount without its currency: "100" and "1.000", but "12,50". */
export const plainAmount = (amount: number) =>
  currency(amount, { currencySymbol: '', decimal: Number.isInteger(amount) ? 0 : 2 });

/** Formats a rate in the same way, except that one with fractions of a cent keeps all its digits. */
export const rateText = (rate: number) => (Number(rate.toFixed(2)) === rate ? plainAmount(rate) : formatNumber(rate));
