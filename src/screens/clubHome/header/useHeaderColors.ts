import { CLUB_BANNERS_QUERY } from '@/api';
import { useCachedQuery } from '@/client/local/useCachedQuery';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useTheme } from '@/theme';
import { headerColors } from './headerColors';

/** Returns the header's colours, from top to bottom. The status bar has the first one too. */
export function useHeaderColors() {
  const unit = useConsumer().favoriteUnit?.id_erp;
  // Only read from the cache, because the carousel fetches the banners.
  const data = useCachedQuery(CLUB_BANNERS_QUERY, { variables: { unit }, skip: !unit });
  return headerColors(useTheme(), {
    hasGradient: useApp().configuration?.enable_header_gradient === true,
    hasNoBanners: data?.appBanners?.length === 0,
  });
}
