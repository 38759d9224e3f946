/*
 * Shows the club's banners as a carousel, with a shimmer while they load. `ExpandedBanners`
 * supplies the context, `Carousel` chooses what to show from it, and each `Slide` reads the same
 * context for its position and its click handler. A slide whose picture is missing or has failed
 * shows a substitute instead.
 */
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { useFailedPicture } from '@/components/Image/useFailedPicture';
import { ImageNotFound } from '@/components/ImageNotFound/ImageNotFound';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import { Touchable } from '@/components/Touchable/Touchable';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';
import { BannerProvider, useBanner, type Banner } from './BannerProvider';

export const ExpandedBanners = () => (
  <BannerProvider>
    <Carousel />
  </BannerProvider>
);

/**
 * Separate from `ExpandedBanners` because `useBanner` needs the provider above the component that
 * calls it.
 */
function Carousel() {
  const { shimmerHide, list, hasFailed } = useBanner();
  // Width divided by height: a banner 360 wide is 225 high at 1.6, and 150 at 2.4. The flatter one
  // also applies while there's no configuration. The shimmer has the same ratio, so its
  // proportions match the slides.
  const aspectRatio = useApp().configuration?.enable_expanded_banner ? 1.6 : 2.4;

  if (!shimmerHide) {
    return (
      <Container pt="t3">
        <Shimmer style={{ width: '85%', height: 'auto', aspectRatio, alignSelf: 'center', borderRadius: 8 }} />
      </Container>
    );
  }
  // Room for the header's colour to fade into the page, so that it doesn't fade behind the header's texts.
  if (hasFailed) return <Container height={36} />;
  // Checked last, because the list is also empty while loading and can be after a failure.
  if (!list.length) return null;
  return (
    <Container pt="t3">
      <SnapCarousel
        data={list}
        keyExtractor={({ _id }, index) => `${_id}-${index}`}
        aspectRatio={aspectRatio}
        renderItem={(banner, isNear) => <Slide banner={banner} isNear={isNear} />}
      />
    </Container>
  );
}

function Slide({ banner, isNear }: { banner: Banner; isNear: boolean }) {
  const { list, onClick } = useBanner();
  const { retry, onError } = useFailedPicture(banner.image_url);
  // `retry` is set once the picture has failed, and is rendered below the substitute. A banner
  // that has no address gets the substitute alone.
  if (!banner.image_url || retry) {
    return (
      <Container flex={1} mx="t1" bg="white" borderRadius={8} alignItems="center" justifyContent="center">
        <ImageNotFound size={90} />
        {retry}
      </Container>
    );
  }
  // The touchable fills the slide even when the picture isn't near enough to be mounted, so its
  // label and size stay. `indexOf` starts at 0, hence the `+ 1`: the first of three banners is
  // announced as number 1 of 3.
  return (
    <Touchable
      testID="clubHomeScreenBannerTop"
      // The back end sends no alternative texts for banners.
      accessibilityLabel={translate('accessibility.banner', { number: list.indexOf(banner) + 1, total: list.length })}
      pressedOpacity={0.7}
      disabled={!banner.action}
      onPress={() => onClick(banner)}
      flex={1}
      mx="t1"
    >
      {isNear && (
        <Image
          source={{ uri: banner.image_url }}
          alt=""
          priority="high"
          onError={onError}
          borderRadius={8}
          width="100%"
          height="100%"
          resizeMode="cover"
        />
      )}
    </Touchable>
  );
}
