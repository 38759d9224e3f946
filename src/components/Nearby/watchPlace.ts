/*
 * Measures a place once at the start and then, while scrolls are reported, at most once per 100 ms
 * pause.
 */
import { Dimensions } from 'react-native';
import { Emitter } from '@/utils/emitter';
import type { WatchPlace } from './types';

const PAUSE = 100;

/** Measures again whenever the screen reports a scroll (`notifyOnScroll`). */
export const watchPlace: WatchPlace = (place, reach, tell) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const look = () => {
    timer = undefined;
    place.measureInWindow((_x, y, _width, height) => {
      const window = Dimensions.get('window').height;
      // With a reach of 1 and a window of 800, a place 200 high is near while y lies between -1000
      // and 1600.
      tell(y < (1 + reach) * window && y + height > -reach * window, height, y >= window);
    });
  };
  const lookSoon = () => {
    // A pending timer is kept, not restarted, so steady scrolling can't put off the measuring.
    timer ??= setTimeout(look, PAUSE);
  };
  look();
  Emitter.on('onScroll', lookSoon);
  return () => {
    clearTimeout(timer);
    Emitter.off('onScroll', lookSoon);
  };
};
