/*
 * Reais in, reais out. It calculates in whole cents and thousandths, so that no sum suffers from floating-point errors.
 */

type Amount = number | null | undefined;

// 1.005 is stored as slightly less and would be rounded down.
export const toCents = (reais: Amount) => Math.round((reais ?? 0) * 100 * (1 + Number.EPSILON));

const thousandths = (quantity: Amount) => Math.round((quantity ?? 0) * 1000);

/** Weights have three decimals. */
export const roundQuantity = (quantity: number) => thousandths(quantity) / 1000;

export const sum = (...amounts: Amount[]) => amounts.reduce<number>((total, reais) => total + toCents(reais), 0) / 100;

export const difference = (from: Amount, taken: Amount) => (toCents(from) - toCents(taken)) / 100;

/** Rounds to the cent, halves up. */
export const percentOf = (reais: Amount, percentage: Amount) =>
  Math.round((toCents(reais) * thousandths(percentage)) / 100_000) / 100;

/** Rounds to the cent, halves up. */
export const times = (reais: Amount, quantity: number) =>
  Math.round((toCents(reais) * thousandths(quantity)) / 1000) / 100;

/** Returns the average unit price of quantities with different prices, rounded up. */
export function averagePrice(...shares: { price: Amount; quantity: number }[]) {
  const totalQuantity = shares.reduce((total, { quantity }) => total + thousandths(quantity), 0);
  const totalCost = shares.reduce((total, { price, quantity }) => total + toCents(price) * thousandths(quantity), 0);
  return Math.ceil(totalCost / totalQuantity) / 100;
}
