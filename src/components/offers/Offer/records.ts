import type { ApolloCache, NormalizedCacheObject } from '@apollo/client';
import { cache } from '@/client/cache';
import { writeRecord } from '@/client/writeRecord';
import type { OfferRecord } from './cardType';

export type OfferChanges = Partial<Pick<OfferRecord, 'activated' | 'activated_at' | 'favorited'>>;

/** The cache holds an offer twice: from the lists and from its details. Either may not have arrived yet. */
const typenames = ['AppSale', 'AppSaleDetails'];

/** Changes both records of each offer. */
export function changeOffers(cache: ApolloCache, ids: string[], changes: OfferChanges) {
  for (const id of ids) for (const __typename of typenames) writeRecord(cache, { __typename, id, ...changes });
}

/** Returns the ids of all offers of the same product. The back end stores favourites by product, not by offer. */
export function offersOfProduct({ id, sku, group_id }: OfferRecord): string[] {
  const offers = Object.values(cache.extract() as NormalizedCacheObject).filter(
    (record) => record && typenames.includes(record.__typename ?? ''),
  ) as unknown as OfferRecord[];
  const ofProduct = offers.filter((other) => (sku && other.sku === sku) || (group_id && other.group_id === group_id));
  return [...new Set([id, ...ofProduct.map((other) => other.id)])];
}
