import { useEffect, useRef, type PropsWithChildren } from 'react';

/**
 * Lets the next header push this one away. In browsers they would overlap, and a tall one would show below a short one.
 */
export function Sticky({ children }: PropsWithChildren) {
  const element = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const moveAside = ({ target: list }: Event) => {
      const header = element.current;
      if (!header || !(list instanceof HTMLElement) || !list.contains(header)) return;
      const headers = [...list.querySelectorAll('[data-sticky]')];
      const next = headers[headers.indexOf(header) + 1];
      // React Native for Web makes the content's direct child sticky.
      const stickyParent = [...list.firstElementChild!.children].find((child) => child.contains(header)) as HTMLElement;
      const nextTop = next ? next.getBoundingClientRect().top - list.getBoundingClientRect().top : Infinity;
      stickyParent.style.top = next ? `${Math.min(nextTop - stickyParent.offsetHeight, 0)}px` : '';
    };
    document.addEventListener('scroll', moveAside, { capture: true, passive: true });
    return () => document.removeEventListener('scroll', moveAside, true);
  }, []);

  return (
    <div ref={element} data-sticky style={{ display: 'flex', flexDirection: 'column' }}>
      {children}
    </div>
  );
}
