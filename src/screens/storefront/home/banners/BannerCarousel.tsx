/*
 * Shows banners in a snapping carousel, where each slide is a button for its banner's action. The
 * banners come from the caller, but the loading flag comes from the banners context, so the
 * component has to be below that provider. While loading, the slides hold shimmers and can't be
 * pressed.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import { Touchable } from '@/components/Touchable/Touchable';
import { useActionLink } from '@/hooks/useActionLink';
import { translate } from '@/translations';
import type { Banner } from './bannerPlaces';
import { useBanners } from './BannersProvider';

interface BannerCarouselProps extends Pick<ComponentProps<typeof SnapCarousel>, 'aspectRatio' | 'configs'> {
  banners: readonly Banner[];
  /** The side on which another carousel adjoins, so that both look like one card. */
  joinedAt?: 'top' | 'bottom';
  /**
   * Runs right after the action is handed to openAction, without waiting for a result.
   */
  onActionOpened?: () => void;
}

/**
 * The `||` also replaces an empty name, so that the button still has a label: its picture has an
 * empty alt.
 */
export const bannerLabel = ({ name }: Banner) => name || translate('component.club.sales_board.more_offers');

/**
 * Fills its parent, which therefore has to set the size.
 */
export const BannerShimmer = () => <Shimmer style={styles.shimmer} />;

export function BannerCarousel({ banners, aspectRatio = 2.4, configs, joinedAt, onActionOpened }: BannerCarouselProps) {
  const { loading } = useBanners();
  const openAction = useActionLink();

  // A slide that isn't near keeps its place but mounts no picture. A banner without an action
  // still shows, as a disabled button.
  const slide = (banner: Banner, isNear: boolean) => (
    <Touchable
      testID={`banner_${banner.id}`}
      accessibilityLabel={bannerLabel(banner)}
      style={[styles.slide, joinedAt && styles[joinedAt]]}
      pressedOpacity={0.7}
      disabled={loading || !banner.action}
      onPress={() => {
        openAction(banner.action);
        onActionOpened?.();
      }}
    >
      {loading ? (
        <BannerShimmer />
      ) : (
        isNear && <Image source={{ uri: banner.media?.path ?? '' }} alt="" size="100%" priority="high" />
      )}
    </Touchable>
  );

  return (
    // The widest slide has 500 points: this leaves room for its neighbours to show at the sides.
    <Container width="100%" maxWidth={588} alignSelf="center">
      <SnapCarousel
        data={banners}
        keyExtractor={({ id }, index) => `${id}-${index}`}
        aspectRatio={aspectRatio}
        configs={configs}
        renderItem={slide}
      />
    </Container>
  );
}

/**
 * The keys `top` and `bottom` must match the values of joinedAt, which looks them up here. With
 * "top", the upper corners become square and the lower ones keep their radius of 8.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, marginHorizontal: 4, borderRadius: 8, overflow: 'hidden' },
  top: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  bottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  shimmer: { width: '100%', height: '100%' },
});
