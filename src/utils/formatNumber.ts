import { currency } from './currency';

/** A count or an amount with all of its digits: "1.234,5". */
export function formatNumber(value: number) {
  const [whole = '', fraction] = String(value).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, '.');
  return fraction ? `${grouped},${fraction}` : grouped;
}

/** Money without its symbol: "1.234,50". */
export const formatMonetary = (value: number) => currency(value.toFixed(2), { currencySymbol: '' });
