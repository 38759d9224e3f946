/**
 * Creates a `debounceTime` for one caller: it delays a callback, which the caller's next one replaces. Callers never
 * share one, or the ticks of one screen would cancel the saving of another.
 */
export function createDebounceTime() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return function debounceTime(callback: () => void, delay = 300) {
    clearTimeout(timer);
    timer = setTimeout(callback, delay);
  };
}
