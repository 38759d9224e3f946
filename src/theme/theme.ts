/*
 * Assembles the theme object that the app's components read. `createTheme` parses the
 * configuration into colours, derives the components' look from them and hands both to
 * `configTheme`, which adds the palette, the fonts and the fixed tokens. `AppTheme` is inferred
 * from that last step.
 */
import { OrderStatus } from '@/api/enums.generated';
import { paletteOf, parseColors, type ColorPath, type Colors, type ConfiguredColors } from './colors';
import { parseComponents, type ThemeComponents } from './components';
import { fontsOf } from './fonts';
import { breakpoint, fontSizes, fontStyles, fontWeights, input, space } from './tokens';

/**
 * The status colours are paths, to be looked up in the palette, so they follow the retailer's
 * colours. `satisfies` makes a new order status a type error until it has a colour here.
 */
const screens = {
  addressMap: { circleColor: 'rgba(120, 196, 236, 0.5)', circleBorder: 'rgb(120, 196, 236)' },
  ordersHistory: {
    statusColors: {
      [OrderStatus.AWAITING_PAYMENT]: 'warning.color',
      [OrderStatus.AWAITING_SEPARATION]: 'success.color',
      [OrderStatus.CANCELED]: 'danger.color',
      [OrderStatus.DELIVERED]: 'success.color',
      [OrderStatus.DENIED]: 'danger.color',
      [OrderStatus.IN_SEPARATION]: 'success.color',
      [OrderStatus.OUT_FOR_DELIVERY]: 'success.color',
      [OrderStatus.PACKED]: 'success.color',
      [OrderStatus.REFUNDED]: 'success.color',
      [OrderStatus.UNDER_ANALYSIS]: 'success.color',
    } satisfies Record<OrderStatus, ColorPath>,
  },
} as const;

const tokens = { space, breakpoint, input, fontSizes, fontWeights, fontStyles };

/**
 * The palette is derived from the given colours here, so the two can't disagree when a theme is
 * made from other colours.
 */
export function configTheme(options: { colors: Colors; components: ThemeComponents; alternativeFont?: string | null }) {
  const { colors, components, alternativeFont } = options;
  return { colors, palette: paletteOf(colors), components, fonts: fontsOf(alternativeFont), screens, ...tokens };
}

export type AppTheme = ReturnType<typeof configTheme>;

/** The theme of the remote configuration; the build's own if there's none. */
export function createTheme(configured?: ConfiguredColors | null, alternativeFont?: string | null): AppTheme {
  const colors = parseColors(configured);
  // Without a configuration this is undefined, which triggers the default of an empty list in
  // `parseComponents`; null wouldn't.
  const compositionComponents = configured?.composition?.components;
  return configTheme({ colors, components: parseComponents({ compositionComponents, colors }), alternativeFont });
}
