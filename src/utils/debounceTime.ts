/**
 * Makes a `debounceTime` for one caller: a callback waits, and the caller's next one takes its place.
 * Callers never share one, else the ticks of one screen would cancel the saving of another.
 */
export function createDebounceTime() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return function debounceTime(callback: () => void, delay = 300) {
    clearTimeout(timer);
    timer = setTimeout(callback, delay);
  };
}
