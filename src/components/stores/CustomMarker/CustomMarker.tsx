import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Container } from '@/components/Container/Container';
import { GeoMarker } from '@/components/GeoMap/GeoMap';
import { useHeaderScheme, useTheme, type RawColor } from '@/theme';
import type { Point } from '@/utils/distanceInMetres';

interface CustomMarkerProps {
  coordinate: Point;
  name?: string | null;
  /** Without it, the marker is a plain pin. */
  image?: string | null;
  backgroundColor?: string | null;
  onPress?: () => void;
}

/** A store on a `GeoMap`: a badge with its logo. */
export function CustomMarker({ coordinate, name, image, backgroundColor, onPress }: CustomMarkerProps) {
  const { colors } = useTheme();
  const headerColor = useHeaderScheme().backgroundColor;
  const [loaded, setLoaded] = useState<string>();

  return (
    <GeoMarker
      coordinate={coordinate}
      accessibilityLabel={name ?? ''}
      pinColor={colors.client.secondary.backgroundColor}
      isChanging={Boolean(image) && loaded !== image}
      onPress={onPress}
    >
      {image ? (
        <Container alignItems="center">
          <Container
            size={54}
            borderRadius={27}
            borderWidth={4}
            borderColor="white"
            overflow="hidden"
            bg={(backgroundColor as RawColor) || headerColor}
          >
            {/* Android's map draws markers into bitmaps. The kit's pictures are in graphics memory, from where they can't
             be drawn: the app would crash. With an `alt`, screen readers would find the logo apart from its marker. */}
            <Image
              source={{ uri: image }}
              resizeMode="contain"
              fadeDuration={0}
              onLoadEnd={() => setLoaded(image)}
              // Android reports a failure only here.
              onError={() => setLoaded(image)}
              style={styles.logo}
            />
          </Container>
          <View style={styles.tip} />
        </Container>
      ) : undefined}
    </GeoMarker>
  );
}

const styles = StyleSheet.create({
  logo: { width: 46, height: 46 },
  tip: {
    marginTop: -3,
    borderTopWidth: 12,
    borderLeftWidth: 12,
    borderRightWidth: 12,
    borderColor: 'transparent',
    borderTopColor: 'white',
  },
});
