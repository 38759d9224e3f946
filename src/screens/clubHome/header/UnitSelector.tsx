/*
 * Renders one pressable row in the club header: a store icon, a translated text that contains the
 * unit's name, and a chevron. The name comes from the consumer context and the colours from the
 * theme's header component, so the row keeps no state of its own.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useTheme } from '@/theme';
import { translate } from '@/translations';

/** Shows the selected unit, and opens the selection of another. */
export function UnitSelector() {
  // Before a unit is selected, the text is still built, with an empty store name.
  const store = useConsumer().favoriteUnit?.name ?? '';
  const { push } = useNavigator();
  const { header } = useTheme().components;
  const text = translate('screen.club_home.your_store', { store });

  return (
    <Touchable
      testID="clubUnitSelector"
      accessibilityLabel={text}
      onPress={() => push('select_store_new', { gestureEnabled: true, autoSelectStore: false })}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="t2"
      px="t4"
      minHeight={44}
    >
      <AwesomeIcon icon="store" size="md" {...header} />
      <Text raw fontWeight="500" numberOfLines={1} flexShrink={1} {...header}>
        {text}
      </Text>
      <AwesomeIcon icon="chevron-down" size="sm" {...header} />
    </Touchable>
  );
}
