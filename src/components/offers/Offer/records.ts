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

/** The back end stores favourites by product, not by offer: by `sku` and group together. Either may be null. */
export const productKey = ({ id, sku, group_id }: OfferRecord) => (sku || group_id ? `${sku}-${group_id}` : id);

/** Returns the ids of all offers of the same product. */
export function offersOfProduct(offer: OfferRecord): string[] {
  const offers = Object.values(cache.extract() as NormalizedCacheObject).filter(
    (record) => record && typenames.includes(record.__typename ?? ''),
  ) as unknown as OfferRecord[];
  const ofProduct = offers.filter((other) => productKey(other) === productKey(offer));
  return [...new Set([offer, ...ofProduct].map(({ id }) => id))];
}
