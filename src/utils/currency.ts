export interface CurrencyOptions {
  decimal?: number;
  groupSeparator?: string;
  decimalSeparator?: string;
  /** An empty one leaves the number alone. */
  currencySymbol?: string;
}

/** Money as text: "R$ 1.234,50". What is no number counts as 0. */
export function currency(
  amount?: number | string | null,
  { decimal = 2, groupSeparator, decimalSeparator, currencySymbol = 'R$' }: CurrencyOptions = {},
) {
  const read = Number(amount);
  const value = Number.isFinite(read) ? read : 0;
  // One bit up: 1.005 is stored a little below itself and would lose its cent.
  const rounded = (Math.abs(value) * (1 + Number.EPSILON)).toFixed(decimal);
  const [whole = '', fraction] = rounded.split('.');

  const symbol = currencySymbol && `${currencySymbol} `;
  const sign = value < 0 && Number(rounded) > 0 ? '-' : '';
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, () => groupSeparator || '.');
  return symbol + sign + grouped + (fraction ? (decimalSeparator || ',') + fraction : '');
}
