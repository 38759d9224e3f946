/*
 * Shows a map around a square with one marker that can be pressed, and a user's position slightly
 * south-west of it.
 */
import { Container } from '@/components/Container/Container';
import { regionAround } from '@/utils/geo';
import { GeoMap, GeoMarker } from './GeoMap';

const square = { latitude: -22.3102, longitude: -47.6204 };

function Example({ showControls, onPress }: { showControls: boolean; onPress: () => void }) {
  // The map fills its parent and has no height of its own, so the container must set one.
  return (
    <Container height={400}>
      <GeoMap
        accessibilityLabel="Mapa"
        initialRegion={regionAround(square)}
        position={{ latitude: -22.314, longitude: -47.625 }}
        showControls={showControls}
      >
        <GeoMarker coordinate={square} accessibilityLabel="Praça" pinColor="#c0392b" onPress={onPress} />
      </GeoMap>
    </Container>
  );
}

export default {
  title: 'GeoMap',
  component: Example,
  args: { showControls: true },
  argTypes: { onPress: { action: 'pressed the marker' } },
};

export const Basic = {};
