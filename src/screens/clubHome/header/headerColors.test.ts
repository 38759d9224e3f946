/*
 * Runs headerColors on real themes that differ only in their composition colour, and compares the
 * whole list of colours, so that order and length count too.
 */
import type { CompositionColor } from '@/api/enums.generated';
import { createTheme } from '@/theme/theme';
import { headerColors } from './headerColors';

const themeWith = (value: CompositionColor) =>
  createTheme({
    primary: '#a00000',
    primaryDark: '#500000',
    primaryLight: '#ffa0a0',
    secondary: '#0000a0',
    secondaryDark: '#000050',
    secondaryLight: '#a0a0ff',
    composition: { general: value, components: [{ name: 'HEADER', value }] },
  } as never);
const page = '#f5f5f5';

// With banners the page colour comes last, as in the second row; the third row drops it. MINIMAL
// gives two whites even with the gradient on.
test.each([
  ['PRIMARY', false, false, ['#a00000', '#a00000', '#a00000', page]],
  ['PRIMARY', true, false, ['#500000', '#a00000', '#ffa0a0', page]],
  ['PRIMARY', true, true, ['#500000', '#a00000', '#ffa0a0']],
  ['SECONDARY', true, false, ['#000050', '#0000a0', '#a0a0ff', page]],
  ['MINIMAL', true, false, ['#ffffff', '#ffffff']],
] as const)('%s, gradient %s, without banners %s', (scheme, hasGradient, hasNoBanners, colors) =>
  expect(headerColors(themeWith(scheme), { hasGradient, hasNoBanners })).toEqual(colors),
);
