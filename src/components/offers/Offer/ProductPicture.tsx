import { useState } from 'react';
import { Image, type ImageProps } from '@/components/Image/Image';
import placeholder from '@/resources/images/img/offer_placeholder.png';

/** An offer's picture, whole; a drawing stands in for one that is missing or doesn't load. */
export function ProductPicture({ url, ...props }: Omit<ImageProps, 'source'> & { url: string | null }) {
  const [failed, setFailed] = useState<string | null>(null);
  return (
    <Image
      alt=""
      resizeMode="contain"
      {...props}
      source={url && url !== failed ? { uri: url } : placeholder}
      onError={() => setFailed(url)}
    />
  );
}
