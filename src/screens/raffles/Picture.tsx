/*
 * Lays out raffle pictures as boxes with the image at the back and any children centered over it.
 * The banner fixes the shape of such a box, and the overlay is meant as its child, covering it
 * from edge to edge.
 */
import { StyleSheet } from 'react-native';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { ImageOrNotFound } from '@/components/ImageOrNotFound/ImageOrNotFound';

type PictureProps = ContainerProps & { url?: string | null; resizeMode?: 'contain' | 'cover'; notFoundSize: number };

/** A picture that fills its box, behind its children. */
export function Picture({ url, resizeMode = 'contain', notFoundSize, children, ...props }: PictureProps) {
  return (
    <Container alignItems="center" justifyContent="center" overflow="hidden" {...props}>
      <ImageOrNotFound url={url} resizeMode={resizeMode} position="absolute" size="100%" notFoundSize={notFoundSize} />
      {children}
    </Container>
  );
}

/**
 * The height follows from the width: a banner 355 wide is 140 high, whether or not its image has
 * loaded.
 */
const bannerShape = { width: '100%', aspectRatio: 71 / 28 } as const;

export const Banner = (props: Pick<PictureProps, 'url' | 'children'>) => (
  <Picture bg="white" notFoundSize={100} style={bannerShape} {...props} />
);

/** An overlay for text on a picture. */
export const PictureOverlay = (props: ContainerProps) => (
  <Container alignItems="center" justifyContent="center" p="t2" style={StyleSheet.absoluteFill} {...props} />
);
