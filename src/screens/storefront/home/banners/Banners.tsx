import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { Container } from '@/components/Container/Container';
import { Nearby } from '@/components/Nearby/Nearby';
import { LinearContainer } from '../LinearContainer';
import { BannerCarousel } from './BannerCarousel';
import { useBanners } from './BannersProvider';

/** The thin strip under the search, and the large banners below it. */
export function Banners() {
  const { header, expanded } = useBanners().banners;
  const { sendEventToMixPanel } = useMixPanel();
  const hasMultipleBanners = header.length > 1 || expanded.length > 1;

  return (
    <>
      {header.length > 0 && (
        <LinearContainer disableGradient={expanded.length > 0} colorSchemeWhenDisable>
          <BannerCarousel
            banners={header}
            aspectRatio={12}
            configs={{ hasMultipleBanners, inactiveSlideOpacity: 0, hasArrows: !expanded.length }}
            joinedAt={expanded.length ? 'bottom' : undefined}
            onFollowed={() => sendEventToMixPanel({ eventName: EEventName.BANNER_CLICK })}
          />
        </LinearContainer>
      )}
      {expanded.length > 0 && (
        <LinearContainer>
          <BannerCarousel
            banners={expanded}
            configs={{ hasMultipleBanners }}
            joinedAt={header.length ? 'top' : undefined}
          />
        </LinearContainer>
      )}
    </>
  );
}

/** The banners that follow the carousel at this place, counted from 1. */
export function BannersBody({ position }: { position: number }) {
  const banners = useBanners().banners.body.filter((banner) => banner.position === position);
  if (!banners.length) return null;
  return (
    <Nearby height={170}>
      <Container mt="t6" mb="t2">
        <BannerCarousel banners={banners} />
      </Container>
    </Nearby>
  );
}
