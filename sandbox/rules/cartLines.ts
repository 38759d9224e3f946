import type { CartLine } from '../data/cart';
import { pickUpOnlyShelf } from '../data/checkout';
import { findProduct, type ProductRecord } from '../data/products';
import type { Data } from '../domain';
import type { State } from '../state';
import type { CartItemChange } from '../types.generated';
import { thousandths, unitPrice } from './prices';
import { productResponse, reais } from './products';

/** The variant with that id, else the default one, if the product has variants. */
export const variantOf = ({ variants }: ProductRecord, id?: string | null) =>
  variants.find((variant) => variant.id === id) ?? variants.find((variant) => variant.default) ?? null;

const priceOf = (product: ProductRecord, { quantity, variantId }: Pick<CartLine, 'quantity' | 'variantId'>) =>
  unitPrice(product, quantity, variantOf(product, variantId)?.percentage);

/** How much of a product one cart may hold. */
export const maxQuantityOf = ({ stock, limitSaleCart }: ProductRecord) =>
  Math.min(stock ?? Infinity, limitSaleCart || Infinity);

/** A product sold by weight counts as one. */
export const countOf = (state: State, lines: Pick<CartLine, 'productId' | 'quantity'>[]) =>
  lines.reduce(
    (count, { productId, quantity }) => count + (findProduct(state, productId)?.initialWeight ? 1 : quantity),
    0,
  );

export const isPickUpOnly = (state: State, { productId }: CartLine) =>
  findProduct(state, productId)?.departmentId === pickUpOnlyShelf;

export function lineOf(product: ProductRecord, quantity: number, more: Partial<CartLine> = {}): CartLine {
  const variantId = variantOf(product, more.variantId)?.id ?? null;
  const price = priceOf(product, { quantity, variantId });
  return {
    discount: 0,
    acceptSimilar: false,
    remarks: null,
    ...more,
    productId: product.id,
    quantity,
    variantId,
    price,
  };
}

function change(line: CartLine, product: ProductRecord, price: number, quantity: number): Data<CartItemChange> | null {
  if (quantity <= 0) return { __typename: 'RemovedCartItemChange', product: productResponse(product) };
  const prices = { fromPrice: reais(line.price), toPrice: reais(price) };
  const quantities = { fromQuantity: line.quantity, toQuantity: quantity };
  const updates = [
    ...(price === line.price ? [] : [{ __typename: 'PriceCartItemUpdate' as const, ...prices }]),
    ...(quantity === line.quantity ? [] : [{ __typename: 'QuantityCartItemUpdate' as const, ...quantities }]),
  ];
  return updates.length ? { __typename: 'UpdatedCartItemChange', product: productResponse(product), updates } : null;
}

/** The lines with current prices and stock, and how they differ from what the shopper last saw. */
export function refreshLines(state: State, lines: CartLine[]) {
  const now = lines.flatMap((line) => {
    const product = findProduct(state, line.productId);
    if (!product) return [];
    const quantity = Math.min(line.quantity, maxQuantityOf(product));
    const price = priceOf(product, { ...line, quantity });
    return { line: { ...line, quantity, price }, change: change(line, product, price, quantity) };
  });
  return {
    lines: now.flatMap(({ line }) => (line.quantity > 0 ? line : [])),
    changes: now.flatMap(({ change }) => change ?? []),
  };
}

/** Adds lines to those of a cart, with one line per product. */
export function mergeLines(held: CartLine[], added: CartLine[]) {
  const lines = new Map(held.map((line) => [line.productId, line]));
  for (const line of added) {
    const before = lines.get(line.productId);
    const quantity = thousandths((before?.quantity ?? 0) + line.quantity) / 1000;
    const saved = (before ? before.discount * before.quantity : 0) + line.discount * line.quantity;
    const { acceptSimilar, remarks } = before ?? line;
    lines.set(line.productId, { ...line, acceptSimilar, remarks, quantity, discount: Math.round(saved / quantity) });
  }
  return [...lines.values()];
}
