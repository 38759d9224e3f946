import { useRef } from 'react';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';

/** In ms from the press: later, the shopper may have bought elsewhere. */
const MAX_WAIT = 60 * 1000;

/** What one press on the order button leads to. */
export interface Attempt {
  /** False once the shopper has left the summary or pressed again, or their session has ended. */
  isCurrent: () => boolean;
  /**
   * Whether anything may still be sent. If it's too late for that, the shopper is told: again if the network has only
   * just come back, because they may have missed the first message.
   */
  canSend: () => boolean;
  /** The same for the order itself: called when it leaves the device. */
  canSendOrder: () => boolean;
  isOrderSent: boolean;
  /** Stops waiting for it. */
  end: () => void;
}

/** Lets an order leave the device within a minute of the press or never, and not once the shopper has left. */
export function useAttempt(storeId: string, showLate: () => void) {
  const latest = useRef<Attempt>(undefined);

  const cancel = () => {
    if (latest.current?.isOrderSent) return;
    latest.current?.end();
    latest.current = undefined;
  };
  useOnFocus(() => cancel, [storeId]);
  useOnSessionEnd(cancel);

  /** Resolves when the shopper may press again. The action may still be waiting for the network then. */
  const startAttempt = (action: (attempt: Attempt) => Promise<void>) =>
    new Promise<void>((resolve) => {
      let deadline = Date.now() + MAX_WAIT;
      const attempt: Attempt = {
        isCurrent: () => latest.current === attempt,
        canSend() {
          if (!attempt.isCurrent()) return false;
          // After a phone's sleep, the network may be back before the timer fires.
          const isInTime = Date.now() < deadline;
          if (!isInTime) showLate();
          return isInTime;
        },
        canSendOrder: () => (attempt.isOrderSent = attempt.canSend()),
        isOrderSent: false,
        end() {
          clearTimeout(timer);
          resolve();
        },
      };
      const timer = setTimeout(() => {
        if (attempt.isOrderSent) return;
        // Final, even if the clock is set back.
        deadline = 0;
        showLate();
        resolve();
      }, MAX_WAIT);
      latest.current = attempt;
      void action(attempt).finally(attempt.end);
    });

  return { startAttempt, isOrderSent: () => Boolean(latest.current?.isOrderSent) };
}
