/*
 * The round tags in the top left corner of an offer's picture. Both take the same position from
 * `tagPosition`, so they would cover each other if a card showed them together.
 */
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import type { OfferRecord } from './cardType';
import { TagCircle, tagPosition, tagSizes, type TagSize } from './TagCircle';

/** Marks an offer that ends soon. */
export const FlashTag = ({ size = 'sm' }: { size?: TagSize }) => (
  <Container {...tagPosition(size, 'left')}>
    <TagCircle size={size} icon="bolt-lightning" />
  </Container>
);

/** The retailer's own highlight, or a star if it has no picture. */
export function HighlightTag({ tag, size = 'sm' }: Pick<OfferRecord, 'tag'> & { size?: TagSize }) {
  // An offer without a tag and one whose tag is switched off both show nothing; the star is only
  // for an active tag without a picture.
  if (!tag?.active) return null;
  const { circle } = tagSizes[size];
  return (
    <Container {...tagPosition(size, 'left')}>
      {tag.image ? (
        <Image
          alt=""
          source={{ uri: tag.image }}
          size={circle}
          borderRadius={circle}
          borderWidth={1}
          borderColor="gray.300"
        />
      ) : (
        <TagCircle size={size} icon="star" />
      )}
    </Container>
  );
}
