/*
 * Draws a row of options and the single options in it. A segment keeps no state: the caller
 * decides through `isActive` which one is chosen. The outer touchable takes presses and tells
 * screen readers the state, while the inner container shows it as a coloured pill.
 */
import type { ReactNode } from 'react';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Touchable, type TouchableProps } from '@/components/Touchable/Touchable';
import type { CompositionColor } from '@/api/enums.generated';

/** The grey pill around segments. */
export const SegmentRow = (props: ContainerProps) => (
  <Container flexDirection="row" bg="gray.200" borderRadius={25} {...props} />
);

/**
 * Without a label, the option's name has to come from its children.
 */
type SegmentProps = Omit<TouchableProps, 'accessibilityLabel'> & {
  accessibilityLabel?: string;
  isActive: boolean;
  composition?: CompositionColor;
  children?: ReactNode;
};

/** One option in a row. The whole height of the row can be pressed. */
export function Segment({ isActive, composition, disabled, children, ...props }: SegmentProps) {
  // Anything but `PRIMARY`, a missing value included, gives the secondary colours.
  const role = composition === 'PRIMARY' ? 'primary' : 'secondary';
  // The remaining props come after the defaults, so a caller can override the role, height or
  // padding. `disabled` is taken out first because it also sets the opacity.
  return (
    <Touchable
      accessibilityLabel={undefined}
      accessibilityRole="radio"
      aria-checked={isActive}
      flex={1}
      minHeight={44}
      p="t1"
      opacity={disabled ? 0.3 : 1}
      disabled={disabled}
      {...props}
    >
      <Container
        flexGrow={1}
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        px="t3/2"
        borderRadius={25}
        bg={isActive ? `client.${role}.backgroundColor` : undefined}
      >
        {children}
      </Container>
    </Touchable>
  );
}
