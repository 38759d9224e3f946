import type { ReactNode, Ref } from 'react';
import type { Point } from '@/utils/distanceInMetres';
import type { MapRegion } from '@/utils/geo';

export interface GeoMapHandle {
  moveTo: (region: MapRegion) => void;
}

export interface GeoMapProps {
  ref?: Ref<GeoMapHandle>;
  /** The region at the start. Changing it later doesn't move the map. */
  initialRegion: MapRegion;
  accessibilityLabel: string;
  testID?: string;
  /** The radius is in metres. */
  circle?: { center: Point; radius: number; fillColor: string; strokeColor: string };
  /** The shopper's position, shown as a dot. */
  position?: Point;
  /** Shows the scale, on phones a compass, and with `position` a button that returns to the shopper. */
  showControls?: boolean;
  /** How much of the map the system bars cover. */
  insets?: { top: number; bottom: number };
  onReady?: () => void;
  /** Called repeatedly while the map moves. */
  onMove?: (region: MapRegion) => void;
  onMoveEnd?: (region: MapRegion) => void;
  /** The markers. */
  children?: ReactNode;
}

export interface GeoMarkerProps {
  coordinate: Point;
  accessibilityLabel: string;
  /** The colour of the default pin, which shows if there are no children. */
  pinColor?: string;
  /** Which part of the marker is at the coordinate. */
  anchor?: 'bottom' | 'center';
  /** Set it while the content is still changing: otherwise phones render a marker only once. */
  isChanging?: boolean;
  onPress?: () => void;
  children?: ReactNode;
}
