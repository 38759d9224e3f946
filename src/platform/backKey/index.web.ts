import type { TakeBackKey } from './types';

/**
 * React Navigation answers the browser's Back by removing the screen, and mends the history when that is refused.
 * Only the event under way tells such a removal from the app's own.
 */
export const takeBackKey: TakeBackKey = (onPress, screen) => {
  if (!screen) return () => {};
  // No Back is answered twice: neither the one that led to this screen, nor one whose `onPress` goes back itself.
  let answered = window.event;
  return screen.addListener('beforeRemove', (removal) => {
    const { event } = window;
    if (event?.type !== 'popstate' || event === answered) return;
    answered = event;
    removal.preventDefault();
    onPress();
  });
};
