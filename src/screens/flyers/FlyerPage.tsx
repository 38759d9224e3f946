import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Image } from '@/components/Image/Image';
import { useTheme } from '@/theme';
import { translate } from '@/translations';

export interface ZoomPagerProps {
  images: string[];
  /** The page to show. */
  index: number;
  /** The shopper has swiped to another. */
  onIndexChange: (index: number) => void;
}

export const MAX_ZOOM = 4;

export const pageLabel = (index: number, total: number) =>
  translate('accessibility.screen.flyers.page', { page: index + 1, total });

export function Waiting() {
  const { gray } = useTheme().colors;
  return (
    <ActivityIndicator
      aria-label={translate('accessibility.loading')}
      size="large"
      color={gray[500]}
      style={StyleSheet.absoluteFill}
    />
  );
}

/** One page, whole, as large as its parent allows. */
export function FlyerPage({ images, index }: Pick<ZoomPagerProps, 'images' | 'index'>) {
  const uri = images[index];
  const [loaded, setLoaded] = useState<string>();
  if (!uri) return null;
  return (
    <>
      {loaded !== uri && <Waiting />}
      <Image
        source={{ uri }}
        alt={pageLabel(index, images.length)}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setLoaded(uri)}
      />
    </>
  );
}
