import type { ReactNode, Ref } from 'react';
import type { Point } from '@/utils/distanceInMetres';
import type { MapRegion } from '@/utils/geo';

export interface GeoMapReference {
  moveTo: (region: MapRegion) => void;
}

export interface GeoMapProps {
  ref?: Ref<GeoMapReference>;
  /** Where it opens; a later one doesn't move it. */
  initialRegion: MapRegion;
  accessibilityLabel: string;
  testID?: string;
  /** Its radius in metres. */
  circle?: { center: Point; radius: number; fillColor: string; strokeColor: string };
  /** Where the shopper is, shown as a dot. */
  position?: Point;
  /** For a map to find one's way on: compass, scale, and the way back to the shopper's position. */
  hasInstruments?: boolean;
  /** What the system's bars cover of it. */
  insets?: { top: number; bottom: number };
  onReady?: () => void;
  /** Again and again during a move. */
  onMove?: (region: MapRegion) => void;
  onMoveEnd?: (region: MapRegion) => void;
  /** Its markers. */
  children?: ReactNode;
}

export interface GeoMarkerProps {
  coordinate: Point;
  accessibilityLabel: string;
  /** Of the plain pin, which shows without children. */
  pinColor?: string;
  /** Which part of it stands on the point. */
  anchor?: 'bottom' | 'center';
  /** Its look is still changing: phones draw a marker once otherwise. */
  isChanging?: boolean;
  onPress?: () => void;
  children?: ReactNode;
}
