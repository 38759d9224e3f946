/** A finger has to go so far until its direction counts. */
const SLOP = 10;

const isAtTop = (element: Element | null): boolean =>
  !element || (element.scrollTop <= 0 && isAtTop(element.parentElement));

/** Tells how far one finger pulls down what is scrolled to its top, until the function that it gives is called. */
export function watchPull(
  frame: HTMLElement,
  onPull: (distance: number) => void,
  onRelease: (distance: number) => void,
) {
  let start: Touch | undefined;
  let distance = 0;

  const forget = () => {
    start = undefined;
    distance = 0;
    onPull(0);
  };
  const begin = ({ touches, target }: TouchEvent) => {
    forget();
    if (touches.length === 1 && isAtTop(target as Element)) start = touches[0];
  };
  const move = ({ touches: [touch] }: TouchEvent) => {
    if (!start || !touch) return;
    const down = touch.clientY - start.clientY;
    const aside = Math.abs(touch.clientX - start.clientX);
    const isPulling = distance > 0;
    if (!isPulling && Math.hypot(down, aside) < SLOP) return;
    // A carousel's swipe, or a scroll.
    if (down <= (isPulling ? 0 : aside)) return forget();
    distance = down;
    onPull(distance);
  };
  const end = () => {
    onRelease(distance);
    forget();
  };

  const watching = new AbortController();
  const options = { passive: true, signal: watching.signal };
  frame.addEventListener('touchstart', begin, options);
  frame.addEventListener('touchmove', move, options);
  frame.addEventListener('touchend', end, options);
  frame.addEventListener('touchcancel', forget, options);
  return () => watching.abort();
}
