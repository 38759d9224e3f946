import type { Point } from '@/utils/distanceInMetres';
import { PinMap } from './PinMap';

interface AddressPinMapViewProps {
  /** The geocoded position of the address. */
  coords?: Point;
  isOpen: boolean;
  onClose: () => void;
  /** Closing the map is up to the caller. */
  onConfirm: (point: Point) => unknown;
}

/** Asks the shopper for the pin that a saved address lacks. Only its own button closes it, not the system's Back. */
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
