import type { ApolloCache, NormalizedCacheObject } from '@apollo/client';
import type { OfferRecord } from './cardType';

type Changes = Partial<Pick<OfferRecord, 'activated' | 'activated_at' | 'favorited'>>;

/** Lists and details keep records of their own, either of which may be missing. */
const kinds = ['AppSale', 'AppSaleDetails'];

/** Changes an offer wherever it shows. */
export function changeOffer(cache: ApolloCache, id: string, changes: Changes) {
  const fields = Object.fromEntries(Object.entries(changes).map(([name, value]) => [name, () => value]));
  for (const __typename of kinds) cache.modify({ id: cache.identify({ __typename, id }), fields });
}

/** The back end keeps favourites by product: the heart of every offer of it turns. */
export function changeFavorite(cache: ApolloCache, { id, sku, group_id }: OfferRecord, favorited: boolean) {
  const offers = Object.values(cache.extract() as NormalizedCacheObject).filter(
    (record) => record && kinds.includes(record.__typename ?? ''),
  ) as unknown as OfferRecord[];
  const ofProduct = offers.filter((other) => (sku && other.sku === sku) || (group_id && other.group_id === group_id));
  for (const each of new Set([id, ...ofProduct.map((other) => other.id)])) changeOffer(cache, each, { favorited });
}
