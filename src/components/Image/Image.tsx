import type { ImageStyle } from 'react-native';
import { splitKitStyle, useTheme, type KitStyleProps } from '@/theme';
import { Bitmap, type BitmapProps } from './Bitmap';
import { useFailedPicture } from './useFailedPicture';

export type ImageProps = BitmapProps & KitStyleProps;

/** A picture that takes style props and theme tokens. If it doesn't load, its box stays empty until a retry succeeds. */
export function Image({ style, onError, ...props }: ImageProps) {
  const { style: kitStyle, rest } = splitKitStyle(props, useTheme());
  const { source } = rest;
  const failure = useFailedPicture(typeof source === 'object' && 'uri' in source ? source.uri : undefined);
  return (
    <>
      <Bitmap
        {...rest}
        source={failure.retry ? undefined : source}
        onError={(event) => {
          failure.onError();
          onError?.(event);
        }}
        style={[kitStyle as ImageStyle, style]}
      />
      {failure.retry}
    </>
  );
}
