/*
 * Renders a pressable card with a store's name and address beside an optional distance badge. The
 * badge and the border of a selected card share one accent, derived from the client's colours. No
 * state is kept here: the parent says which card is selected.
 */
import { CompositionColor } from '@/api/enums.generated';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { composeClientColors, useTheme } from '@/theme';
import { distanceParts } from './distanceParts';

interface StoreCardProps {
  name?: string | null;
  address?: string | null;
  /** In metres. */
  distance?: number;
  isSelected?: boolean;
  /** The opacity while it's pressed. */
  opacity?: number;
  onPress: () => void;
  testID?: string;
}

/** A card for selecting a store, with its distance if that's known. */
export function StoreCard({ name, address, distance, isSelected = false, opacity, onPress, testID }: StoreCardProps) {
  const { colors } = useTheme();
  // Whatever isn't PRIMARY counts as SECONDARY, so the accent is always composed from one of these
  // two schemes.
  const colorScheme =
    colors.client.composition === CompositionColor.PRIMARY ? CompositionColor.PRIMARY : CompositionColor.SECONDARY;
  const accent = composeClientColors(colors, { colorScheme, reverseScheme: true })!;

  // An unselected card keeps a transparent border, so that selecting it doesn't shift its content.
  // A distance of 0 gets no badge, like a missing one, and null keeps a bare 0 from being rendered
  // outside a text. 1500 m shows as "2" over "km".
  return (
    <Card p="t0" borderRadius={8}>
      <Touchable
        accessibilityLabel={undefined}
        testID={testID}
        aria-selected={isSelected}
        flexDirection="row"
        alignItems="center"
        gap="t3"
        px="t3"
        py="t4"
        borderWidth={1}
        borderRadius={8}
        borderColor={isSelected ? accent.backgroundColor : 'transparent'}
        pressedOpacity={opacity}
        onPress={onPress}
      >
        {distance ? (
          <Container minWidth={48} alignItems="center" px="t1" py="t1/2" borderRadius={2} bg={accent.backgroundColor}>
            {distanceParts(distance).map((line) => (
              <Text raw key={line} fontWeight="600" color={accent.color}>
                {line}
              </Text>
            ))}
          </Container>
        ) : null}
        <Container flex={1}>
          <Text raw fontSize="lg" fontWeight="600" lineHeight={24}>
            {name ?? ''}
          </Text>
          <Text raw fontWeight="500" color="gray.500">
            {address ?? ''}
          </Text>
        </Container>
      </Touchable>
    </Card>
  );
}
