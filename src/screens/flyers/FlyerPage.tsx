import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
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

/** One page, whole, as large as its parent allows. */
export function FlyerPage({ images, index }: Pick<ZoomPagerProps, 'images' | 'index'>) {
  const uri = images[index];
  const [loaded, setLoaded] = useState<string>();
  const [failed, setFailed] = useState<string>();
  if (!uri) return null;

  const retry = () => {
    setFailed(undefined);
    setLoaded(undefined);
  };
  return (
    <Container style={StyleSheet.absoluteFill} justifyContent="center">
      {failed === uri ? (
        // Clear of the arrows at both sides.
        <Container px="t6">
          <TryAgain onPress={retry} />
        </Container>
      ) : (
        <>
          {loaded !== uri && <Spinner color="gray.500" />}
          <Image
            source={{ uri }}
            alt={pageLabel(index, images.length)}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
            onLoadEnd={() => setLoaded(uri)}
            onError={() => setFailed(uri)}
          />
        </>
      )}
    </Container>
  );
}
