import type { WatchReachability } from './types';

const RETRY_DELAY = 5000;
/**
 * The same as on phones. A browser would wait for minutes if a network that has just come back swallows the request.
 */
const TIME_LIMIT = 15_000;

const isReachable = (url: string) =>
  new Promise<boolean>((resolve) => {
    setTimeout(() => resolve(false), TIME_LIMIT);
    fetch(url, { mode: 'no-cors', cache: 'no-store' }).then(
      () => resolve(true),
      () => resolve(false),
    );
  });

/** A browser only knows whether it has a network. That counts at first; then a request to the back end decides. */
export const watchReachability: WatchReachability = (url, onChange) => {
  let timer: ReturnType<typeof setTimeout>;
  let latestCheck = 0;

  const check = async () => {
    const thisCheck = ++latestCheck;
    clearTimeout(timer);
    const reached = navigator.onLine && (await isReachable(url));
    if (thisCheck !== latestCheck) return;
    onChange(reached);
    if (!reached && navigator.onLine) timer = setTimeout(check, RETRY_DELAY);
  };

  window.addEventListener('online', check);
  window.addEventListener('offline', check);
  if (navigator.onLine) onChange(true);
  void check();

  return () => {
    latestCheck = -1;
    clearTimeout(timer);
    window.removeEventListener('online', check);
    window.removeEventListener('offline', check);
  };
};
