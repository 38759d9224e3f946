/*
 * Renders one pressable row of the drawer, with its icon and label supplied by the caller.
 */
import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import type { RawColor } from '@/theme';

interface DrawerItemProps {
  label: string;
  color?: RawColor;
  icon: ReactNode;
  testID?: string;
  onPress: () => void;
}

/**
 * The icon's column is 24 wide whatever it holds, which aligns the labels. Only the visible label
 * is in capitals: screen readers get the original. A long one shrinks to fit the row.
 */
export const DrawerItem = ({ label, color, icon, testID, onPress }: DrawerItemProps) => (
  <Touchable
    accessibilityLabel={label}
    testID={testID}
    onPress={onPress}
    flexDirection="row"
    alignItems="center"
    gap="t4"
    px="t5"
    py="t3"
    minHeight={48}
  >
    <Container width={24} alignItems="center">
      {icon}
    </Container>
    <Text raw alternative fontSize="md" fontWeight="500" color={color} flexShrink={1}>
      {label.toUpperCase()}
    </Text>
  </Touchable>
);
