/*
 * Shows a product's picture at a fixed height, or a placeholder of the same height if there's no
 * URL or loading has failed. The image reports its failure to `useFailedPicture`, whose `retry`
 * element then takes the picture's place.
 */
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { useFailedPicture } from '@/components/Image/useFailedPicture';
import { ImageNotFound } from '@/components/ImageNotFound/ImageNotFound';

interface ProductImageProps {
  imageUrl?: string | null;
  /** "page" is the large picture of a product's own screen. */
  size?: 'card' | 'page';
}

/**
 * Exported because the product card works out its stepper's position from it.
 */
export const CARD_IMAGE_HEIGHT = 120;

export function ProductImage({ imageUrl, size = 'card' }: ProductImageProps) {
  const { retry, onError } = useFailedPicture(imageUrl);
  const isCard = size === 'card';
  // Shared by picture and placeholder, so that a failure doesn't move what's below.
  const box = { width: '100%', height: isCard ? CARD_IMAGE_HEIGHT : 250 } as const;

  if (!imageUrl || retry) {
    return (
      <Container {...box} justifyContent="center">
        <ImageNotFound size={isCard ? 70 : 90} withLabel={!isCard} labelProps={{ width: 100 }} />
        {retry}
      </Container>
    );
  }
  return <Image {...box} source={{ uri: imageUrl }} alt="" resizeMode="contain" priority="high" onError={onError} />;
}
