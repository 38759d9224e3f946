/*
 * Draws a row of segments that works as a radio group. The root passes its props to the provider
 * and lays the items out in the row. An item reads the group's value from the context, compares it
 * with its own to see whether it's active, and sends a press back through the context.
 */
import type { ReactNode } from 'react';
import { Segment, SegmentRow } from '@/components/Segment/Segment';
import { Text } from '@/components/Text/Text';
import { ToggleGroupProvider, useToggleGroup, type ToggleGroupProps } from './ToggleGroupProvider';

const ToggleGroupRoot = <Value,>({ children, ...props }: ToggleGroupProps<Value>) => (
  <ToggleGroupProvider {...props}>
    <SegmentRow accessibilityRole="radiogroup">{children}</SegmentRow>
  </ToggleGroupProvider>
);

interface ToggleItemProps {
  value: unknown;
  /** A translation key, or any other label. */
  children?: ReactNode;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * A press on the active item does nothing, so the selection can be moved but not cleared. A string
 * as label takes the group's colours while the item is active; other children have to style
 * themselves.
 */
function ToggleItem({ value, children, ...props }: ToggleItemProps) {
  const group = useToggleGroup();
  // Strict equality: an object as value has to be the same instance as the group's, not an equal
  // copy.
  const isActive = value === group.value;
  return (
    <Segment
      isActive={isActive}
      composition={group.colorComposition}
      onPress={() => !isActive && group.onValueChange(value)}
      {...props}
    >
      {typeof children === 'string' ? (
        <Text textAlign="center" fontWeight="500" colorScheme={isActive ? group.colorComposition : undefined}>
          {children}
        </Text>
      ) : (
        children
      )}
    </Segment>
  );
}

/** Radio buttons side by side. */
export const ToggleGroup = { Root: ToggleGroupRoot, Item: ToggleItem };
