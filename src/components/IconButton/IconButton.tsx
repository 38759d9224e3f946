/*
 * Renders a pressable icon, a label or both, either plain or as a selectable chip. The chip's box
 * styles are merged into the props of `Touchable`, and callers can override them because their
 * props are spread later. The visible label doubles as the accessible name unless another one is
 * given.
 */
import { AwesomeIcon, type AwesomeIconProps } from '@/components/AwesomeIcon/AwesomeIcon';
import { Text, type TextProps } from '@/components/Text/Text';
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable';
import { useTheme, type Color, type FontSize } from '@/theme';
import { keyFromData, translate } from '@/translations';

/**
 * The union at the end makes sure that the button has a name for screen readers: without a
 * `label`, the types demand an `accessibilityLabel`.
 */
export type IconButtonProps = Omit<TouchableProps, 'accessibilityLabel' | 'children'> & {
  iconName?: string;
  iconType?: AwesomeIconProps['type'];
  /**
   * By default "md" in a chip and "xl" otherwise.
   */
  iconSize?: FontSize;
  /**
   * By default the same as `color`. While the button is `active`, neither of them colours the
   * icon.
   */
  iconColor?: Color;
  /** Also the colour of the label. */
  color?: Color;
  /**
   * Spread last, so a colour in here wins even while the button is active.
   */
  LabelProps?: Partial<TextProps>;
  /** "form" is a selectable chip. */
  variant?: 'form';
  /**
   * Changes the colours of icon and label in any variant, but the background and `aria-selected`
   * only in a chip.
   */
  active?: boolean;
} & (
    | { /** A translation key. */ label: string; accessibilityLabel?: string }
    | { label?: undefined; accessibilityLabel: string }
  );

export function IconButton({
  iconName,
  iconType,
  variant,
  iconSize,
  color = 'black',
  iconColor = color,
  label,
  LabelProps,
  active = false,
  accessibilityLabel,
  ...props
}: IconButtonProps) {
  const { components } = useTheme();
  // Without the variant this is `false`, and spreading `false` adds no props.
  const chip = variant === 'form' && {
    px: 15,
    py: 5,
    minWidth: 100,
    borderRadius: 8,
    'aria-selected': active,
    bg: active ? ('client.secondary.backgroundColor' as const) : components.iconButton.variants.form.backgroundColor,
  };

  return (
    <Touchable
      accessibilityLabel={accessibilityLabel ?? (label && translate(keyFromData(label)))}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      hitSlop={12}
      {...chip}
      {...props}
    >
      {iconName && (
        <AwesomeIcon
          icon={iconName}
          type={iconType}
          size={iconSize ?? (variant === 'form' ? 'md' : 'xl')}
          color={active ? 'client.secondary.color' : iconColor}
        />
      )}
      {label && (
        <Text ml="t1" fontSize="md" fontWeight="600" color={active ? 'client.secondary.color' : color} {...LabelProps}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}
