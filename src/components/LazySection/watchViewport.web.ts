import type { WatchViewport } from './types';

function scrollParentOf(element: HTMLElement): HTMLElement | null {
  const parent = element.parentElement;
  return !parent || /auto|scroll/.test(getComputedStyle(parent).overflowY) ? parent : scrollParentOf(parent);
}

export const watchViewport: WatchViewport = (view, margin, onChange) => {
  const element = view as unknown as HTMLElement;
  const observer = new IntersectionObserver(
    (changes) => {
      const { isIntersecting, boundingClientRect } = changes.at(-1)!;
      onChange(isIntersecting, boundingClientRect.height, boundingClientRect.top >= window.innerHeight);
    },
    // The margin only applies to the edges of the root, which must therefore be the element that scrolls.
    { root: scrollParentOf(element), rootMargin: `${100 * margin}% 0px` },
  );
  observer.observe(element);
  return () => observer.disconnect();
};
