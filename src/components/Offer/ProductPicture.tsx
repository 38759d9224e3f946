import { useState } from 'react';
import { Image, type ImageProps } from '@/components/Image/Image';
import { Images } from '@/resources/images';

/** An offer's picture, whole; a drawing stands in for one that is missing or doesn't load. */
export function ProductPicture({ url, ...props }: Omit<ImageProps, 'source'> & { url: string | null }) {
  const [failed, setFailed] = useState<string | null>(null);
  return (
    <Image
      alt=""
      resizeMode="contain"
      {...props}
      source={url && url !== failed ? { uri: url } : Images.NotFoundOffer}
      onError={() => setFailed(url)}
    />
  );
}
