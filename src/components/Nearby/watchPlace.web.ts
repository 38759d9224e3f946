import type { WatchPlace } from './types';

function scrollerOf(element: HTMLElement): HTMLElement | null {
  const parent = element.parentElement;
  return !parent || /auto|scroll/.test(getComputedStyle(parent).overflowY) ? parent : scrollerOf(parent);
}

export const watchPlace: WatchPlace = (place, reach, tell) => {
  const element = place as unknown as HTMLElement;
  const observer = new IntersectionObserver(
    (changes) => {
      const { isIntersecting, boundingClientRect } = changes.at(-1)!;
      tell(isIntersecting, boundingClientRect.height, boundingClientRect.top >= window.innerHeight);
    },
    // The margin counts at the edges of this element only, so it must be the one that scrolls.
    { root: scrollerOf(element), rootMargin: `${100 * reach}% 0px` },
  );
  observer.observe(element);
  return () => observer.disconnect();
};
