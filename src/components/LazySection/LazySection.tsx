import { createContext, startTransition, useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useIsStartupOver } from '@/hooks/useIsStartupOver';
import { watchViewport } from './watchViewport';

/** How far outside the viewport content still renders, in viewport heights. Outside a `LazyPage` all of it does. */
const ReachContext = createContext<number | null>(null);

/**
 * Goes around the content of a screen with `notifyOnScroll`: each `LazySection` inside renders only near the viewport.
 */
export function LazyPage({ children }: { children: ReactNode }) {
  // At start-up, only the viewport itself counts.
  return <ReachContext value={useIsStartupOver() ? 1 : 0}>{children}</ReachContext>;
}

interface LazySectionProps {
  /** The approximate height of the content. */
  height: number;
  /** Known to be above the fold: it renders without waiting to be measured. */
  startsVisible?: boolean;
  children: ReactNode;
}

/** Replaces its content with an empty box of the same height while that is more than a screen away. */
export function LazySection({ height: expected, startsVisible = false, children }: LazySectionProps) {
  const reach = useContext(ReachContext);
  const view = useRef<View>(null);
  const [emptyHeight, setEmptyHeight] = useState(reach !== null && !startsVisible ? expected : null);

  useEffect(() => {
    if (reach === null || !view.current) return;
    let isNew = true;
    return watchViewport(view.current, reach, (isNear, height, isBelow) => {
      // A height of 0 means that another screen covers this one, which then stays as it is.
      if (!height) return;
      const update = () => setEmptyHeight((current) => (isNear ? null : (current ?? height)));
      // Above the fold it renders at once: each response that arrives would postpone a transition. The rest can wait.
      if (isNew && !isBelow) update();
      else startTransition(update);
      isNew = false;
    });
  }, [reach]);

  return (
    <View ref={view} style={emptyHeight !== null && { height: emptyHeight }}>
      {emptyHeight === null && children}
    </View>
  );
}
