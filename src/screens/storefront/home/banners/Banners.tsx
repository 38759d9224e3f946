/*
 * Shows the home's banners from the grouped lists that `useBanners` supplies: a header strip and
 * an expanded carousel at the top, and body banners for one position. The two at the top read each
 * other's lists, so that they join into one block when both have banners. A part without banners
 * renders nothing.
 */
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { Container } from '@/components/Container/Container';
import { LazySection } from '@/components/LazySection/LazySection';
import { LinearContainer } from '../LinearContainer';
import { BannerCarousel } from './BannerCarousel';
import { useBanners } from './BannersProvider';

export const Banners = () => (
  <>
    <HeaderBanners />
    <ExpandedBanners />
  </>
);

/** The thin strip under the search. */
function HeaderBanners() {
  const { banners, hasMultipleBanners } = useBanners();
  const { sendEventToMixPanel } = useMixPanel();
  // With expanded banners below, the strip gives up its gradient and arrows and joins at its
  // bottom edge. `ExpandedBanners` makes the mirrored test for its top edge, so the two conditions
  // have to change together.
  const isJoined = banners.expanded.length > 0;
  if (!banners.header.length) return null;
  return (
    <LinearContainer disableGradient={isJoined} colorSchemeWhenDisable>
      <BannerCarousel
        banners={banners.header}
        aspectRatio={12}
        configs={{ hasMultipleBanners, inactiveSlideOpacity: 0, hasArrows: !isJoined }}
        joinedAt={isJoined ? 'bottom' : undefined}
        onActionOpened={() => sendEventToMixPanel({ eventName: EEventName.BANNER_CLICK })}
      />
    </LinearContainer>
  );
}

function ExpandedBanners() {
  const { banners, hasMultipleBanners } = useBanners();
  if (!banners.expanded.length) return null;
  return (
    <LinearContainer>
      <BannerCarousel
        banners={banners.expanded}
        configs={{ hasMultipleBanners }}
        joinedAt={banners.header.length ? 'top' : undefined}
      />
    </LinearContainer>
  );
}

/** The banners below the carousel at this position, counted from 1. */
export function BannersBody({ position }: { position: number }) {
  // With banners at positions 1 and 3 only, position 2 gives an empty list, and no 170-high
  // section is reserved for it.
  const banners = useBanners().banners.body.filter((banner) => banner.position === position);
  if (!banners.length) return null;
  return (
    <LazySection height={170}>
      <Container mt="t6" mb="t2">
        <BannerCarousel banners={banners} />
      </Container>
    </LazySection>
  );
}
