import { useReducedMotion } from '@/hooks/useReducedMotion';
import { CYCLE, SWEEP } from './clock';
import type { SweepProps } from './Sweep';

const [left, right] = ['translateX(-100%)', 'translateX(100%)'];
const keyframes = [{ transform: left }, { transform: right, offset: SWEEP / CYCLE }, { transform: right }];

/** Animated by the browser itself: moved by JavaScript, placeholders would slow down the loading of their content. */
export function Sweep({ colors, delay }: SweepProps) {
  const animate = (band: HTMLDivElement) => {
    const animation = band.animate(keyframes, { duration: CYCLE, iterations: Infinity });
    // Relative to the page's time origin, so that all bands move in step.
    animation.startTime = delay - CYCLE;
    return () => animation.cancel();
  };
  if (useReducedMotion()) return null;
  return (
    <div
      ref={animate}
      style={{ position: 'absolute', inset: 0, backgroundImage: `linear-gradient(90deg, ${colors.join()})` }}
    />
  );
}
