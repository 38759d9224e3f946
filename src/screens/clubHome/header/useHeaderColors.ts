import { CLUB_BANNERS_QUERY } from '@/api';
import { useLocal } from '@/client/local/useLocal';
import { useApp } from '@/state/app/AppContext';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useTheme } from '@/theme';
import { headerColors } from './headerColors';

/** The header's colours, which the status bar continues. */
export function useHeaderColors() {
  const unit = useConsumer().favoriteUnit?.id_erp;
  // From the cache alone, because the carousel asks for the banners.
  const data = useLocal(CLUB_BANNERS_QUERY, { variables: { unit }, skip: !unit });
  return headerColors(useTheme(), {
    hasGradient: useApp().configuration?.enable_header_gradient === true,
    hasNoBanners: data?.appBanners?.length === 0,
  });
}
