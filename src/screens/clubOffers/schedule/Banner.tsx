/*
 * Shows the picture at the top of a schedule or a highlight. A schedule's picture is queried by
 * its id, while a highlight's comes from the cached record. The container has its final aspect
 * ratio from the start, so the content below doesn't move when the shimmer gives way to the
 * picture.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HIGHLIGHT_FRAGMENT, useOfferScheduleBannerQuery } from '@/api';
import { useCachedRecord } from '@/client/useCachedRecord';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { useSelectedUnit } from '@/hooks/useSelectedUnit';
import { fullWidth } from '../OfferGrid';

/**
 * Width divided by height. At a width of 360, a highlight's picture is 250 high; a sixth of the
 * width, 60, is cut off, which leaves 190 and a visible ratio of about 1.89. The container clips
 * the rest.
 */
const RATIO = { schedule: 2.4, highlight: 1.44 };
/** The aspect ratio of a highlight's visible part: the bottom is cropped by a sixth of the picture's width. */
const VISIBLE_HIGHLIGHT_RATIO = 1 / (1 / RATIO.highlight - 1 / 6);

/** The picture of a schedule or of a highlight. Without one, it takes up no space. */
export function Banner({ scheduleId, highlightedOfferId }: { scheduleId?: string; highlightedOfferId?: string }) {
  const [unit] = useSelectedUnit();
  const [hasFailed, setHasFailed] = useState(false);
  const [isLoaded, setIsLoaded] = useState(false);
  const { data, loading } = useOfferScheduleBannerQuery({
    variables: { unit: unit?.id_erp ?? '', offersScheduleId: scheduleId },
    skip: !scheduleId,
  });
  const highlight = useCachedRecord(HIGHLIGHT_FRAGMENT, {
    __typename: 'AppHighlightedOffer',
    id: highlightedOfferId ?? '',
  });
  // The schedule wins if both ids are given.
  const uri = scheduleId ? data?.appBanners?.[0]?.image_url : highlight?.bannerImage;
  // While the query is loading, the space is kept for the shimmer. A highlight without a picture
  // disappears at once, because its skipped query isn't loading.
  if (hasFailed || (!uri && !loading)) return null;

  return (
    <Container
      {...fullWidth}
      overflow="hidden"
      style={{ aspectRatio: scheduleId ? RATIO.schedule : VISIBLE_HIGHLIGHT_RATIO }}
    >
      {!isLoaded && <Shimmer style={styles.placeholder} />}
      {uri ? (
        <Image
          testID="scheduleBanner"
          source={{ uri }}
          alt=""
          priority="high"
          width="100%"
          style={{ aspectRatio: scheduleId ? RATIO.schedule : RATIO.highlight }}
          onLoadEnd={() => setIsLoaded(true)}
          onError={() => setHasFailed(true)}
        />
      ) : null}
    </Container>
  );
}

/**
 * Lies over the container's whole area without taking part in the layout, so the picture loads
 * beneath it in its final place.
 */
const styles = StyleSheet.create({
  placeholder: { position: 'absolute', width: '100%', height: '100%', borderRadius: 0 },
});
