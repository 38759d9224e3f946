import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { LazyScreen } from '@/components/Deferred/lazyScreen';
import { useConsumer } from '@/state/consumer/ConsumerContext';

function PerShopper({ screen: Screen }: { screen: LazyScreen }) {
  const id = useConsumer().consumerData?.id;
  const isFocused = useIsFocused();
  const [{ owner, remounts }, setOwnership] = useState({ owner: id, remounts: 0 });

  if (id !== undefined && id !== owner) {
    // A guest's login leaves the screen as it is.
    const isOtherShopper = owner !== undefined;
    // It's only remounted once it shows: a covered screen would fetch its data, or redirect.
    if (isOtherShopper && !isFocused) return null;
    setOwnership({ owner: id, remounts: remounts + Number(isOtherShopper) });
  }
  return <Screen key={remounts} />;
}

/**
 * Remounts the screen before another consumer can see what was typed or chosen there. It does so inside React
 * Navigation's own view of the route: remounted from outside, the screen would lose its header buttons.
 */
export const remountPerShopper = (screen: LazyScreen): LazyScreen =>
  Object.assign(() => <PerShopper screen={screen} />, { preload: screen.preload });
