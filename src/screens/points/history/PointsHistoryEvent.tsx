/*
 * Draws one points event as a card whose header toggles its details. PointsHistoryEvent creates a
 * collapse state for each event, and EventView reads it back for the title, the spinning icon and
 * the animated height. Events therefore open and close independently of each other.
 */
import { Animated } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { CollapseProvider, useCollapse } from '@/components/Collapse/CollapseProvider';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { translate } from '@/translations';
import { eventDetails, eventTitle, type PointsEvent } from './events';

/** An event and its points. It expands if there are details. */
export const PointsHistoryEvent = ({ event }: { event: PointsEvent }) => (
  <CollapseProvider title={eventTitle(event)}>
    <EventView event={event} />
  </CollapseProvider>
);

/**
 * Must be rendered inside CollapseProvider, since the open state, the title and the animations
 * come from there. The details are laid out in a container that reports its size through
 * onContentLayout, while the outer view clips them to the animated height.
 */
function EventView({ event }: { event: PointsEvent }) {
  const collapse = useCollapse();
  const details = eventDetails(event);
  // Without details the header can't be pressed and the icon is transparent. It still takes up its
  // space, so the points line up with those of other cards. A purchase has at least its total as a
  // detail, so its bonus product line can always be reached.
  const hasDetails = details.length > 0;

  return (
    <Card p="t0" borderRadius={8}>
      <Touchable
        testID="toggle_event_visible"
        accessibilityLabel={undefined}
        aria-expanded={collapse.open}
        disabled={!hasDetails}
        flexDirection="row"
        alignItems="center"
        gap="t3"
        minHeight={48}
        px="t3"
        py="t1"
        onPress={collapse.toggleCollapse}
      >
        <Text flex={1} fontWeight="700">
          {collapse.title}
        </Text>
        <Text
          raw
          fontSize="md"
          fontWeight="600"
        >{`${event.points} ${translate('screen.points_history.points_abbreviated')}`}</Text>
        <Animated.View style={{ opacity: hasDetails ? 1 : 0, transform: [{ rotate: collapse.iconSpinAnimation }] }}>
          <AwesomeIcon icon="chevron-down" size="sm" color="gray.600" />
        </Animated.View>
      </Touchable>
      <Animated.View
        style={{ overflow: 'hidden', maxHeight: collapse.heightAnimation, display: collapse.displayValue }}
      >
        <Container px="t3" pb="t3" onLayout={collapse.onContentLayout}>
          {details.map((line, index) => (
            // Only the line above an amount may be truncated: it names the store.
            <Text key={line} raw color="gray.600" numberOfLines={index < details.length - 1 ? 1 : undefined}>
              {line}
            </Text>
          ))}
          {event.type === 'PURCHASE' && event.bonus_product && (
            <Text mt="t1" fontSize="xs" fontWeight="700" color="client.secondary.backgroundColor">
              screen.points_history.points_event_message.purchase.bonus_product
            </Text>
          )}
        </Container>
      </Animated.View>
    </Card>
  );
}
