/*
 * Fills its parent with a radial gradient from `middle` to `edge`, drawn as an SVG rectangle.
 */
import { useId } from 'react';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

export interface GlowProps {
  middle?: string;
  edge?: string;
}

export function Glow({ middle, edge }: GlowProps) {
  // Ties the fill to its gradient, and differs between glows mounted together.
  const id = useId();
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <RadialGradient id={id} cx="50%" cy="50%" rx="67%" ry="67%" fx="50%" fy="50%">
          <Stop offset="0%" stopColor={middle} />
          <Stop offset="90%" stopColor={edge} />
        </RadialGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}
