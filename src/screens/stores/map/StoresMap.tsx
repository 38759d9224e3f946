/*
 * Draws the stores as single markers or as bubbles that stand for several of them. The zoom level
 * decides the grouping: it starts from the first region and follows each finished move of the map.
 * Pressing a store hands its id to the provider, which opens the details; pressing a bubble moves
 * the map to the zoom level at which the group splits.
 */
import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { GeoMap, GeoMarker } from '@/components/GeoMap/GeoMap';
import type { GeoMapHandle } from '@/components/GeoMap/types';
import { useUncoveredInsets } from '@/components/SafeAreaView/useUncoveredInsets';
import { CustomMarker } from '@/components/stores/CustomMarker/CustomMarker';
import { Text } from '@/components/Text/Text';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';
import type { MapRegion } from '@/utils/geo';
import { clusterStores, regionAt, zoomOf } from './mapRules';
import { useStores } from './StoresProvider';

export function StoresMap(props: { initialRegion: MapRegion; onReady: () => void }) {
  const { storeMarkers, userCoords, onChangeSelectedStore } = useStores();
  const images = useApp().configuration?.consumerApp?.assets?.app?.images;
  const { width } = useWindowDimensions();
  const insets = useUncoveredInsets();
  // Needed to move the map from a bubble's press. The press does not set `zoom` itself: the
  // markers regroup once `onMoveEnd` reports the new region.
  const map = useRef<GeoMapHandle>(null);
  // A region 0.02 degrees wide on a map 390 points wide gives log2(360 * 390 / 256 / 0.02), about
  // 14.7, which rounds to level 15.
  const [zoom, setZoom] = useState(() => zoomOf(props.initialRegion, width));
  // The returned function keeps the index it was built with. A cluster's key and expansion zoom
  // hold only for that index, so the markers must all come from the same function.
  const markersAt = clusterStores(storeMarkers);

  // `zoom` changes at the end of a move and not during it, so the grouping stays the same under a
  // moving finger. `regionAt` and `zoomOf` have to get the same width, or the region of a pressed
  // bubble would not lead back to the zoom level at which it splits.
  return (
    <GeoMap
      {...props}
      ref={map}
      testID="storesMap"
      accessibilityLabel={translate('screen.stores.title')}
      position={userCoords}
      showControls
      insets={insets}
      onMoveEnd={(region) => setZoom(zoomOf(region, width))}
    >
      {markersAt(zoom).map((marker) =>
        'store' in marker ? (
          <CustomMarker
            key={`store ${marker.store.id}`}
            coordinate={{ latitude: marker.store.latitude, longitude: marker.store.longitude }}
            name={marker.store.name}
            image={marker.store.icon?.image || images?.roundedLogoImage || images?.masterIconNavbar}
            backgroundColor={marker.store.icon?.backgroundColor}
            onPress={() => onChangeSelectedStore(marker.store.id)}
          />
        ) : (
          <GeoMarker
            key={marker.key}
            coordinate={marker.point}
            anchor="center"
            accessibilityLabel={translate('component.map_view.cluster', { count: marker.count })}
            onPress={() => map.current?.moveTo(regionAt(marker.point, marker.expansionZoom, width))}
          >
            <Bubble count={marker.count} />
          </GeoMarker>
        ),
      )}
    </GeoMap>
  );
}

/**
 * The radius is half the size, which makes a circle. The size is fixed, so the count must not grow
 * with the system's font setting.
 */
const Bubble = ({ count }: { count: number }) => (
  <Container
    size={48}
    borderRadius={24}
    borderWidth={4}
    borderColor="white"
    bg="client.secondary.backgroundColor"
    alignItems="center"
    justifyContent="center"
  >
    <Text raw fontSize="md" fontWeight="700" color="client.secondary.color" allowFontScaling={false}>
      {String(count)}
    </Text>
  </Container>
);
