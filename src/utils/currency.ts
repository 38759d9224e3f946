export interface CurrencyOptions {
  decimal?: number;
  groupSeparator?: string;
  decimalSeparator?: string;
  /** Empty for the number alone. */
  currencySymbol?: string;
}

/** Formats an amount of money: "R$ 1.234,50". Anything that isn't a number counts as 0. */
export function currency(
  amount?: number | string | null,
  { decimal = 2, groupSeparator, decimalSeparator, currencySymbol = 'R$' }: CurrencyOptions = {},
) {
  const parsed = Number(amount);
  const value = Number.isFinite(parsed) ? parsed : 0;
  // Adds one bit, because 1.005 is stored as slightly less and would be rounded down.
  const rounded = (Math.abs(value) * (1 + Number.EPSILON)).toFixed(decimal);
  const [whole = '', fraction] = rounded.split('.');

  const symbol = currencySymbol && `${currencySymbol} `;
  const sign = value < 0 && Number(rounded) > 0 ? '-' : '';
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, () => groupSeparator || '.');
  return symbol + sign + grouped + (fraction ? (decimalSeparator || ',') + fraction : '');
}
