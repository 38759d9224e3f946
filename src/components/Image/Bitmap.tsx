import { Image, type ImageProps } from 'react-native';

export type BitmapProps = Pick<ImageProps, 'source' | 'alt' | 'style' | 'testID'> & {
  resizeMode?: 'contain' | 'cover';
  onError?: (event: { nativeEvent: { error: unknown } }) => void;
};

export const Bitmap = (props: BitmapProps) => <Image {...props} />;
