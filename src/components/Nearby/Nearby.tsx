import { createContext, startTransition, useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { watchPlace } from './watchPlace';

const LongPageContext = createContext(false);

/** Around the content of a screen with `notifyOnScroll`: each `Nearby` in it is drawn only near the window. */
export const LongPage = ({ children }: { children: ReactNode }) => (
  <LongPageContext value={true}>{children}</LongPageContext>
);

interface NearbyProps {
  /** About how high the content will be. */
  height: number;
  /** Known to be in the first window: it's drawn without waiting to be measured. */
  startsNear?: boolean;
  children: ReactNode;
}

/** Keeps the place of its content while that is more than a window's height away. */
export function Nearby({ height: expected, startsNear = false, children }: NearbyProps) {
  const isInLongPage = useContext(LongPageContext);
  const place = useRef<View>(null);
  const [keptHeight, keep] = useState(isInLongPage && !startsNear ? expected : null);

  useEffect(() => {
    if (!isInLongPage || !place.current) return;
    let isNew = true;
    return watchPlace(place.current, (isNear, height, isBelow) => {
      // Without a height the whole screen is covered, and stays as it is.
      if (!height) return;
      const follow = () => keep((kept) => (isNear ? null : (kept ?? height)));
      // What shows from the start is drawn at once: each answer would put it off. The rest gives way, also to scrolling.
      if (isNew && !isBelow) follow();
      else startTransition(follow);
      isNew = false;
    });
  }, [isInLongPage]);

  return (
    <View ref={place} style={keptHeight !== null && { height: keptHeight }}>
      {keptHeight === null && children}
    </View>
  );
}
