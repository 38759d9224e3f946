/*
 * Lists the shopper's cashback events in one section per year. The query's items are grouped by
 * byYear, and each event is then drawn as a card with its day, its title and a coloured amount.
 * While loading, three cards of the same outline take their place. The rules for grouping, titles
 * and colours are in history.ts, so that they can be tested without rendering.
 */
import { usePaginatedCashbackHistoryQuery } from '@/api';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { DayColumn } from '@/components/DayColumn/DayColumn';
import { List } from '@/components/List/List';
import { listStates } from '@/components/List/queryStates';
import { FlexFill } from '@/components/FlexFill/FlexFill';
import { RuledTitle } from '@/components/RuledTitle/RuledTitle';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { dayOfDateOrInstant } from '@/utils/calendarDay';
import { EmptyState } from './EmptyState';
import { amountBadge, byYear, eventTitle, type CashbackEvent } from './history';

export function HistoryTab() {
  const { isLoggedIn } = useConsumer();
  const query = usePaginatedCashbackHistoryQuery({ variables: { page: 1, pageSize: 10 }, skip: !isLoggedIn });
  // Without data byYear gets an empty array and returns no years, which leaves the list without
  // sections.
  const years = byYear(query.data?.cashbackHistory?.items ?? []);

  return (
    <List
      {...listStates(query)}
      tabIndex={0}
      testID="cashbackHistory"
      px="t4"
      gap="t2"
      sections={years.map(({ title, data }) => ({ key: title, data, header: <RuledTitle>{title}</RuledTitle> }))}
      keyExtractor={(_, index) => String(index)}
      renderItem={(item) => <EventItem item={item} />}
      placeholder={
        <Container pt="t10" gap="t2">
          {[0, 1, 2].map((row) => (
            <ShimmerItem key={row} />
          ))}
        </Container>
      }
      empty={<EmptyState tab="history" />}
    />
  );
}

/**
 * Shared by the real cards and the placeholders, so that the layout doesn't jump when the events
 * arrive.
 */
const row = { flexDirection: 'row', alignItems: 'center', gap: 't3', p: 't3', borderRadius: 8 } as const;

function EventItem({ item }: { item: CashbackEvent }) {
  // The title is a translation key, but the badge's text is already formatted and needs raw. If
  // the badge doesn't fit beside the title, it wraps and stays at the right because of flex-end.
  const { text, bg, color } = amountBadge(item);
  return (
    <Card {...row} flexWrap="wrap" justifyContent="flex-end">
      <DayColumn day={dayOfDateOrInstant(item.date)} />
      <FlexFill baseWidth={80}>
        <Text fontSize="md" fontWeight="500">
          {eventTitle(item)}
        </Text>
      </FlexFill>
      <Container bg={bg} px="t3" py="t2" borderRadius={8}>
        <Text raw fontWeight="600" color={color}>
          {text}
        </Text>
      </Container>
    </Card>
  );
}

/**
 * The blocks follow the order of an event card: the day in two lines, the title, then the badge.
 */
const ShimmerItem = () => (
  <Card {...row}>
    <Container gap="t2">
      <Shimmer width={40} height={14} />
      <Shimmer width={40} height={14} />
    </Container>
    <Container flex={1}>
      <Shimmer width={80} />
    </Container>
    <Shimmer width={96} height={36} />
  </Card>
);
