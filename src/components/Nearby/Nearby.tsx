import { createContext, startTransition, useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Emitter } from '@/utils/emitter';

const LongPageContext = createContext(false);

/** Around the content of a screen that tells of its scrolls: each `Nearby` in it is drawn only near the window. */
export const LongPage = ({ children }: { children: ReactNode }) => (
  <LongPageContext value={true}>{children}</LongPageContext>
);

const PAUSE = 100;

interface NearbyProps {
  /** About how high the content will be. */
  height: number;
  children: ReactNode;
}

/** Keeps the place of its content while that is more than a window's height away. */
export function Nearby({ height: expected, children }: NearbyProps) {
  const isInLongPage = useContext(LongPageContext);
  const { height: windowHeight } = useWindowDimensions();
  const place = useRef<View>(null);
  const [keptHeight, keep] = useState(isInLongPage ? expected : null);

  useEffect(() => {
    if (!isInLongPage) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const look = () => {
      timer = undefined;
      place.current?.measureInWindow((_x, y, _width, height) => {
        // A covered screen has no size.
        if (!height) return;
        const isNear = y < 2 * windowHeight && y + height > -windowHeight;
        startTransition(() => keep((kept) => (isNear ? null : (kept ?? height))));
      });
    };
    const lookSoon = () => {
      timer ??= setTimeout(look, PAUSE);
    };
    look();
    Emitter.on('onScroll', lookSoon);
    return () => {
      clearTimeout(timer);
      Emitter.off('onScroll', lookSoon);
    };
  }, [isInLongPage, windowHeight]);

  return (
    <View ref={place} style={keptHeight !== null && { height: keptHeight }}>
      {keptHeight === null && children}
    </View>
  );
}
