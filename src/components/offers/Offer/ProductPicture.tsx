import { useState } from 'react';
import { Image, type ImageProps } from '@/components/Image/Image';
import placeholder from '@/resources/images/img/offer_placeholder.png';

/** An offer's picture, uncropped, or a placeholder if it's missing or doesn't load. */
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
