/*
 * Draws the bundled splash image centred in the free space of a flex column. It grows with that
 * space until `maxSize` stops both its width and its height.
 */
import { PixelRatio, useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import splash from '@retailer/splash.png';

/** The build's own logo, which fills the rest of the column. */
export function SplashLogo({ maxSize }: { maxSize: number }) {
  // The window's width sets the least height, divided by the pixel ratio: 390 wide at a ratio of 3
  // gives 195 * 0.65 / 3 = 42.25.
  const { width } = useWindowDimensions();
  return (
    <Container flexGrow={1} flexBasis={0} alignItems="center" justifyContent="center" my={50} mx={24}>
      <Image
        source={splash}
        alt=""
        resizeMode="contain"
        flexGrow={1}
        flexBasis={0}
        width="100%"
        maxWidth={maxSize}
        minHeight={((width / 2) * 0.65) / PixelRatio.get()}
        maxHeight={maxSize}
      />
    </Container>
  );
}
