import { categories, landingPageId, slugOf } from '../data/departments';
import type { ProductRecord } from '../data/products';
import type { ProductSortByType, QueryEcommerceProductsArgs } from '../types.generated';

export type SearchCriteria = Partial<Omit<QueryEcommerceProductsArgs, 'page' | 'pageSize' | 'storeId'>>;

const categoryById = new Map(categories.map((category) => [category.id, { ...category, slug: slugOf(category.name) }]));

/** Which products each landing page shows, by slug. */
const landingPages: Record<string, (product: ProductRecord) => boolean> = {
  'ofertas-da-semana': ({ discount }) => discount > 0,
  'preco-de-clube': ({ clubSale }) => clubSale !== null,
  'leve-mais': ({ wholesale }) => wholesale.length > 0,
  'para-aproveitar-logo': ({ expirationDate }) => expirationDate !== null,
};

/** Returns the price on the shelf label, without wholesale or club discounts. */
export const labelPrice = ({ price, priceWithDiscount }: ProductRecord) => priceWithDiscount ?? price;

const cents = (reais: number) => Math.round(reais * 100);
const isBarcode = (text: string) => /^\d{8,14}$/.test(text);

/**
 * Returns the filter for a barcode or for words. Each word must match the beginning of a word in the name of the
 * product or of its category; accents and plurals don't matter.
 */
function textFilter(text: string) {
  if (isBarcode(text)) return ({ code }: ProductRecord) => code === text;
  const prefixes = slugOf(text)
    .split('-')
    .filter(Boolean)
    .map((word) => `-${word.length > 3 ? word.replace(/s$/, '') : word}`);
  return ({ slug, departmentId }: ProductRecord) => {
    const words = `-${slug}-${categoryById.get(departmentId ?? '')?.slug}`;
    return prefixes.every((prefix) => words.includes(prefix));
  };
}

function departmentFilter(departmentId: string, slugPage?: string | null) {
  if (departmentId === landingPageId) return landingPages[slugPage ?? ''] ?? (() => false);
  return (product: ProductRecord) =>
    product.departmentId === departmentId ||
    categoryById.get(product.departmentId ?? '')?.departmentId === departmentId;
}

type Comparator = (a: ProductRecord, b: ProductRecord) => number;

const collator = new Intl.Collator('pt-BR');
const comparators: Record<Exclude<ProductSortByType, 'RELEVANCE'>, Comparator> = {
  ALPHABETICAL_ASC: (a, b) => collator.compare(a.name, b.name),
  ALPHABETICAL_DESC: (a, b) => collator.compare(b.name, a.name),
  LOWER_PRICE: (a, b) => labelPrice(a) - labelPrice(b),
  HIGHER_PRICE: (a, b) => labelPrice(b) - labelPrice(a),
};

/** Sorts products in stock first, and among them those whose name begins with the text. */
const byRelevance = (text: string): Comparator => {
  const prefix = slugOf(text);
  const rank = ({ slug, stock }: ProductRecord) => (stock === 0 ? 2 : 0) + (slug.startsWith(prefix) ? 0 : 1);
  return (a, b) => rank(a) - rank(b);
};

export function search(products: ProductRecord[], criteria: SearchCriteria) {
  const { departmentId, slugPage, search: text, brandIds, price, sortBy } = criteria;
  const filters = [
    text && textFilter(text.trim()),
    departmentId && departmentFilter(departmentId, slugPage),
    brandIds?.length && (({ brandId }: ProductRecord) => brandIds.includes(brandId ?? '')),
    price?.minimumPrice && ((product: ProductRecord) => labelPrice(product) >= cents(price.minimumPrice!)),
    price?.maximumPrice && ((product: ProductRecord) => labelPrice(product) <= cents(price.maximumPrice!)),
  ].filter((filter) => typeof filter === 'function');
  return products
    .filter((product) => filters.every((filter) => filter(product)))
    .sort(!sortBy || sortBy === 'RELEVANCE' ? byRelevance(text ?? '') : comparators[sortBy]);
}
