import type { Point } from '@/utils/distanceInMetres';
import { PinMap } from './PinMap';

interface AddressPinMapViewProps {
  /** Where geocoding found the address. */
  coords?: Point;
  isOpen: boolean;
  onClose: () => void;
  /** Closing is the caller's. */
  onConfirm: (point: Point) => unknown;
}

/** Asks for the pin that a saved address lacks. Only its own button closes it, not the system's way back. */
export const AddressPinMapView = ({ coords, isOpen, onClose, onConfirm }: AddressPinMapViewProps) =>
  isOpen && (
    <PinMap
      title="screen.address_map.confirm"
      origin={coords}
      onClose={onClose}
      onBack={() => {}}
      onConfirm={onConfirm}
    />
  );
