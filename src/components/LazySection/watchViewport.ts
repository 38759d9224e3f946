import { Dimensions } from 'react-native';
import { Emitter } from '@/utils/emitter';
import type { WatchViewport } from './types';

const PAUSE = 100;

/** Measures again after each scroll that the screen reports (`notifyOnScroll`). */
export const watchViewport: WatchViewport = (view, reach, onChange) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const measure = () => {
    timer = undefined;
    view.measureInWindow((_x, y, _width, height) => {
      const window = Dimensions.get('window').height;
      onChange(y < (1 + reach) * window && y + height > -reach * window, height, y >= window);
    });
  };
  const measureSoon = () => {
    timer ??= setTimeout(measure, PAUSE);
  };
  measure();
  Emitter.on('onScroll', measureSoon);
  return () => {
    clearTimeout(timer);
    Emitter.off('onScroll', measureSoon);
  };
};
