import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import NativeMap, { Callout, Circle, Marker, type MapMarker } from 'react-native-maps';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { regionAround, type MapRegion } from '@/utils/geo';
import { readTag } from '@/utils/readTag';
import { RecenterButton } from './RecenterButton';
import type { GeoMapProps, GeoMarkerProps } from './types';

// Android only has Google's map, which crashes in a build without an API key. iOS has Apple's.
const hasMap = () => Platform.OS !== 'android' || Boolean(readTag('GOOGLE_MAPS_KEY_ANDROID'));

/** A map that fills its parent. Its library is heavy: import it only from lazily loaded code. */
export const GeoMap = (props: GeoMapProps) => (hasMap() ? <PhoneMap {...props} /> : <NoMap {...props} />);

function PhoneMap({
  ref,
  circle,
  position,
  showControls = false,
  insets,
  onReady,
  onMove,
  onMoveEnd,
  children,
  ...props
}: GeoMapProps) {
  const map = useRef<NativeMap>(null);
  const reduceMotion = useReducedMotion();
  const moveTo = (region: MapRegion) => map.current?.animateToRegion(region, reduceMotion ? 1 : 300);
  useImperativeHandle(ref, () => ({ moveTo }));

  return (
    <>
      <NativeMap
        {...props}
        ref={map}
        style={StyleSheet.absoluteFill}
        rotateEnabled={false}
        // Android reports the centre of the visible area, which on a tilted map isn't the centre of the screen.
        pitchEnabled={false}
        toolbarEnabled={false}
        moveOnMarkerPress={false}
        showsUserLocation={position !== undefined}
        showsMyLocationButton={showControls && position !== undefined}
        showsCompass={showControls}
        showsScale={showControls}
        mapPadding={insets && { ...insets, left: 0, right: 0 }}
        onMapReady={onReady}
        onRegionChange={(region) => onMove?.(region)}
        onRegionChangeComplete={(region) => onMoveEnd?.(region)}
      >
        {circle && <Circle {...circle} zIndex={2} />}
        {children}
      </NativeMap>
      {/* Apple's map has no recentre button. It could follow the shopper, but would then undo every pan. */}
      {Platform.OS === 'ios' && showControls && position && (
        <RecenterButton top={(insets?.top ?? 0) + 12} onPress={() => moveTo(regionAround(position))} />
      )}
    </>
  );
}

function NoMap({ onReady, testID }: GeoMapProps) {
  const reportReady = useEffectEvent(() => onReady?.());
  useEffect(() => reportReady(), []);
  return (
    <Container testID={testID} style={StyleSheet.absoluteFill} bg="gray.100" alignItems="center" p="t6">
      <Text color="gray.600" textAlign="center">
        component.map_view.unavailable
      </Text>
    </Container>
  );
}

export function GeoMarker({ anchor = 'bottom', isChanging = false, children, ...props }: GeoMarkerProps) {
  const [height, setHeight] = useState(0);
  const [isSettled, setIsSettled] = useState(false);
  const marker = useRef<MapMarker>(null);
  // A marker that tracks view changes is redrawn with each frame of the map.
  useEffect(() => {
    if (isChanging) return;
    const timer = setTimeout(() => {
      setIsSettled(true);
      // On Android the marker may have stopped tracking by itself before its picture arrived.
      marker.current?.redraw();
    }, 100);
    return () => clearTimeout(timer);
  }, [isChanging]);

  const isAnchoredAtBottom = anchor === 'bottom';
  return (
    <Marker
      {...props}
      ref={marker}
      accessibilityRole={props.onPress ? 'button' : 'image'}
      tracksViewChanges={isChanging || !isSettled}
      // Google's map reads the first of these, Apple's the second.
      anchor={{ x: 0.5, y: isAnchoredAtBottom ? 1 : 0.5 }}
      centerOffset={{ x: 0, y: isAnchoredAtBottom ? -height / 2 : 0 }}
    >
      {children && (
        // Without a native view around it, Android's map cuts off the marker's content.
        <View collapsable={false} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          {children}
        </View>
      )}
      {/* Empty, so that a tap doesn't open a callout. */}
      <Callout tooltip />
    </Marker>
  );
}
