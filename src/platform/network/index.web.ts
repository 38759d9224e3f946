/*
 * Passes the browser's online state to the shared watcher: once at the start, since the events
 * only tell of changes, then at each event.
 */
import { createWatchReachability } from './createWatchReachability';

export const watchReachability = createWatchReachability((onChange) => {
  const report = () => onChange(navigator.onLine);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  report();
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
});
