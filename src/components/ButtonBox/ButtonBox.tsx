/*
 * Draws a pressable row with an optional icon, up to three lines of text and a chevron, and below
 * it an optional warning line. Border and background are theme colour names built from `color`.
 * The component keeps no state, so a new choice shows once the parent passes new texts.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import type { Color, FontSize } from '@/theme';

/** Texts are translation keys. Anything else, such as an address, is shown as it is. */
export interface ButtonBoxProps {
  /**
   * Without it the box is disabled and has no chevron, whatever `showArrow` says.
   */
  onPress?: () => void;
  /**
   * When false the border's width becomes 0, but its colour is still set.
   */
  showBorder?: boolean;
  /**
   * Also brings the vertical separator between the icon and the texts.
   */
  leftIcon?: string;
  leftIconColor?: Color;
  title?: string;
  titleSize?: FontSize;
  textBefore?: string;
  textAfter?: string;
  showArrow?: boolean;
  /**
   * Picks border and background together: 'warning' gives `warning.color` and
   * `warning.backgroundColor`. Without it they are `gray.300` and `gray.50`.
   */
  color?: 'success' | 'warning' | 'danger' | 'info';
  /**
   * Wins over the border colour that `color` gives, but leaves the background as it is.
   */
  borderColor?: Color;
  /**
   * Its icon and text stay gray, whatever `color` is.
   */
  warningText?: string;
}

/** A bordered box that shows the current choice, such as an address or a store, and is pressed to change it. */
export function ButtonBox({
  onPress,
  showBorder = true,
  leftIcon,
  leftIconColor = 'gray.700',
  title,
  titleSize = 'sm',
  textBefore,
  textAfter,
  showArrow = true,
  color,
  borderColor,
  warningText,
}: ButtonBoxProps) {
  return (
    <Touchable
      accessibilityLabel={undefined}
      disabled={!onPress}
      onPress={onPress}
      p="t3"
      gap="t2"
      borderRadius={8}
      borderWidth={showBorder ? 1 : 0}
      borderColor={borderColor ?? (color ? `${color}.color` : 'gray.300')}
      bg={color ? `${color}.backgroundColor` : 'gray.50'}
    >
      <Container flexDirection="row" alignItems="center" gap="t3">
        {leftIcon && (
          <>
            <AwesomeIcon icon={leftIcon} size="3xl" color={leftIconColor} />
            <Separator dir="vertical" color="gray.300" />
          </>
        )}
        <Container flex={1} gap="t1/2">
          {textBefore && <Detail>{textBefore}</Detail>}
          {title && (
            <Text fontSize={titleSize} fontWeight="500" color="gray.700">
              {title}
            </Text>
          )}
          {textAfter && <Detail>{textAfter}</Detail>}
        </Container>
        {onPress && showArrow && <AwesomeIcon icon="chevron-right" color="gray.700" />}
      </Container>
      {warningText && (
        <Container flexDirection="row" alignItems="center" justifyContent="center" gap="t1">
          <AwesomeIcon icon="warning" size="md" color="gray.500" />
          <Text fontSize="xs" fontWeight="500" color="gray.500" flexShrink={1}>
            {warningText}
          </Text>
        </Container>
      )}
    </Touchable>
  );
}

const Detail = ({ children }: { children: string }) => (
  <Text fontSize="xs" color="gray.500">
    {children}
  </Text>
);
