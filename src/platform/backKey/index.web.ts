import type { TakeBackKey } from './types';

/** The latest comes last. */
const takers: object[] = [];
let answered: Event | undefined;

/**
 * React Navigation answers the browser's Back by removing the screen, and mends the history when that is refused.
 * Only the event under way tells such a removal from the app's own.
 */
export const takeBackKey: TakeBackKey = (onPress, screen) => {
  if (!screen) return () => {};
  const taker = {};
  takers.push(taker);
  // No Back is answered twice: neither the one that led to this screen, nor one whose `onPress` goes back itself.
  const { event: leadingHere } = window;
  const stop = screen.addListener('beforeRemove', (removal) => {
    const { event } = window;
    if (taker !== takers.at(-1) || event?.type !== 'popstate' || event === leadingHere || event === answered) return;
    answered = event;
    removal.preventDefault();
    onPress();
  });
  return () => {
    takers.splice(takers.indexOf(taker), 1);
    stop();
  };
};
