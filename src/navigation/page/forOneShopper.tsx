import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { DeferredScreen } from '@/components/Deferred/deferredScreen';
import { useConsumer } from '@/state/consumer/ConsumerContext';

function Own({ screen: Screen }: { screen: DeferredScreen }) {
  const id = useConsumer().consumerData?.id;
  const isFocused = useIsFocused();
  const [{ owner, takeovers }, change] = useState({ owner: id, takeovers: 0 });

  if (id !== undefined && id !== owner) {
    // A stranger's first login leaves everything as it is.
    const isTakenOver = owner !== undefined;
    // Made anew only once it shows: a covered screen would ask for its data, or lead away.
    if (isTakenOver && !isFocused) return null;
    change({ owner: id, takeovers: takeovers + Number(isTakenOver) });
  }
  return <Screen key={takeovers} />;
}

/**
 * Makes the screen anew before another consumer sees what was typed or chosen there. It stands inside React Navigation's
 * own view of the route: made anew from outside, the screen would lose its header's buttons.
 */
export const forOneShopper = (screen: DeferredScreen): DeferredScreen =>
  Object.assign(() => <Own screen={screen} />, { preload: screen.preload });
