/*
 * Draws a button from the theme's sizes and variants on top of `Touchable`, with `Busy` swapping
 * the label for a spinner. Explicit colours override those of the variant, except that a disabled
 * button takes the disabled fill. A string child is translated and also names the button for
 * screen readers; other content is rendered as it is and needs its own `accessibilityLabel`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Busy } from '@/components/Busy/Busy';
import { Text, type TextStyleProps } from '@/components/Text/Text';
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable';
import { useTheme, type Color } from '@/theme';
import { keyFromData, translate } from '@/translations';

type Variant = 'primary' | 'secondary' | 'cancel' | 'disabled' | 'default';

export type ButtonProps = Omit<TouchableProps, 'accessibilityLabel' | 'children' | 'disabled' | 'size'> &
  Pick<TextStyleProps, 'fontWeight' | 'textDecoration'> & {
    size?: 'xs' | 'sm' | 'md' | 'lg';
    variant?: Variant;
    outline?: boolean;
    bgColor?: Color;
    /**
     * Colours the label and the spinner.
     */
    color?: Color;
    loading?: boolean;
    disabled?: boolean;
  } & (
    | { /** A translation key. */ children: string; accessibilityLabel?: string }
    | { children: ReactNode; accessibilityLabel: string }
  );

/**
 * Undefined leaves the colour to `Text`.
 */
const labelColors: Record<Variant, Color | undefined> = {
  primary: 'client.primary.color',
  secondary: 'client.secondary.color',
  disabled: 'gray.500',
  cancel: 'gray.500',
  default: undefined,
};

export function Button({
  children,
  size = 'md',
  variant = 'secondary',
  outline = false,
  bgColor,
  color,
  fontWeight,
  textDecoration,
  loading = false,
  disabled = false,
  accessibilityLabel,
  onPress,
  ...props
}: ButtonProps) {
  const { components, palette } = useTheme();
  const { sizes, variants } = components.button;
  const variantStyle = variant === 'default' ? undefined : variants[variant];
  // The order matters: disabled comes before `bgColor`, which comes before the variant. A colour
  // that the palette lacks is used as given.
  const fill = disabled
    ? variants.disabled.backgroundColor
    : bgColor
      ? (palette[bgColor] ?? bgColor)
      : variantStyle?.backgroundColor;
  // The height also sets the hit slop, which extends the touch area to 44: a height of 40 gets (44
  // - 40) / 2 = 2 on each side, one of 48 gets 0.
  const { height, paddingHorizontal } = sizes[size];
  const { borderColor, borderWidth, borderRadius } = variants.cancel;
  // The cancel border takes precedence over `outline`, and its radius replaces the usual 8 because
  // it's spread later. Without either, `false` spreads nothing.
  const border =
    variant === 'cancel'
      ? { borderColor, borderWidth, borderRadius }
      : outline && { borderWidth: 1, borderColor: fill };
  // Undefined for children that aren't a string, which are then rendered without `Text`.
  const label = typeof children === 'string' ? translate(keyFromData(children)) : undefined;

  return (
    <Touchable
      accessibilityLabel={accessibilityLabel ?? label}
      aria-busy={loading}
      alignItems="center"
      justifyContent="center"
      // A minimum, because the label grows with the font size.
      minHeight={height}
      px={paddingHorizontal}
      borderRadius={8}
      bg={outline ? 'transparent' : fill}
      {...border}
      hitSlop={Math.max(0, (44 - height) / 2)}
      pressedOpacity={0.9}
      {...props}
      disabled={disabled}
      // Not disabled while loading, so that it keeps the keyboard focus.
      onPress={(event) => !loading && onPress?.(event)}
    >
      <Busy busy={loading} color={color ?? variantStyle?.color ?? 'client.secondary.color'} style={styles.content}>
        {label === undefined ? (
          children
        ) : (
          <Text
            raw
            textAlign="center"
            fontSize={size}
            fontWeight={fontWeight ?? (variant === 'cancel' || disabled ? '500' : '600')}
            color={color ?? labelColors[variant]}
            textDecoration={textDecoration}
          >
            {label}
          </Text>
        )}
      </Busy>
    </Touchable>
  );
}

/**
 * `Touchable` centres its children, so the content has to stretch by itself to get the full width.
 */
const styles = StyleSheet.create({ content: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' } });
