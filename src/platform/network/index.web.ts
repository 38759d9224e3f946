import type { WatchReachability } from './types';

const checkAgainAfter = 5000;
/** As long as a phone waits. A browser would wait for minutes, if a network that has just come back swallows the question. */
const patience = 15_000;

const isReached = (address: string) =>
  new Promise<boolean>((resolve) => {
    setTimeout(() => resolve(false), patience);
    fetch(address, { mode: 'no-cors', cache: 'no-store' }).then(
      () => resolve(true),
      () => resolve(false),
    );
  });

/** A browser knows only whether it has a network, which counts at first; then the back end itself is asked. */
export const watchReachability: WatchReachability = (address, onChange) => {
  let timer: ReturnType<typeof setTimeout>;
  let latest = 0;

  const check = async () => {
    const mine = ++latest;
    clearTimeout(timer);
    const reached = navigator.onLine && (await isReached(address));
    if (mine !== latest) return;
    onChange(reached);
    if (!reached && navigator.onLine) timer = setTimeout(check, checkAgainAfter);
  };

  window.addEventListener('online', check);
  window.addEventListener('offline', check);
  if (navigator.onLine) onChange(true);
  void check();

  return () => {
    latest = -1;
    clearTimeout(timer);
    window.removeEventListener('online', check);
    window.removeEventListener('offline', check);
  };
};
