import { useEffect, useState, type ReactNode } from 'react';
import { AppState } from 'react-native';
import { location, type Position } from '@/platform/location';
import { requiredContext } from '@/utils/requiredContext';

interface LocationContextValue {
  /** Null while nobody knows it, and without a permission. */
  position: Position | null;
}

export const [LocationContext, useLocation] = requiredContext<LocationContextValue>('LocationProvider');

/** Knows where the shopper is while it's mounted. It stands around the features that need that, not around the app. */
export function LocationProvider({ children }: { children: ReactNode }) {
  const [position, setPosition] = useState<Position | null>(null);
  useEffect(() => follow(setPosition), []);
  return <LocationContext value={{ position }}>{children}</LocationContext>;
}

/** Reads the position at once and whenever the app is looked at again, and watches it in between. */
function follow(report: (position: Position | null) => void) {
  let isAsking = false;
  let isOver = false;
  let stopWatching = () => {};
  const tell = (position: Position | null) => void (isOver || report(position));

  const read = async () => {
    await location.askPermission(() => {
      isAsking = true;
    });
    isAsking = false;
    if (isOver) return;
    location.getPosition().then(tell, (error) => {
      console.log('error getting position', error);
      tell(null);
    });
    stopWatching();
    stopWatching = location.watchPosition(tell);
  };
  const tryToRead = () => void read().catch((error) => console.log('error asking for the position', error));

  const subscription = AppState.addEventListener('change', (state) => {
    // Back from the question for the permission, the reading that asked it goes on.
    if (state === 'active' && !isAsking) tryToRead();
  });
  tryToRead();

  return () => {
    isOver = true;
    subscription.remove();
    stopWatching();
  };
}
