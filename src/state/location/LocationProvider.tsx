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
const visits = new Set<{ hasLeft: boolean; isBack: boolean }>();
let isAsking = false;

/** The question takes the shopper out of the app: the way back from it is no new visit. */
async function askPermission() {
  // For all, or else each provider's question would have the others ask when the shopper comes back from it, without end.
  await location.askPermission(() => {
    isAsking = true;
    visits.forEach((each) => void (each.hasLeft = true));
  });
  isAsking = false;
  for (const each of visits) {
    if (each.isBack) each.hasLeft = false;
    each.isBack = false;
  }
}

/** Reads the position at once and whenever the app is looked at again, and watches it in between. */
function follow(report: (position: Position | null) => void) {
  let isOver = false;
  const visit = { hasLeft: false, isBack: false };
  visits.add(visit);
  let stopWatching = () => {};
  const tell = (position: Position | null) => void (isOver || report(position));

  const read = async () => {
    await askPermission();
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
    if (!visit.hasLeft) tryToRead();
    // A reading already waits for the answer. Another question, as for messages, may have stood before this one.
    else if (isAsking) visit.isBack = true;
    else visit.hasLeft = false;
  });
  tryToRead();

  return () => {
    isOver = true;
    visits.delete(visit);
    subscription.remove();
    stopWatching();
  };
}
