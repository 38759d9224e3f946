/*
 * Splits a component's props into a React Native style and the remaining props. The table `rules`
 * maps each style prop to a function that writes one or more entries into a style object,
 * resolving theme tokens on the way. Those functions are built once, when the module loads, by
 * small factories that take the name of the style. `splitKitStyle` then looks up each prop and
 * lets its rule change the shared `style` object, so the order of the props matters wherever two
 * rules write the same entry.
 */
import type { FlexStyle, TextStyle, ViewStyle } from 'react-native';
import type { Color } from './colors';
import type { AppTheme } from './theme';
import type { space } from './tokens';

type Length = number | 'auto' | `${number}px` | `${number}%`;
type SpaceToken = keyof typeof space;
type Space = SpaceToken | Length;
type Side = 'Top' | 'Right' | 'Bottom' | 'Left';
type Corner = `${'Top' | 'Bottom'}${'Left' | 'Right'}`;

type SpaceProps = Partial<Record<`${'m' | 'p'}${'' | 't' | 'r' | 'b' | 'l' | 'x' | 'y'}`, Space>>;
type LayoutProps = Partial<
  Record<'width' | 'height' | 'size' | 'minWidth' | 'minHeight' | 'maxWidth' | 'maxHeight', Length>
> &
  Pick<ViewStyle, 'overflow' | 'display' | 'opacity'>;
type FlexProps = Pick<
  FlexStyle,
  | 'flex'
  | 'flexDirection'
  | 'flexWrap'
  | 'flexGrow'
  | 'flexShrink'
  | 'alignItems'
  | 'alignSelf'
  | 'alignContent'
  | 'justifyContent'
> & { flexBasis?: Length };
type BorderProps = Partial<
  Record<`border${Side | ''}Width` | `border${Corner | ''}Radius`, number | `${number}px`> &
    Record<`border${Side | ''}Color`, Color>
> & {
  /** "1px solid" and a colour. */
  border?: `${number}px ${'solid' | 'dashed' | 'dotted'} ${Color}`;
  borderStyle?: ViewStyle['borderStyle'];
};
type PositionProps = Pick<ViewStyle, 'position' | 'zIndex'> &
  Partial<Record<'top' | 'right' | 'bottom' | 'left', Length>>;

/** Layout and look as props, with tokens of the theme or raw values. */
export type KitStyleProps = SpaceProps &
  LayoutProps &
  FlexProps &
  BorderProps &
  PositionProps & { bg?: Color; backgroundColor?: Color };

/**
 * Gaps take tokens only, unlike margins and paddings, and the rule `gap` relies on that.
 */
export type BoxStyleProps = KitStyleProps & Partial<Record<'gap' | 'rowGap' | 'columnGap', SpaceToken>>;

type Style = ViewStyle & TextStyle;
/**
 * Writes into `style` in place and returns nothing. Null and undefined never reach a rule, as
 * `splitKitStyle` drops them first.
 */
type Rule = (style: any, value: any, theme: AppTheme) => void;

/**
 * '12px' becomes 12, as React Native expects numbers for points. Numbers, 'auto' and percentages
 * such as '10%' pass unchanged.
 */
const points = (value: unknown) =>
  typeof value === 'string' && value.endsWith('px') ? Number.parseFloat(value) : value;

const asIs =
  (name: keyof Style): Rule =>
  (style, value) =>
    void (style[name] = value);
const length =
  (name: keyof Style): Rule =>
  (style, value) =>
    void (style[name] = points(value));
/**
 * A path such as 'gray.100' is looked up in the palette; a string that isn't a path there, such as
 * '#123456', is used as the colour itself.
 */
const color =
  (name: keyof Style): Rule =>
  (style, value, { palette }) =>
    void (style[name] = palette[value] ?? value);
/**
 * `t2` gives 8 and '12px' gives 12. The fallback has to be `??`, because `t0` is 0 and would be
 * skipped by `||`.
 */
const spacing =
  (name: keyof Style): Rule =>
  (style, value, { space }) =>
    void (style[name] = space[value as SpaceToken] ?? points(value));
