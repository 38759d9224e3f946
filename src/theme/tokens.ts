/** Spacing on a grid of 4 points: `t1` is one step. */
export const space = {
  t0: 0,
  't1/2': 2,
  t1: 4,
  't3/2': 6,
  t2: 8,
  't5/2': 10,
  t3: 12,
  't7/2': 14,
  t4: 16,
  t5: 20,
  t6: 24,
  t7: 28,
  t8: 32,
  t9: 36,
  t10: 40,
  t12: 48,
  t14: 56,
  t16: 64,
  't/auto': 'auto',
} as const;

export const fontSizes = {
  xs: 12,
  sm: 14,
  md: 16,
  lg: 18,
  xl: 20,
  '2xl': 24,
  '3xl': 28,
  '4xl': 32,
  '5xl': 40,
  '6xl': 48,
  '7xl': 60,
  '8xl': 72,
} as const;

/** The window width at which each breakpoint begins. Phones in portrait are below all of them. */
export const breakpoint = { sm: 480, md: 768, lg: 1024, xl: 1280, '2xl': 1536 } as const;

export const input = { borderColor: '#C0C0C0', borderErrorColor: '#D03111' } as const;

export const fontWeights = { 400: '400', 500: '500', 600: '600', 700: '700' } as const;
export const fontStyles = { normal: 'normal', italic: 'italic' } as const;

export type FontSize = keyof typeof fontSizes;
export type FontWeight = keyof typeof fontWeights;
