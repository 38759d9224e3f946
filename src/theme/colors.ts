import { Platform } from 'react-native';
import { CompositionColor } from '@/api/enums.generated';
import type { Configuration } from '@/state/app/appType';
import { readTag } from '@/utils/readTag';

export const defaultColors = {
  black: '#000000',
  white: '#ffffff',
  backgroundDefault: '#f5f5f5',
  transparent: 'transparent',
  success: { backgroundColor: '#F1FFE9', color: '#4A803C' },
  warning: { backgroundColor: '#FFFAE9', color: '#A78200' },
  danger: { backgroundColor: '#FFEDE9', color: '#D03111' },
  info: { backgroundColor: '#E9F2FF', color: '#25629B' },
  gray: {
    50: '#FCFCFC',
    100: '#F7F7F7',
    200: '#F0F0F0',
    300: '#E0E0E0',
    400: '#C0C0C0',
    500: '#969696',
    600: '#686868',
    700: '#484848',
    800: '#2C2C2C',
    900: '#151515',
  },
} as const;

/** A colour as React Native accepts it. Colours from the back end are cast to this type as they're read. */
export type RawColor = 'transparent' | `#${string}` | `rgb(${string})` | `rgba(${string})`;
export type ColorPair = { backgroundColor: RawColor; color: RawColor };

/** For each role of the retailer's colours: background and text in the configuration, then their build tags. */
const roles = {
  primary: ['primary', 'primaryText', 'PRIMARY_COLOR', 'PRIMARY_COLOR_TEXT'],
  primaryLight: ['primaryLight', 'primaryTextLight', 'PRIMARY_COLOR_LIGHT', 'PRIMARY_COLOR_TEXT_LIGHT'],
  primaryDark: ['primaryDark', 'primaryTextDark', 'PRIMARY_COLOR_DARK', 'PRIMARY_COLOR_TEXT_DARK'],
  secondary: ['secondary', 'secondaryText', 'SECONDARY_COLOR', 'SECONDARY_COLOR_TEXT'],
  secondaryLight: ['secondaryLight', 'secondaryTextLight', 'SECONDARY_COLOR_LIGHT', 'SECONDARY_COLOR_TEXT_LIGHT'],
  secondaryDark: ['secondaryDark', 'secondaryTextDark', 'SECONDARY_COLOR_DARK', 'SECONDARY_COLOR_TEXT_DARK'],
} as const;
type Role = keyof typeof roles;

export type ClientColors = Record<Role, ColorPair> & { composition: CompositionColor };
export type Colors = typeof defaultColors & { client: ClientColors };

/** The colours of the remote configuration, any of which may be missing. */
export type ConfiguredColors = NonNullable<
  NonNullable<NonNullable<NonNullable<Configuration['consumerApp']>['assets']>['app']>['colors']
>;

const eachRole = (pair: (role: Role) => ColorPair) =>
  Object.fromEntries((Object.keys(roles) as Role[]).map((role) => [role, pair(role)])) as Record<Role, ColorPair>;

// One browser build may serve any retailer, so it has no colours of its own.
const hasTags = Platform.OS !== 'web';

function tagColor(tag: string, builtIn: RawColor) {
  const color = hasTags ? readTag(tag) : null;
  return color && color !== '"' ? (color as RawColor) : builtIn;
}

export const fallbackClientColors: ClientColors = {
  ...eachRole((role) => {
    const [, , background, text] = roles[role];
    return { backgroundColor: tagColor(background, '#ffffff'), color: tagColor(text, '#000000') };
  }),
  composition: CompositionColor.PRIMARY,
};

/** Each missing colour falls back on its own. An empty string counts as a colour and stays. */
export function parseColors(configured?: ConfiguredColors | null): Colors {
  const client = eachRole((role) => {
    const [background, text] = roles[role];
    const fallback = fallbackClientColors[role];
    return {
      backgroundColor: (configured?.[background] ?? fallback.backgroundColor) as RawColor,
      color: (configured?.[text] ?? fallback.color) as RawColor,
    };
  });
  const composition = configured?.composition?.general ?? fallbackClientColors.composition;
  return { ...defaultColors, client: { ...client, composition } };
}

type Paths<Group> = {
  [Name in keyof Group & (string | number)]: Group[Name] extends string ? `${Name}` : `${Name}.${Paths<Group[Name]>}`;
}[keyof Group & (string | number)];

/** The path of a colour in the theme, such as "gray.800" or "client.primary.backgroundColor". */
export type ColorPath = Exclude<Paths<Colors>, 'client.composition'>;
export type Color = ColorPath | RawColor;

/** All colours by their paths, so that a component finds one in a single lookup. */
export function paletteOf(colors: object, prefix = ''): Record<string, RawColor | undefined> {
  return Object.assign(
    {},
    ...Object.entries(colors).map(([name, value]) =>
      typeof value === 'string' ? { [prefix + name]: value } : paletteOf(value, `${prefix}${name}.`),
    ),
  );
}
