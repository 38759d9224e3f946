import { hasCoordinates, toLatLng, toPoint, type LatLng } from '@/utils/geo';
import { PinMap } from './PinMap';

interface MapViewProps {
  /** The geocoded position of the address. */
  coords?: LatLng | null;
  isOpen: boolean;
  onClose: () => void;
  /** Closing the map is up to the parent. */
  onConfirm: (point: LatLng) => unknown;
  /** Has no effect: each platform has only one map. */
  useGoogleMaps?: boolean;
}

/** Asks the shopper to confirm where an address is. */
export const MapView = ({ coords, isOpen, onClose, onConfirm }: MapViewProps) =>
  isOpen && (
    <PinMap
      title="component.map_view.title"
      origin={hasCoordinates(coords) ? toPoint(coords) : undefined}
      onClose={onClose}
      onBack={onClose}
      onConfirm={(point) => onConfirm(toLatLng(point))}
    />
  );
