import { hasCoordinates, toLatLng, toPoint, type LatLng } from '@/utils/geo';
import { PinMap } from './PinMap';

interface MapViewProps {
  /** Where geocoding found the address. */
  coords?: LatLng | null;
  isOpen: boolean;
  onClose: () => void;
  /** Closing is the caller's. */
  onConfirm: (point: LatLng) => unknown;
  /** Without effect: each system has one map. */
  useGoogleMaps?: boolean;
}

/** Has the shopper confirm where an address lies. */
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
