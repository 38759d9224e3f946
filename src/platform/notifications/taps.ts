import type { Tap } from './types';

let listener: ((tap: Tap) => void) | undefined;
const pendingTaps: Tap[] = [];

/** Every tap reaches exactly one listener, however often the listening component remounts. */
export const taps = {
  report(tap: Tap) {
    if (listener) listener(tap);
    else pendingTaps.push(tap);
  },
  listen(next: (tap: Tap) => void) {
    listener = next;
    pendingTaps.splice(0).forEach(next);
    return () => {
      if (listener === next) listener = undefined;
    };
  },
};
