import { useState, type ReactNode } from 'react';
import { ECOMMERCE_BANNERS_QUERY, useEcommerceBannersQuery } from '@/api';
import { useLocal } from '@/client/local/useLocal';
import { requiredContext } from '@/utils/requiredContext';
import { bannerPlaces } from './bannerPlaces';

export const [BannersContext, useBanners] = requiredContext<{
  banners: ReturnType<typeof bannerPlaces>;
  /** They are still the former store's: they only hold the places of the new one's. */
  loading: boolean;
  /** The two carousels at the top then have slides of one width. */
  hasMultipleBanners: boolean;
}>('BannersProvider');

export function BannersProvider({ storeId, children }: { storeId: string; children: ReactNode }) {
  const variables = { storeId };
  const { loading } = useEcommerceBannersQuery({
    variables,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    onError: (error) => console.log('No banners:', error),
  });
  // From the cache, so that what was saved stays when the request fails.
  const known = useLocal(ECOMMERCE_BANNERS_QUERY, { variables });
  const [last, setLast] = useState(known);
  const isAwaited = loading && !known;
  if (!isAwaited && last !== known) setLast(known);

  const banners = bannerPlaces(last?.store?.banners ?? []);
  const hasMultipleBanners = banners.header.length > 1 || banners.expanded.length > 1;
  return <BannersContext value={{ banners, loading: isAwaited, hasMultipleBanners }}>{children}</BannersContext>;
}
