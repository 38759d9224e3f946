/*
 * Measures a view once at the start and again after reported scrolls, until the returned function
 * is called.
 */
import { Dimensions } from 'react-native';
import { Emitter } from '@/utils/emitter';
import type { WatchViewport } from './types';

const MEASURE_DELAY = 100;

/** Measures the view again after each scroll that the screen reports (`notifyOnScroll`). */
export const watchViewport: WatchViewport = (view, margin, onChange) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const measure = () => {
    timer = undefined;
    view.measureInWindow((_x, y, _width, height) => {
      const windowHeight = Dimensions.get('window').height;
      // With a window height of 800 and a margin of 1, a view is near if it starts above 1600 and
      // ends below -800.
      onChange(y < (1 + margin) * windowHeight && y + height > -margin * windowHeight, height, y >= windowHeight);
    });
  };
  const measureSoon = () => {
    // A pending timer isn't restarted, so measuring goes on during a long scroll.
    timer ??= setTimeout(measure, MEASURE_DELAY);
  };
  measure();
  Emitter.on('onScroll', measureSoon);
  return () => {
    clearTimeout(timer);
    Emitter.off('onScroll', measureSoon);
  };
};
