import { useImperativeHandle, useState, type Ref } from 'react';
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
          <Image
            source={{ uri }}
            alt={pageLabel(index, images.length)}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
            onLoadEnd={() => setLoadedUri(uri)}
            onError={() => setFailedUri(uri)}
          />
        </>
      )}
    </Container>
  );
}
