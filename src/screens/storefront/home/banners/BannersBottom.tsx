/*
 * Shows the bottom banners as a sliding row of pictures whose size depends on the breakpoint. The
 * row takes its list and `loading` from the provider: while the list still belongs to the previous
 * store, each slide is a shimmer of the same height. Otherwise a slide shows its picture, or a
 * placeholder if there is none to show.
 */
import { Carousel } from '@/components/Carousel/Carousel';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { useFailedPicture } from '@/components/Image/useFailedPicture';
import { ImageNotFound } from '@/components/ImageNotFound/ImageNotFound';
import { LazySection } from '@/components/LazySection/LazySection';
import { Touchable } from '@/components/Touchable/Touchable';
import { useActionLink } from '@/hooks/useActionLink';
import { useBreakpointValue, useTheme } from '@/theme';
import { bannerLabel, BannerShimmer } from './BannerCarousel';
import type { Banner } from './bannerPlaces';
import { useBanners } from './BannersProvider';

/** The row of portrait banners after the last carousel. */
export function BannersBottom() {
  const { banners, loading } = useBanners();
  const { colorScheme } = useTheme().components.banners;
  // A fraction leaves part of the next banner in view: at `base`, two whole ones and about a third
  // of another. At `xl`, six fit exactly.
  const slidesPerView = useBreakpointValue({ base: 2.3, sm: 3.3, md: 4.3, lg: 5.3, xl: 6 });
  const height = useBreakpointValue({ base: 280, sm: 340, md: 400, lg: 450, xl: 500 });
  if (!banners.bottom.length) return null;

  return (
    <Container mt="t8">
      <LazySection height={height}>
        <Carousel
          data={banners.bottom}
          keyExtractor={({ id }) => id}
          slidesPerView={slidesPerView}
          paddingHorizontal="t4"
          renderItem={(banner) => (
            <Container
              height={height}
              justifyContent="center"
              borderRadius={8}
              overflow="hidden"
              colorScheme={colorScheme}
            >
              {loading ? <BannerShimmer /> : <Slide banner={banner} />}
            </Container>
          )}
        />
      </LazySection>
    </Container>
  );
}

/**
 * A separate component, because its hooks have to run once per banner and can't be called inside
 * `renderItem`.
 */
function Slide({ banner }: { banner: Banner }) {
  const { colorScheme } = useTheme().components.banners;
  const openAction = useActionLink();
  const url = banner.media?.path;
  const { retry, onError } = useFailedPicture(url);
  // `retry` is both the condition and content: when set, it is rendered beside the placeholder.
  // This branch has no `Touchable`, so the banner's action can't be opened from it.
  if (!url || retry) {
    return (
      <>
        <ImageNotFound size={60} labelProps={{ width: 100, colorScheme }} />
        {retry}
      </>
    );
  }
  return (
    <Touchable
      testID={`banner_${banner.id}`}
      accessibilityLabel={bannerLabel(banner)}
      flex={1}
      pressedOpacity={0.7}
      disabled={!banner.action}
      onPress={() => openAction(banner.action)}
    >
      <Image source={{ uri: url }} alt="" size="100%" priority="high" onError={onError} />
    </Touchable>
  );
}
