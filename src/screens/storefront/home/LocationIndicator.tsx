/*
 * Renders a button of one line, whose icon and text are derived from the consumer state by
 * locationLine. A press leads to the choice of delivery mode, by way of the login hook.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useTheme } from '@/theme';
import { locationLine } from './locationLine';

export function LocationIndicator() {
  const { icon, label } = locationLine(useConsumer());
  // These props are spread last on both icons and the text, so that the three share the header's
  // look.
  const { header } = useTheme().components;
  const { navigate } = useNavigator();
  // The navigation is wrapped, not called directly, so useLoggedinAction decides when it runs.
  const choose = useLoggedinAction(() => navigate('delivery_mode', {}), true);

  return (
    <Touchable
      testID="locationIndicator"
      accessibilityLabel={label}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="t2"
      minHeight={44}
      onPress={choose}
    >
      <AwesomeIcon icon={icon} size="md" {...header} />
      <Text raw fontWeight="500" numberOfLines={1} flexShrink={1} {...header}>
        {label}
      </Text>
      <AwesomeIcon icon="chevron-down" size="sm" {...header} />
    </Touchable>
  );
}
