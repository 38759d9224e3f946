import { useImperativeHandle, useState, type Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Spinner } from '@/components/Spinner/Spinner';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { translate } from '@/translations';

export interface ZoomPagerProps {
  images: string[];
  /** The page to show. */
  index: number;
  /** Called when the shopper swipes to another page. */
  onIndexChange: (index: number) => void;
}

export const MAX_ZOOM = 4;

export const pageLabel = (index: number, total: number) =>
  translate('accessibility.screen.flyers.page', { page: index + 1, total });

export interface FlyerPageHandle {
  /** Retries if the page failed to load. */
  onTap: () => void;
}

type FlyerPageProps = Pick<ZoomPagerProps, 'images' | 'index'> & { ref?: Ref<FlyerPageHandle> };

/**
 * Phones shrink a picture to the pixels of its view, and a zoomed page would show no more than those. So its view is
 * twice as large as the page, and scaled by half.
 */
const pictureStyle =
  Platform.OS === 'web'
    ? StyleSheet.absoluteFill
    : ({ position: 'absolute', inset: '-50%', transform: [{ scale: 0.5 }] } as const);

/** One page, scaled to fit its parent. */
export function FlyerPage({ images, index, ref }: FlyerPageProps) {
  const uri = images[index];
  const [loadedUri, setLoadedUri] = useState<string>();
  const [failedUri, setFailedUri] = useState<string>();
  const retry = () => {
    setFailedUri(undefined);
    setLoadedUri(undefined);
  };
  useImperativeHandle(ref, () => ({ onTap: () => failedUri && retry() }));
  if (!uri) return null;

  return (
    <Container style={StyleSheet.absoluteFill} justifyContent="center">
      {failedUri === uri ? (
        // The padding keeps the button clear of the arrows on both sides.
        <Container px="t6">
          <TryAgain onPress={retry} />
        </Container>
      ) : (
        <>
          {loadedUri !== uri && <Spinner color="gray.500" />}
          <View style={pictureStyle}>
            <Image
              source={{ uri }}
              alt={pageLabel(index, images.length)}
              resizeMode="contain"
              style={StyleSheet.absoluteFill}
              onLoadEnd={() => setLoadedUri(uri)}
              onError={() => setFailedUri(uri)}
            />
          </View>
        </>
      )}
    </Container>
  );
}
