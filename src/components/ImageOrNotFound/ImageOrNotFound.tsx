import { useState } from 'react';
import { Image, type ImageProps } from '@/components/Image/Image';
import { ImageNotFound } from '@/components/ImageNotFound/ImageNotFound';

type ImageOrNotFoundProps = Omit<ImageProps, 'source' | 'onError'> & { url?: string | null; notFoundSize: number };

/** A picture from the back end, or a placeholder if it's missing or doesn't load. */
export function ImageOrNotFound({ url, notFoundSize, ...props }: ImageOrNotFoundProps) {
  const [failedUrl, setFailedUrl] = useState<string>();
  if (!url || url === failedUrl) return <ImageNotFound size={notFoundSize} withLabel={false} />;
  return <Image alt="" {...props} source={{ uri: url }} onError={() => setFailedUrl(url)} />;
}
