import type { ApolloCache } from '@apollo/client';
import type { OfferRecord } from './cardType';

export type Changes = Partial<Pick<OfferRecord, 'activated' | 'activated_at' | 'favorited'>>;

/** Changes an offer wherever it shows: lists and details keep records of their own, either of which may be missing. */
export function changeOffer(cache: ApolloCache, id: string, changes: Changes) {
  const fields = Object.fromEntries(Object.entries(changes).map(([name, value]) => [name, () => value]));
  for (const __typename of ['AppSale', 'AppSaleDetails'])
    cache.modify({ id: cache.identify({ __typename, id }), fields });
}
