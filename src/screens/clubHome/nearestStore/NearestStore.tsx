import { useState } from 'react';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { LocationProvider } from '@/state/location/LocationProvider';
import { NearestStoreProvider, useNearestStore } from './NearestStoreProvider';

// Deferred, because it imports the map library.
const Sheet = lazyComponent(() => import('./NearestStoreSheet').then(({ NearestStoreSheet }) => NearestStoreSheet));

/** Suggests the club's nearest unit, at most once in thirty days. */
export const NearestStore = () => (
  <LocationProvider>
    <NearestStoreProvider>
      <Prompt />
    </NearestStoreProvider>
  </LocationProvider>
);

function Prompt() {
  const { showBottomSheet: isOpen } = useNearestStore();
  // Stays mounted after closing, so that the sheet can slide away.
  const [wasOpen, setWasOpen] = useState(false);
  if (isOpen && !wasOpen) setWasOpen(true);
  return wasOpen && <Sheet />;
}
