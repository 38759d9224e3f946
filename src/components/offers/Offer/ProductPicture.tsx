import { Image, type ImageProps } from '@/components/Image/Image';
import { useFailedPicture } from '@/components/Image/useFailedPicture';
import placeholder from '@/resources/images/img/offer_placeholder.png';

/** An offer's picture, uncropped, or a placeholder if it's missing or doesn't load. */
export function ProductPicture({ url, ...props }: Omit<ImageProps, 'source'> & { url: string | null }) {
  const { retry, onError } = useFailedPicture(url);
  return (
    <>
      <Image
        alt=""
        resizeMode="contain"
        {...props}
        source={url && !retry ? { uri: url } : placeholder}
        onError={onError}
      />
      {retry}
    </>
  );
}
