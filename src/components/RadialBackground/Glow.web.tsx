import type { GlowProps } from './Glow';

/** Browsers draw it without the library for drawings, which the first screen then needn't load. */
export const Glow = ({ middle, edge }: GlowProps) => (
  <div style={{ flex: 1, backgroundImage: `radial-gradient(67% 67%, ${middle}, ${edge} 90%)` }} />
);
