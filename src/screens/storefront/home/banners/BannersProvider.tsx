import { useState, type ReactNode } from 'react';
import { ECOMMERCE_BANNERS_QUERY, useEcommerceBannersQuery } from '@/api';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import { requiredContext } from '@/utils/requiredContext';
import { bannerPlaces } from './bannerPlaces';

export const [BannersContext, useBanners] = requiredContext<{
  banners: ReturnType<typeof bannerPlaces>;
  /** The banners are still those of the previous store, as placeholders for the new ones. */
  loading: boolean;
  /** Whether a carousel at the top has several banners. A single banner in the other one then gets the same width. */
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
  // From the cache, so that the saved copy stays if the request fails.
  const cached = useCachedQuery(ECOMMERCE_BANNERS_QUERY, { variables });
  const [last, setLast] = useState(cached);
  const isInitialLoading = loading && !cached;
  if (!isInitialLoading && last !== cached) setLast(cached);

  const banners = bannerPlaces(last?.store?.banners ?? []);
  const hasMultipleBanners = banners.header.length > 1 || banners.expanded.length > 1;
  return <BannersContext value={{ banners, loading: isInitialLoading, hasMultipleBanners }}>{children}</BannersContext>;
}
