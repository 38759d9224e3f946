/*
 * Draws the map in browsers with Leaflet. GeoMap opens the Leaflet map once its element has a
 * size, keeps it in state and shares it through MapContext. Only then do the circle, the position
 * and the children render, so they can count on a map. Circle and GeoMarker add their layers in
 * effects and remove them in the cleanups, while the map's movements reach the parent's callbacks
 * as regions.
 */
import { circle as createCircle, divIcon, marker as createMarker, type Map as LeafletMap } from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, View } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import type { RawColor } from '@/theme';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';
import { openMap, regionOf, showRegion } from './leafletMap';
import { RecenterButton } from './RecenterButton';
import type { GeoMapProps, GeoMarkerProps } from './types';

const [MapContext, useMap] = requiredContext<LeafletMap>('GeoMap', 'useMap');

/** A map that fills its parent. Its library is heavy: import it only from lazily loaded code. */
export function GeoMap({
  ref,
  initialRegion,
  accessibilityLabel,
  testID,
  circle,
  position,
  showControls = false,
  onReady,
  onMove,
  onMoveEnd,
  children,
}: GeoMapProps) {
  const element = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<LeafletMap>();
  const animate = !useReducedMotion();
  // Until the map is open, moveTo does nothing.
  useImperativeHandle(ref, () => ({ moveTo: (region) => void (map && showRegion(map, region, animate)) }));

  // Effect events call the latest callbacks, so the effect that opens the map can run once per
  // mount and still not hold on to old ones.
  const reportMove = useEffectEvent((moved: LeafletMap) => onMove?.(regionOf(moved)));
  const reportMoveEnd = useEffectEvent((moved: LeafletMap) => onMoveEnd?.(regionOf(moved)));
  const open = useEffectEvent((container: HTMLElement) => {
    const newMap = openMap(container, initialRegion, showControls);
    setMap(newMap);
    // The first view is set inside openMap, before the listeners are attached, so its region is
    // reported here.
    onMoveEnd?.(regionOf(newMap));
    onReady?.();
    return newMap;
  });

  useEffect(() => {
    const container = element.current!;
    let current: LeafletMap | undefined;
    // The initial zoom depends on the size, and a hidden screen has none.
    const resizeObserver = new ResizeObserver(() => {
      if (!container.clientWidth || !container.clientHeight) return;
      // Leaflet's own resize listener is off, so it must be told to measure its element again.
      if (current) return void current.invalidateSize();
      const newMap = open(container);
      current = newMap.on({ move: () => reportMove(newMap), moveend: () => reportMoveEnd(newMap) });
    });
    resizeObserver.observe(container);
    return () => {
      // Disconnecting comes first, so that no late resize opens a map or measures one that waits
      // to be removed.
      resizeObserver.disconnect();
      // A running zoom animation ends with a timer, which would fail on a removed map.
      current?.off('move moveend');
      // The 300 ms outlast the zoom transition, which leafletMap.ts sets to 250 ms.
      setTimeout(() => current?.remove(), 300);
    };
  }, []);

  return (
    <View style={StyleSheet.absoluteFill}>
      <div ref={element} role="group" aria-label={accessibilityLabel} data-testid={testID} style={fill} />
      {map && (
        <MapContext value={map}>
          {circle && <Circle {...circle} />}
          {position && (
            <GeoMarker coordinate={position} anchor="center" accessibilityLabel={translate('component.map_view.you')}>
              <Container size={20} borderRadius={10} borderWidth={3} borderColor="white" bg="#1a73e8" />
            </GeoMarker>
          )}
          {children}
        </MapContext>
      )}
      {map && position && showControls && (
        <RecenterButton top={112} onPress={() => map.panTo([position.latitude, position.longitude], { animate })} />
      )}
    </View>
  );
}

/**
 * The intersection with {} takes undefined out of the optional prop's type.
 */
function Circle({ center: { latitude, longitude }, radius, fillColor, strokeColor }: GeoMapProps['circle'] & {}) {
  const map = useMap();
  // The effect depends on the two coordinates, not on the centre object, so a new object with
  // equal values doesn't redraw the circle.
  useEffect(() => {
    // Leaflet fills shapes at an opacity of 0.2 by default. With 1, any transparency comes from
    // fillColor itself.
    const options = { radius, fillColor, fillOpacity: 1, color: strokeColor, weight: 1, interactive: false };
    const circle = createCircle([latitude, longitude], options).addTo(map);
    return () => void circle.remove();
  }, [map, latitude, longitude, radius, fillColor, strokeColor]);
  return null;
}

export function GeoMarker({
  coordinate: { latitude, longitude },
  accessibilityLabel,
  pinColor,
  anchor = 'bottom',
  onPress,
  children,
}: GeoMarkerProps) {
  const map = useMap();
  // One element for the marker's whole life: Leaflet positions it and React draws into it through
  // the portal, so new children need no new marker.
  const [content] = useState(() => document.createElement('div'));
  const interactive = onPress !== undefined;
  const press = useEffectEvent(() => onPress?.());

  useEffect(() => {
    // With no size, the icon's origin is exactly at the coordinate, and the transform below aligns
    // the content to it.
    const icon = divIcon({ html: content, className: '', iconSize: [0, 0] });
    // Leaflet handles the click, because it can tell it from the end of a drag.
    const marker = createMarker([latitude, longitude], { icon, interactive, keyboard: false })
      .on('click', () => press())
      .addTo(map);
    return () => void marker.remove();
  }, [map, content, latitude, longitude, interactive]);

  const pin = children ?? <AwesomeIcon icon="location-dot" size="5xl" color={pinColor as RawColor} />;
  // A pin of 40 by 50 moves 20 to the left and 50 up, so that its bottom centre marks the place.
  // Anchored at the centre, it moves up by only 25.
  const style = { ...resetStyle, transform: `translate(-50%, ${anchor === 'bottom' ? -100 : -50}%)` };
  return createPortal(
    interactive ? (
      <button type="button" aria-label={accessibilityLabel} style={style}>
        {pin}
      </button>
    ) : (
      <div role="img" aria-label={accessibilityLabel} style={style}>
        {pin}
      </div>
    ),
    content,
  );
}

/**
 * The zIndex of 0 gives the map its own stacking context, which keeps Leaflet's panes and
 * controls, with values up to 8, from covering the recentre button.
 */
const fill = { position: 'absolute', inset: 0, zIndex: 0 } as const;
/**
 * Strips the browser's button style. The inherited cursor is the one that leafletMap.ts sets on
 * markers.
 */
const resetStyle = { position: 'absolute', padding: 0, border: 0, background: 'none', cursor: 'inherit' } as const;