/**
 * There's no fallback to raw values: anything but a token sets the style to undefined.
 */
const gap =
  (name: keyof Style): Rule =>
  (style, value, { space }) =>
    void (style[name] = space[value as SpaceToken]);

/** A prop that sets two styles, such as `p`. The prop of a single one, such as `px`, takes precedence in any order. */
const both = (first: keyof Style, second: keyof Style, rule: typeof length): Rule => {
  // Both setters are made once per prop, not on each call.
  const [setFirst, setSecond] = [rule(first), rule(second)];
  // With `px` first, `p` finds the horizontal padding set and fills in only the vertical one. With
  // `p` first, it sets both and `px` then overwrites its half, as single rules don't check.
  return (style, value, theme) => {
    if (style[first] === undefined) setFirst(style, value, theme);
    if (style[second] === undefined) setSecond(style, value, theme);
  };
};

/**
 * Makes one rule per name, for props that are called the same as the style they set.
 */
const each = (names: (keyof Style)[], rule: typeof length) =>
  Object.fromEntries(names.map((name) => [name, rule(name)]));

/**
 * A prop counts as a style prop only if it has an entry here. One that's added to the types alone
 * would end up in `rest`.
 */
const rules: Record<string, Rule | undefined> = {
  m: both('marginHorizontal', 'marginVertical', spacing),
  mx: spacing('marginHorizontal'),
  my: spacing('marginVertical'),
  mt: spacing('marginTop'),
  mr: spacing('marginRight'),
  mb: spacing('marginBottom'),
  ml: spacing('marginLeft'),
  p: both('paddingHorizontal', 'paddingVertical', spacing),
  px: spacing('paddingHorizontal'),
  py: spacing('paddingVertical'),
  pt: spacing('paddingTop'),
  pr: spacing('paddingRight'),
  pb: spacing('paddingBottom'),
  pl: spacing('paddingLeft'),
  size: both('width', 'height', length),
  bg: color('backgroundColor'),
  // The colour may contain spaces itself: '1px solid rgba(0, 0, 0, 0.1)' splits into six parts, of
  // which the last four are joined again. The three entries are set unconditionally, so between
  // `border` and `borderColor` the later prop wins.
  border(style, value, { palette }) {
    const [width, borderStyle, ...rest] = value.split(' ');
    const borderColor = rest.join(' ');
    Object.assign(style, { borderWidth: points(width), borderStyle, borderColor: palette[borderColor] ?? borderColor });
  },
  ...each(['gap', 'rowGap', 'columnGap'], gap),
  ...each(['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'], length),
  ...each(['top', 'right', 'bottom', 'left'], length),
  ...each(['borderWidth', 'borderTopWidth', 'borderRightWidth', 'borderBottomWidth', 'borderLeftWidth'], length),
  ...each(['borderRadius', 'borderTopLeftRadius', 'borderTopRightRadius'], length),
  ...each(['borderBottomLeftRadius', 'borderBottomRightRadius'], length),
  ...each(['backgroundColor', 'borderColor', 'borderTopColor', 'borderRightColor'], color),
  ...each(['borderBottomColor', 'borderLeftColor'], color),
  ...each(['overflow', 'display', 'opacity', 'position', 'zIndex', 'borderStyle'], asIs),
  ...each(['flex', 'flexDirection', 'flexWrap', 'flexGrow', 'flexShrink'], asIs),
  ...each(['alignItems', 'alignSelf', 'alignContent', 'justifyContent'], asIs),
};

/** Separates the style props from all others. It runs for every element on screen, hence one pass and no copies. */
export function splitKitStyle<Props extends object>(props: Props, theme: AppTheme) {
  const style: Style = {};
  const rest: Record<string, unknown> = {};
  for (const name in props) {
    const value = props[name];
    const rule = rules[name];
    // Props without a rule are passed on even if they're null. A style prop that's null or
    // undefined disappears from both results, so it can't override an earlier one.
    if (!rule) rest[name] = value;
    else if (value != null) rule(style, value, theme);
  }
  return { style, rest: rest as Omit<Props, keyof BoxStyleProps> };
}
