import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { ImageNotFound } from '@/components/ImageNotFound/ImageNotFound';

type PictureProps = ContainerProps & { url?: string | null; resizeMode?: 'contain' | 'cover'; notFoundSize: number };

/** Fills its box; a drawing stands in for a picture that is missing or doesn't load. */
export function Picture({ url, resizeMode = 'contain', notFoundSize, children, ...props }: PictureProps) {
  const [failed, setFailed] = useState<string>();
  return (
    <Container alignItems="center" justifyContent="center" overflow="hidden" {...props}>
      {url && url !== failed ? (
        <Image
          source={{ uri: url }}
          alt=""
          resizeMode={resizeMode}
          position="absolute"
          size="100%"
          onError={() => setFailed(url)}
        />
      ) : (
        <ImageNotFound size={notFoundSize} withLabel={false} />
      )}
      {children}
    </Container>
  );
}

const bannerShape = { width: '100%', aspectRatio: 71 / 28 } as const;

export const Banner = (props: Pick<PictureProps, 'url' | 'children'>) => (
  <Picture bg="white" notFoundSize={100} style={bannerShape} {...props} />
);

/** Darkens a picture to say something over it. */
export const Veil = (props: ContainerProps) => (
  <Container alignItems="center" justifyContent="center" p="t2" style={StyleSheet.absoluteFill} {...props} />
);
