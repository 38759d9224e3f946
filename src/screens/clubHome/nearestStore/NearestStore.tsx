import { useState } from 'react';
import { deferredPart } from '@/components/Deferred/deferredPart';
import { LocationProvider } from '@/state/location/LocationProvider';
import { NearestStoreProvider, useNearestStore } from './NearestStoreProvider';

// It brings the map's library along.
const Sheet = deferredPart(() => import('./NearestStoreSheet').then(({ NearestStoreSheet }) => NearestStoreSheet));

/** Proposes the club's unit that the shopper is near, once in thirty days. */
export const NearestStore = () => (
  <LocationProvider>
    <NearestStoreProvider>
      <Prompt />
    </NearestStoreProvider>
  </LocationProvider>
);

function Prompt() {
  const { showBottomSheet: isOpen } = useNearestStore();
  // The sheet stays mounted while it slides away.
  const [wasOpen, setWasOpen] = useState(false);
  if (isOpen && !wasOpen) setWasOpen(true);
  return wasOpen && <Sheet />;
}
