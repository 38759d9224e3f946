import { currency } from './currency';

/** Formats a number with all of its digits: "1.234,5". */
export function formatNumber(value: number) {
  const [whole = '', fraction] = String(value).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, '.');
  return fraction ? `${grouped},${fraction}` : grouped;
}

/** Formats an amount of money without the currency symbol: "1.234,50". */
export const formatMonetary = (value: number) => currency(value.toFixed(2), { currencySymbol: '' });
