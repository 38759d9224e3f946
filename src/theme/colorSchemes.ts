import { CompositionColor } from '@/api/enums.generated';
import type { ColorPair, Colors } from './colors';

export const ECompositeColorScheme = {
  MINIMAL: 'MINIMAL',
  PRIMARY: 'PRIMARY',
  PRIMARY_LIGHT: 'PRIMARY_LIGHT',
  PRIMARY_DARK: 'PRIMARY_DARK',
  SECONDARY: 'SECONDARY',
  SECONDARY_LIGHT: 'SECONDARY_LIGHT',
  SECONDARY_DARK: 'SECONDARY_DARK',
} as const;
export type ECompositeColorScheme = keyof typeof ECompositeColorScheme;

/** Colours by role instead of by name: what the retailer chose for a component, or one fixed scheme. */
export interface ColorSchemeProps {
  colorScheme?: CompositionColor;
  schemeMode?: 'light' | 'dark';
  /** Swaps primary and secondary, as for a button on a primary header. */
  reverseScheme?: boolean;
  /** Ignored if there's a `colorScheme`. */
  compositeColorScheme?: ECompositeColorScheme;
}
type Composition = ColorSchemeProps & {
  /** Replaces a MINIMAL `colorScheme`. */
  minimalFallback?: CompositionColor;
};

const opposite: Record<ECompositeColorScheme, ECompositeColorScheme> = {
  MINIMAL: 'MINIMAL',
  PRIMARY: 'SECONDARY',
  PRIMARY_LIGHT: 'SECONDARY_LIGHT',
  PRIMARY_DARK: 'SECONDARY_DARK',
  SECONDARY: 'PRIMARY',
  SECONDARY_LIGHT: 'PRIMARY_LIGHT',
  SECONDARY_DARK: 'PRIMARY_DARK',
};
export const reverseColorScheme = (scheme: ECompositeColorScheme) => opposite[scheme];

const modes = { light: '_LIGHT', dark: '_DARK' } as const;

export function composeColorScheme({
  colorScheme = CompositionColor.MINIMAL,
  schemeMode,
  reverseScheme,
  minimalFallback,
}: Omit<Composition, 'compositeColorScheme'>): ECompositeColorScheme {
  const base = colorScheme === CompositionColor.MINIMAL ? (minimalFallback ?? colorScheme) : colorScheme;
  if (base === CompositionColor.MINIMAL) return base;
  const scheme = schemeMode ? (`${base}${modes[schemeMode]}` as const) : base;
  return reverseScheme ? reverseColorScheme(scheme) : scheme;
}

const pairs: Record<ECompositeColorScheme, (colors: Colors) => ColorPair> = {
  MINIMAL: ({ white, gray }) => ({ backgroundColor: white, color: gray[800] }),
  PRIMARY: ({ client }) => client.primary,
  PRIMARY_LIGHT: ({ client }) => client.primaryLight,
  PRIMARY_DARK: ({ client }) => client.primaryDark,
  SECONDARY: ({ client }) => client.secondary,
  SECONDARY_LIGHT: ({ client }) => client.secondaryLight,
  SECONDARY_DARK: ({ client }) => client.secondaryDark,
};

/** Returns the colours of the props' scheme; null if they have none. */
export function composeClientColors(colors: Colors, props: Composition): ColorPair | null {
  const scheme = props.colorScheme ? composeColorScheme(props) : props.compositeColorScheme;
  return (scheme && pairs[scheme]?.(colors)) ?? null;
}
