import { useReducedMotion } from '@/hooks/useReducedMotion';
import { CYCLE, SWEEP } from './clock';
import type { SweepProps } from './Sweep';

const [left, right] = ['translateX(-100%)', 'translateX(100%)'];
const crossing = [{ transform: left }, { transform: right, offset: SWEEP / CYCLE }, { transform: right }];

/** Animated by the browser itself: moved by JavaScript, placeholders would slow down the loading of their content. */
export function Sweep({ colors, delay }: SweepProps) {
  const move = (band: HTMLDivElement) => {
    const animation = band.animate(crossing, { duration: CYCLE, iterations: Infinity });
    // Relative to the start of the page, so that all bands move in step.
    animation.startTime = delay - CYCLE;
    return () => animation.cancel();
  };
  if (useReducedMotion()) return null;
  return (
    <div
      ref={move}
      style={{ position: 'absolute', inset: 0, backgroundImage: `linear-gradient(90deg, ${colors.join()})` }}
    />
  );
}
