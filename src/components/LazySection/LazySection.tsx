import { createContext, startTransition, useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useIsStartupOver } from '@/hooks/useIsStartupOver';
import { watchViewport } from './watchViewport';

/** How many viewport heights away content still renders. Null, outside a `LazyPage`, means that all of it does. */
const MarginContext = createContext<number | null>(null);

/** Wraps the content of a screen with `notifyOnScroll`: each `LazySection` in it renders only near the viewport. */
export function LazyPage({ children }: { children: ReactNode }) {
  // At start-up, only the viewport itself counts.
  return <MarginContext value={useIsStartupOver() ? 1 : 0}>{children}</MarginContext>;
}

interface LazySectionProps {
  /** The approximate height of the content. */
  height: number;
  /** For content above the fold: it renders without being measured first. */
  startsVisible?: boolean;
  children: ReactNode;
}

/** Replaces its content with an empty box of the same height while that is far from the viewport. */
export function LazySection({ height: expected, startsVisible = false, children }: LazySectionProps) {
  const margin = useContext(MarginContext);
  const view = useRef<View>(null);
  const [emptyHeight, setEmptyHeight] = useState(margin !== null && !startsVisible ? expected : null);

  useEffect(() => {
    if (margin === null || !view.current) return;
    let isFirstReport = true;
    return watchViewport(view.current, margin, (isNear, height, isBelow) => {
      // A height of 0 means that another screen covers this one. Nothing changes then.
      if (!height) return;
      const update = () => setEmptyHeight((current) => (isNear ? null : (current ?? height)));
      // Above the fold it renders at once: each response that arrives would postpone a transition. The rest can wait.
      if (isFirstReport && !isBelow) update();
      else startTransition(update);
      isFirstReport = false;
    });
  }, [margin]);

  return (
    <View ref={view} style={emptyHeight !== null && { height: emptyHeight }}>
      {emptyHeight === null && children}
    </View>
  );
}
