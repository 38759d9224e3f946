import { Image, type ImageProps } from '@/components/Image/Image';
import { useFailedPicture } from '@/components/Image/useFailedPicture';
import { ImageNotFound } from '@/components/ImageNotFound/ImageNotFound';

type ImageOrNotFoundProps = Omit<ImageProps, 'source' | 'onError'> & { url?: string | null; notFoundSize: number };

/** A picture from the back end, or a placeholder if it's missing or doesn't load. */
export function ImageOrNotFound({ url, notFoundSize, ...props }: ImageOrNotFoundProps) {
  const { retry, onError } = useFailedPicture(url);
  if (url && !retry) return <Image alt="" {...props} source={{ uri: url }} onError={onError} />;
  return (
    <>
      <ImageNotFound size={notFoundSize} withLabel={false} />
      {retry}
    </>
  );
}
