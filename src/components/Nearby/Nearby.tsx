import { createContext, startTransition, useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useIsRushOver } from '@/hooks/useIsRushOver';
import { watchPlace } from './watchPlace';

/** How far from the window is near, in its heights. Outside a long page everything is drawn. */
const ReachContext = createContext<number | null>(null);

/** Around the content of a screen with `notifyOnScroll`: each `Nearby` in it is drawn only near the window. */
export function LongPage({ children }: { children: ReactNode }) {
  // While the app starts, only the window itself counts.
  return <ReachContext value={useIsRushOver() ? 1 : 0}>{children}</ReachContext>;
}

interface NearbyProps {
  /** About how high the content will be. */
  height: number;
  /** Known to be in the first window: it's drawn without waiting to be measured. */
  startsNear?: boolean;
  children: ReactNode;
}

/** Keeps the place of its content while that is more than a window's height away. */
export function Nearby({ height: expected, startsNear = false, children }: NearbyProps) {
  const reach = useContext(ReachContext);
  const place = useRef<View>(null);
  const [keptHeight, keep] = useState(reach !== null && !startsNear ? expected : null);

  useEffect(() => {
    if (reach === null || !place.current) return;
    let isNew = true;
    return watchPlace(place.current, reach, (isNear, height, isBelow) => {
      // A height of 0 means that another screen covers this one, which then stays as it is.
      if (!height) return;
      const follow = () => keep((kept) => (isNear ? null : (kept ?? height)));
      // The first window is drawn at once: each answer that arrives would put a transition off. The rest can wait.
      if (isNew && !isBelow) follow();
      else startTransition(follow);
      isNew = false;
    });
  }, [reach]);

  return (
    <View ref={place} style={keptHeight !== null && { height: keptHeight }}>
      {keptHeight === null && children}
    </View>
  );
}
