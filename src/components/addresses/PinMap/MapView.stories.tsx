/*
 * Opens the map from a button, as a parent would, with and without coordinates. The open state
 * lives in the story because the map never closes itself.
 */
import { useState } from 'react';
import { Button } from '@/components/Button/Button';
import type { LatLng } from '@/utils/geo';
import { MapView } from './MapView';

function MapViewStory({ coords, onConfirm }: { coords?: LatLng; onConfirm: (point: LatLng) => void }) {
  const [isOpen, setIsOpen] = useState(false);
  // Closes the map before reporting the point, since a confirmation by itself would leave it open.
  const confirm = (point: LatLng) => {
    setIsOpen(false);
    onConfirm(point);
  };
  return (
    <>
      <Button onPress={() => setIsOpen(true)}>screen.store_details.map_route</Button>
      <MapView coords={coords} isOpen={isOpen} onClose={() => setIsOpen(false)} onConfirm={confirm} />
    </>
  );
}

export default { title: 'MapView', component: MapViewStory, argTypes: { onConfirm: { action: 'confirmed' } } };

export const Basic = { args: { coords: { lat: -22.3127, lng: -47.6231 } } };
export const WithoutCoordinates = {};
