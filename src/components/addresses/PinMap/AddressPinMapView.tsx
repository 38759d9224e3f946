import type { Point } from '@/utils/distanceInMetres';
import { PinMap } from './PinMap';

interface AddressPinMapViewProps {
  /** The geocoded position of the address. */
  coords?: Point;
  isOpen: boolean;
  onClose: () => void;
  /** Closing the map is up to the parent. */
  onConfirm: (point: Point) => unknown;
}

/** Asks the shopper for the pin that a saved address lacks. Escape and the back button don't close it. */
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
