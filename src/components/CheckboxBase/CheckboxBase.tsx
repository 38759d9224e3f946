import { Container } from '@/components/Container/Container';
import { Touchable } from '@/components/Touchable/Touchable';
import type { Color } from '@/theme';

interface CheckboxBaseProps {
  checked?: boolean;
  /** Without it the box is read-only. */
  onChange?: () => void;
  /** The size of the mark. The box around it is 6 points wider. */
  iconSize?: number;
  iconColor?: Color;
  backgroundColor?: Color;
  borderColor?: Color;
  checkedBackgroundColor?: Color;
  checkedBorderColor?: Color;
  borderRadius?: number;
  borderWidth?: number;
  /** Makes the mark round. */
  rounded?: boolean;
  /** Without this and `onChange` the box is decorative, for a row that is itself the control. */
  accessibilityLabel?: string;
  testID?: string;
}

export function CheckboxBase({
  checked = false,
  onChange,
  iconSize = 18,
  iconColor = 'gray.800',
  backgroundColor = 'white',
  borderColor = 'gray.500',
  checkedBackgroundColor = 'white',
  checkedBorderColor = 'gray.800',
  borderRadius = 4,
  borderWidth = 1,
  rounded = false,
  accessibilityLabel,
  testID,
}: CheckboxBaseProps) {
  const state = { accessibilityRole: 'checkbox', 'aria-checked': checked } as const;
  const mark = {
    testID,
    size: iconSize,
    borderRadius: rounded ? iconSize / 2 : 2,
    bg: checked ? iconColor : backgroundColor,
  } as const;

  return (
    <Container
      size={iconSize + 6}
      alignItems="center"
      justifyContent="center"
      bg={checked ? checkedBackgroundColor : backgroundColor}
      {...{ borderWidth, borderRadius, borderColor: checked ? checkedBorderColor : borderColor }}
    >
      {onChange ? (
        <Touchable
          {...mark}
          {...state}
          accessibilityLabel={accessibilityLabel}
          hitSlop={(44 - iconSize) / 2}
          onPress={onChange}
        />
      ) : accessibilityLabel ? (
        <Container {...mark} {...state} accessible accessibilityLabel={accessibilityLabel} aria-disabled />
      ) : (
        <Container {...mark} />
      )}
    </Container>
  );
}
