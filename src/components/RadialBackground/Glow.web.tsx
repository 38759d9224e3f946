import type { GlowProps } from './Glow';

/** In CSS, so that the first screen needn't load the SVG library. */
export const Glow = ({ middle, edge }: GlowProps) => (
  <div style={{ flex: 1, backgroundImage: `radial-gradient(67% 67%, ${middle}, ${edge} 90%)` }} />
);
