/*
 * Web version of the pager: pages sit in a swipeable row, and the shown one can also be zoomed.
 * The index goes down to the pager and comes back through its rest callback. Only the shown page
 * and its neighbours have content, and a page loses its zoom when it stops being the shown one.
 */
import Panzoom from '@panzoom/panzoom';
import { useEffect, useRef, type ReactNode } from 'react';
import { Pager, type PagerHandle } from '@/components/Pager/Pager';
import { FlyerPage, MAX_ZOOM, type ZoomPagerProps } from './FlyerPage';

/** Pages to swipe through, pinch and pan; a mouse zooms with its wheel or a double click. */
export function ZoomPager({ images, index, onIndexChange }: ZoomPagerProps) {
  const pager = useRef<PagerHandle>(null);
  useEffect(() => pager.current?.show(index), [index]);

  return (
    <Pager
      ref={pager}
      from={index}
      tabIndex={0}
      style={{ flex: 1 }}
      onRest={onIndexChange}
      pages={images.map((_, page) => (
        <Zoomable key={page} isShown={page === index}>
          {Math.abs(page - index) <= 1 && <FlyerPage images={images} index={page} />}
        </Zoomable>
      ))}
    />
  );
}

/** Makes a page zoomable. Returns its clean-up, which also resets the zoom. */
function makeZoomable(page: HTMLElement) {
  const zoom = Panzoom(page, {
    minScale: 1,
    maxScale: MAX_ZOOM,
    contain: 'outside',
    panOnlyWhenZoomed: true,
    cursor: 'zoom-in',
    touchAction: 'pan-x',
  });
  // The margin above 1 keeps a tiny rounding difference from counting as zoomed.
  const isZoomed = () => zoom.getScale() > 1.01;
  const controller = new AbortController();
  const { signal } = controller;

  // A finger swipes to the next page, or pans a zoomed one.
  const updateGestures = () => zoom.setOptions(isZoomed() ? zoomed : unzoomed);
  const toggleZoom = (event: MouseEvent) => (isZoomed() ? zoom.reset() : zoom.zoomToPoint(2.5, event));
  // Mostly horizontal wheel movement isn't used for zooming: deltaY 30 with deltaX 5 zooms, the
  // reverse doesn't.
  const zoomByWheel = (event: WheelEvent) =>
    Math.abs(event.deltaY) > Math.abs(event.deltaX) && zoom.zoomWithWheel(event);
  page.addEventListener('panzoomchange', updateGestures, { signal });
  page.addEventListener('dblclick', toggleZoom, { signal });
  page.addEventListener('wheel', zoomByWheel, { signal, passive: false });

  // The listeners go first, so the reset no longer reaches `updateGestures`; the unzoomed options
  // are therefore set by hand.
  return () => {
    controller.abort();
    zoom.destroy();
    zoom.reset({ animate: false });
    zoom.setOptions(unzoomed);
  };
}

/**
 * `pan-x` leaves horizontal swipes to the browser; `none` leaves every touch to the zoomed page.
 */
const unzoomed = { touchAction: 'pan-x', cursor: 'zoom-in' };
const zoomed = { touchAction: 'none', cursor: 'move' };

function Zoomable({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const page = useRef<HTMLDivElement>(null);
  useEffect(() => (isShown ? makeZoomable(page.current!) : undefined), [isShown]);
  return (
    <div style={{ position: 'absolute', inset: 0, overflow: 'hidden' }}>
      <div ref={page} style={{ position: 'absolute', inset: 0 }}>
        {children}
      </div>
    </div>
  );
}
