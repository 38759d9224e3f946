/** How far a finger has to move before its direction counts. */
const SLOP = 10;

const isAtTop = (element: Element | null): boolean =>
  !element || (element.scrollTop <= 0 && isAtTop(element.parentElement));

/** Reports how far a finger pulls down content that is scrolled to its top. Returns a function that stops it. */
export function watchPull(
  frame: HTMLElement,
  onPull: (distance: number) => void,
  onRelease: (distance: number) => void,
) {
  let start: Touch | undefined;
  let distance = 0;

  const reset = () => {
    start = undefined;
    distance = 0;
    onPull(0);
  };
  const begin = ({ touches, target }: TouchEvent) => {
    reset();
    if (touches.length === 1 && isAtTop(target as Element)) start = touches[0];
  };
  const move = ({ touches: [touch] }: TouchEvent) => {
    if (!start || !touch) return;
    const down = touch.clientY - start.clientY;
    const sideways = Math.abs(touch.clientX - start.clientX);
    const isPulling = distance > 0;
    if (!isPulling && Math.hypot(down, sideways) < SLOP) return;
    // Not a pull, but a swipe on a carousel or a scroll.
    if (down <= (isPulling ? 0 : sideways)) return reset();
    distance = down;
    onPull(distance);
  };
  const end = () => {
    onRelease(distance);
    reset();
  };

  const controller = new AbortController();
  const options = { passive: true, signal: controller.signal };
  frame.addEventListener('touchstart', begin, options);
  frame.addEventListener('touchmove', move, options);
  frame.addEventListener('touchend', end, options);
  frame.addEventListener('touchcancel', reset, options);
  return () => controller.abort();
}
