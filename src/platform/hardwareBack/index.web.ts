import type { HandleBackPress } from './types';

/** The latest one is last, and wins. */
const handlers: object[] = [];
let handled: Event | undefined;

/**
 * On the browser's Back, React Navigation removes the screen, and repairs the history if that's prevented. Only the
 * current event tells such a removal from one by the app itself.
 */
export const handleBackPress: HandleBackPress = (onPress, screen) => {
  if (!screen) return () => {};
  const handler = {};
  handlers.push(handler);
  // No Back is handled twice: neither the one that led to this screen, nor one whose `onPress` goes back itself.
  const { event: openingEvent } = window;
  const stop = screen.addListener('beforeRemove', (removal) => {
    const { event } = window;
    if (handler !== handlers.at(-1) || event?.type !== 'popstate' || event === openingEvent || event === handled)
      return;
    handled = event;
    removal.preventDefault();
    onPress();
  });
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    stop();
  };
};
