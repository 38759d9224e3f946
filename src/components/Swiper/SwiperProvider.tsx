/*
 * Holds what the parts of a swiper share and decides how long the placeholder stays. The steps
 * pass through unchanged, while loading is replaced by a pause that restarts when the steps or the
 * loading prop change. Navigation goes through a pager ref owned by the caller, so goToNext and
 * goToLast do nothing while no pager is mounted.
 */
import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import type { PagerHandle } from '@/components/Pager/Pager';
import { requiredContext } from '@/utils/requiredContext';

export interface Step {
  title: string;
  /** The URL of a picture. */
  image?: string | null;
  text: string;
  addInContent?: ReactNode;
}

interface SwiperContextValue {
  steps: Step[];
  loading: boolean;
  /** The index of the last step. */
  totalSteps: number;
  swiperRef: RefObject<PagerHandle | null>;
  goToNext: () => void;
  goToLast: () => void;
  nextButton: boolean;
  skipAllButton: boolean;
}

interface SwiperProviderProps {
  steps: Step[];
  loading?: boolean;
  nextButton?: boolean;
  skipAllButton?: boolean;
  swiperRef: RefObject<PagerHandle | null>;
  children: ReactNode;
}

export const [SwiperContext, useSwiper] = requiredContext<SwiperContextValue>('SwiperProvider');

export function SwiperProvider({
  steps,
  loading,
  nextButton = true,
  skipAllButton = true,
  swiperRef,
  children,
}: SwiperProviderProps) {
  const swiper = {
    steps,
    loading: usePause(steps, loading),
    totalSteps: steps.length - 1,
    swiperRef,
    goToNext: () => swiperRef.current?.step(1),
    goToLast: () => swiperRef.current?.show(steps.length - 1),
    nextButton,
    skipAllButton,
  };
  return <SwiperContext value={swiper}>{children}</SwiperContext>;
}

const PAUSE_DURATION = 1000;

/** Returns true for a second after the steps or `loading` change. A change within that second doesn't prolong it. */
function usePause(steps: Step[], loading?: boolean) {
  const [previous, setPrevious] = useState({ steps, loading });
  // Starts true, so the placeholder also comes first when the steps are there from the start.
  const [isPaused, setIsPaused] = useState(true);
  const pauseTimers = useRef(new Set<ReturnType<typeof setTimeout>>());

  // Steps are compared by reference, so an equal but newly built array counts as a change. Setting
  // state during rendering makes React render again at once, before the children, so the new steps
  // don't flash up ahead of the placeholder.
  if (previous.steps !== steps || previous.loading !== loading) {
    setPrevious({ steps, loading });
    setIsPaused(true);
  }
  // Earlier timers aren't cleared, so the first to fire ends the pause: with changes at 0 and 600
  // ms it ends at 1000, not 1600.
  useEffect(() => {
    pauseTimers.current.add(setTimeout(() => setIsPaused(false), PAUSE_DURATION));
  }, [steps, loading]);
  // Separate from the effect above, as its cleanup must run on unmounting and not on a change of
  // steps.
  useEffect(() => {
    const timers = pauseTimers.current;
    return () => timers.forEach(clearTimeout);
  }, []);
  return isPaused;
}
