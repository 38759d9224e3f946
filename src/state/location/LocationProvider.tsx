import { useEffect, useState, type ReactNode } from 'react';
import { AppState } from 'react-native';
import { location, type Position } from '@/platform/location';
import { requiredContext } from '@/utils/requiredContext';

interface LocationContextValue {
  /** Null until it's known, and without a permission. */
  position: Position | null;
}

export const [LocationContext, useLocation] = requiredContext<LocationContextValue>('LocationProvider');

/** Provides the shopper's position while mounted. It wraps the features that need it, not the whole app. */
export function LocationProvider({ children }: { children: ReactNode }) {
  const [position, setPosition] = useState<Position | null>(null);
  useEffect(() => trackPosition(setPosition), []);
  return <LocationContext value={{ position }}>{children}</LocationContext>;
}

/** Reads the position at once and whenever the app returns to the foreground, and watches it in between. */
function trackPosition(report: (position: Position | null) => void) {
  let isRequesting = false;
  let isStopped = false;
  let stopWatching = () => {};
  const reportPosition = (position: Position | null) => void (isStopped || report(position));

  const read = async () => {
    await location.requestPermission(() => {
      isRequesting = true;
    });
    isRequesting = false;
    if (isStopped) return;
    location.getPosition().then(reportPosition, (error) => {
      console.log('error getting position', error);
      reportPosition(null);
    });
    stopWatching();
    stopWatching = location.watchPosition(reportPosition);
  };
  const readSafely = () => void read().catch((error) => console.log('error asking for the position', error));

  const subscription = AppState.addEventListener('change', (state) => {
    // After the permission dialog, the reading that opened it continues by itself.
    if (state === 'active' && !isRequesting) readSafely();
  });
  readSafely();

  return () => {
    isStopped = true;
    subscription.remove();
    stopWatching();
  };
}
