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

/** One for each provider that is mounted. Several are, where one screen covers another. */
const visits = new Set<{ hasLeft: boolean }>();

/** Reads the position at once and whenever the app is looked at again, and watches it in between. */
function follow(report: (position: Position | null) => void) {
  let isOver = false;
  const visit = { hasLeft: false };
  visits.add(visit);
  let stopWatching = () => {};
  const tell = (position: Position | null) => void (isOver || report(position));

  const read = async () => {
    // Or else each provider's question would have the others ask when the shopper comes back from it, without end.
    await location.askPermission(() => visits.forEach((each) => void (each.hasLeft = true)));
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
    if (state !== 'active') return;
    // Back from the system's question for the permission: a reading already waits for its answer.
    if (visit.hasLeft) visit.hasLeft = false;
    else tryToRead();
  });
  tryToRead();

  return () => {
    isOver = true;
    visits.delete(visit);
    subscription.remove();
    stopWatching();
  };
}
