/*
 * Loads the banners of the shopper's favourite unit and shares them, with their loading and error
 * state and a click handler, through a context. A click is tracked first and then opens the
 * banner's action.
 */
import type { ReactNode } from 'react';
import { useTrackUserClick } from '@/analytics/useTrackUserClick';
import { ClickTargetType, useClubBannersQuery } from '@/api';
import type { ClubBannersQuery } from '@/api/types.generated';
import { useActionLink } from '@/hooks/useActionLink';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

export type Banner = NonNullable<ClubBannersQuery['appBanners']>[number];

interface BannerContextValue {
  shimmerHide: boolean;
  list: readonly Banner[];
  hasFailed: boolean;
  onClick: (banner: Banner) => void;
}

export const [BannerContext, useBanner] = requiredContext<BannerContextValue>('BannerProvider');

/**
 * Decides only how a click is reported. Both kinds of action are opened in the same way.
 */
const externalActions = new Set(['ActionExternalLink', 'ActionViewFetchCustomUrl']);

/** The club's banners of the selected unit. */
export function BannerProvider({ children }: { children: ReactNode }) {
  const unit = useConsumer().favoriteUnit?.id_erp;
  // Without a unit the query is skipped. It isn't loading then, so the context holds an empty list
  // and no shimmer shows.
  const { data, error, loading } = useClubBannersQuery({ variables: { unit }, skip: !unit });
  const { trackUserClick } = useTrackUserClick();
  const openAction = useActionLink();

  const onClick = ({ _id, action }: Banner) => {
    // A banner without an action is neither tracked nor opened.
    if (!action) return;
    trackUserClick({
      clickTargetId: _id,
      clickTargetType: externalActions.has(action.__typename)
        ? ClickTargetType.EXTERNAL_BANNER
        : ClickTargetType.INTERNAL_BANNER,
    });
    openAction(action);
  };

  return (
    <BannerContext value={{ shimmerHide: !loading, list: data?.appBanners ?? [], hasFailed: Boolean(error), onClick }}>
      {children}
    </BannerContext>
  );
}
