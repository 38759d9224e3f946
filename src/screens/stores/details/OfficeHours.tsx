/*
 * Renders the opening hours as one row per day, beginning with today and ending with the holidays.
 * The order and the slot texts come from `weekFrom`; a row adds the translated day name and, if no
 * slot is left, the text for a closed day.
 */
import { useState } from 'react';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { weekFrom, type Hours } from './detailRules';

export function OfficeHours({ hours }: { hours: Hours }) {
  // Reads the clock once per mount, so the rows keep their order over re-renders, even past
  // midnight.
  const [today] = useState(() => new Date().getDay());
  // Indexed by `day`, so it needs eight names: Sunday at 0 to Saturday at 6, then the holidays at
  // 7.
  const names = translate('date.weekdays');
  return (
    <Container gap="t2">
      <Text role="heading" fontWeight="600">
        screen.store_details.hours_title
      </Text>
      {weekFrom(today, hours).map(({ day, slots }) => (
        <Container key={day} flexDirection="row" alignItems="center" gap="t2">
          <Text raw fontSize="xs" fontWeight="600" color="gray.500">
            {names[day]}
          </Text>
          <Separator flexGrow={1} minWidth={32} alignSelf="center" />
          <Text raw fontSize="xs" color="gray.600" textAlign="right" flexShrink={1}>
            {slots.join(' | ') || translate('screen.store_details.closed')}
          </Text>
        </Container>
      ))}
    </Container>
  );
}
