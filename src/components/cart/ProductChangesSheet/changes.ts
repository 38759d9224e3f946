type Named = { product?: { name?: string | null } | null };

/** A pending change to a line of the cart, or of a reorder. */
export type ProductChange = Named & { __typename: string; updates?: readonly { __typename: string }[] | null };

/** Groups the names of products by what changes. If both price and quantity change, a product is in both groups. */
export function groupChanges(changes: readonly ProductChange[]) {
  const groups = {
    productsOutOfStock: [] as string[],
    productsWillChangePrice: [] as string[],
    productsWillChangeQuantity: [] as string[],
  };
  for (const { __typename, product, updates } of changes) {
    const name = product?.name ?? '';
    if (__typename === 'RemovedCartItemChange') groups.productsOutOfStock.push(name);
    for (const update of updates ?? []) {
      const isQuantity = update.__typename === 'QuantityCartItemUpdate';
      groups[isQuantity ? 'productsWillChangeQuantity' : 'productsWillChangePrice'].push(name);
    }
  }
  return groups;
}
