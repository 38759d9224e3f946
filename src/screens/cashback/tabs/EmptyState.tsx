/*
 * Fills a tab that has nothing to list. The tab's name becomes part of the translation keys, so
 * another tab needs its own title and subtitle under empty_state.
 */
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { Images } from '@/resources/images';

export const EmptyState = ({ tab }: { tab: 'offers' | 'history' | 'expiration' }) => (
  <NegativeScreen
    bg="transparent"
    py="t4"
    internalIconProps={{
      source: Images.CashbackEmptyState,
      size: 195,
      isImage: true,
      bg: 'client.primaryLight.backgroundColor',
    }}
    title={`screen.cashback_main.tabs.${tab}.empty_state.title`}
    titleStyle={{ fontSize: 'lg' }}
    subtitle={`screen.cashback_main.tabs.${tab}.empty_state.subtitle`}
    subtitleStyle={{ fontSize: 'sm', color: 'gray.600' }}
  />
);
