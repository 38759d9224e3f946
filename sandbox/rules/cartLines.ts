/*
 * Builds, refreshes and merges cart lines, with prices in cents. A line stores its own price, so
 * that refreshLines can compare it with the current one and report the difference. Lines passed in
 * are never modified: the results are new arrays. mergeLines doesn't calculate prices, so its
 * result has to go through refreshLines before it's stored.
 */
import type { CartLine } from '../data/cart';
import { pickUpOnlyCategoryId } from '../data/checkout';
import { findProduct, type ProductRecord } from '../data/products';
import type { Data } from '../domain';
import type { State } from '../state';
import type { CartItemChange } from '../types.generated';
import { thousandths, unitPrice } from './prices';
import { productResponse, reais } from './products';

/** Returns the variant with that id, or else the default one; null for a product without variants. */
export const variantOf = ({ variants }: ProductRecord, id?: string | null) =>
  variants.find((variant) => variant.id === id) ?? variants.find((variant) => variant.default) ?? null;

/**
 * The price depends on quantity and variant, so a line needs a new one whenever either changes.
 */
const priceOf = (product: ProductRecord, { quantity, variantId }: Pick<CartLine, 'quantity' | 'variantId'>) =>
  unitPrice(product, quantity, variantOf(product, variantId)?.percentage);

/** Returns how much of a product one cart may hold. */
export const maxQuantityOf = ({ stock, limitSaleCart }: ProductRecord) =>
  Math.min(stock ?? Infinity, limitSaleCart || Infinity);

/** Counts the items. A product sold by weight counts as one. */
export const countOf = (state: State, lines: Pick<CartLine, 'productId' | 'quantity'>[]) =>
  lines.reduce(
    (count, { productId, quantity }) => count + (findProduct(state, productId)?.initialWeight ? 1 : quantity),
    0,
  );

export const isPickUpOnly = (state: State, { productId }: CartLine) =>
  findProduct(state, productId)?.departmentId === pickUpOnlyCategoryId;

/**
 * Overrides can set the discount, remarks and acceptSimilar, but not the price, which is
 * calculated here. An unknown variant ID is replaced by that of the default variant.
 */
export function lineOf(product: ProductRecord, quantity: number, overrides: Partial<CartLine> = {}): CartLine {
  const variantId = variantOf(product, overrides.variantId)?.id ?? null;
  const price = priceOf(product, { quantity, variantId });
  return {
    discount: 0,
    acceptSimilar: false,
    remarks: null,
    ...overrides,
    productId: product.id,
    quantity,
    variantId,
    price,
  };
}

/**
 * Compares the stored line with its new price and quantity. For example, if 12 units at 4.69 are
 * cut to 8, and the wholesale price from 6 units is 4.99, both a price and a quantity update
 * result.
 */
function changeOf(
  line: CartLine,
  product: ProductRecord,
  price: number,
  quantity: number,
): Data<CartItemChange> | null {
  if (quantity <= 0) return { __typename: 'RemovedCartItemChange', product: productResponse(product) };
  const prices = { fromPrice: reais(line.price), toPrice: reais(price) };
  const quantities = { fromQuantity: line.quantity, toQuantity: quantity };
  const updates = [
    ...(price === line.price ? [] : [{ __typename: 'PriceCartItemUpdate' as const, ...prices }]),
    ...(quantity === line.quantity ? [] : [{ __typename: 'QuantityCartItemUpdate' as const, ...quantities }]),
  ];
  return updates.length ? { __typename: 'UpdatedCartItemChange', product: productResponse(product), updates } : null;
}

/** Adapts the lines to current prices and stock, and reports what has changed since the shopper last saw them. */
export function refreshLines(state: State, lines: CartLine[]) {
  const refreshed = lines.flatMap((line) => {
    const product = findProduct(state, line.productId);
    // A product that no longer exists takes its line with it, without a reported change.
    if (!product) return [];
    // No stock figure or a zero sale limit means no maximum, but a stock of zero gives 0, which
    // removes the line below.
    const quantity = Math.min(line.quantity, maxQuantityOf(product));
    const price = priceOf(product, { ...line, quantity });
    return { line: { ...line, quantity, price }, change: changeOf(line, product, price, quantity) };
  });
  return {
    lines: refreshed.flatMap(({ line }) => (line.quantity > 0 ? line : [])),
    changes: refreshed.flatMap(({ change }) => change ?? []),
  };
}

/** Adds lines to those of a cart, keeping one line per product. */
export function mergeLines(cartLines: CartLine[], added: CartLine[]) {
  // A Map keeps the place of a key that is set again, so a merged line stays where it was in the
  // cart.
  const lines = new Map(cartLines.map((line) => [line.productId, line]));
  for (const line of added) {
    const existing = lines.get(line.productId);
    const quantity = thousandths((existing?.quantity ?? 0) + line.quantity) / 1000;
    // The discount per unit becomes a weighted average: 2 units with 100 cents off and 1 with 40
    // give 240 / 3 = 80.
    const totalDiscount = (existing ? existing.discount * existing.quantity : 0) + line.discount * line.quantity;
    // The shopper's choices on the existing line win, while variant and price come from the added
    // one.
    const { acceptSimilar, remarks } = existing ?? line;
    lines.set(line.productId, {
      ...line,
      acceptSimilar,
      remarks,
      quantity,
      discount: Math.round(totalDiscount / quantity),
    });
  }
  return [...lines.values()];
}
