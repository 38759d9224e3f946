import { dayAt, midnight } from '../dates';
import { categories } from './departments';
import { ids } from './people';

export type SoldProduct = { name: string; icon: string; cents: number; measure: 'UN' | 'KG' };

/** The stores sell the same products as the online shop, but without brands. */
export const soldProducts = categories.flatMap((category) =>
  category.products.map(({ name, size, price, icon }): SoldProduct => ({
    name: ['kg', 'un'].includes(size) ? name : `${name} ${size}`,
    icon,
    cents: price,
    measure: size === 'kg' ? 'KG' : 'UN',
  })),
);

const bag: SoldProduct = { name: 'Sacola retornável de brinde', icon: 'shopping-bags', cents: 0, measure: 'UN' };

/** Amounts in cents for the whole line; `total` is before the discount. */
type Line = { product: SoldProduct; quantity: number; total: number; discount: number };

export type Purchase = {
  id: string;
  personId: string;
  unitId: string;
  daysAgo: number;
  date: string;
  /** When it was counted for points, cashback and savings. */
  countedAt: string;
  lines: Line[];
  paid: number;
  saved: number;
};

const line = (seed: number, index: number): Line => {
  const product = soldProducts[(seed * 5 + index * 197) % soldProducts.length]!;
  const quantity = product.measure === 'KG' ? (300 + ((seed + index) % 9) * 155) / 1000 : 1 + ((seed * index) % 3);
  const total = Math.round(product.cents * quantity);
  // A third of the goods have club prices, but none in every fifth purchase.
  const discountRate = seed % 5 === 4 || index % 3 ? 0 : 0.1 + (index % 4) * 0.05;
  return { product, quantity, total, discount: Math.round(total * discountRate) };
};

const purchase = (personId: string, index: number): Purchase => {
  const seed = index + Number(personId) * 3;
  const isLarge = index === 1;
  const lines = Array.from({ length: isLarge ? 33 : 3 + ((index * 7) % 11) }, (_, lineIndex) => line(seed, lineIndex));
  if (isLarge) lines.push({ product: bag, quantity: 1, total: 0, discount: 0 });
  const saved = lines.reduce((sum, { discount }) => sum + discount, 0);
  const daysAgo = 2 + index * 15 + (index % 4);
  return {
    id: `${personId}-${2000 - index}`,
    personId,
    unitId: ['u-301', 'u-302', 'u-301', 'u-303'][index % 4]!,
    daysAgo,
    date: midnight(-daysAgo),
    countedAt: dayAt(-daysAgo, '22:15'),
    lines,
    paid: lines.reduce((sum, { total }) => sum + total, 0) - saved,
    saved,
  };
};

/** How many purchases each shopper made with their CPF or CNPJ. */
const purchaseCounts = { [ids.ana]: 27, [ids.company]: 12, [ids.gilda]: 6, [ids.diego]: 3 };

/** Returns each shopper's purchases in the stores, newest first. Points, cashback and lucky numbers come from them. */
export const purchases = () =>
  Object.entries(purchaseCounts).flatMap(([personId, count]) =>
    Array.from({ length: count }, (_, index) => purchase(personId, index)),
  );

export const purchaseState = () => ({ purchases: purchases() });
