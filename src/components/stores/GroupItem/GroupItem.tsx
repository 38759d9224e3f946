/*
 * Renders a pressable row with a name over a rounded badge, whose text is a translation key filled
 * in with the number of stores.
 */
import { CompositionColor } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme } from '@/theme';

interface GroupItemProps {
  name: string;
  /** How many stores it has. */
  count: number;
  onPress: () => void;
  testID?: string;
}

/** A row for selecting a state or a city. */
export function GroupItem({ name, count, onPress, testID }: GroupItemProps) {
  // The badge takes the light scheme of the opposite colour: PRIMARY gives SECONDARY_LIGHT, and
  // any other composition gives PRIMARY_LIGHT.
  const isPrimary = useTheme().colors.client.composition === CompositionColor.PRIMARY;
  const compositeColorScheme = isPrimary ? 'SECONDARY_LIGHT' : 'PRIMARY_LIGHT';
  // The row passes no label of its own, which leaves the name and the count for screen readers to
  // read.
  return (
    <Touchable
      accessibilityLabel={undefined}
      testID={testID}
      alignItems="flex-start"
      gap="t1"
      py="t2"
      onPress={onPress}
    >
      <Text fontSize="lg" fontWeight="600">
        {name}
      </Text>
      <Container compositeColorScheme={compositeColorScheme} px="t2" py="t1/2" borderRadius={999}>
        <Text compositeColorScheme={compositeColorScheme} fontSize="xs" fontWeight="500" i18nProps={{ count }}>
          component.stores_list.store
        </Text>
      </Container>
    </Touchable>
  );
}
