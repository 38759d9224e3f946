/*
 * Lists the cashback amounts that will expire, as a table of dates and values. The query's
 * progress goes to the list through listStates, and its items become a single section whose header
 * stays in view while scrolling. The table's header and its rows share one style, which keeps
 * their edges aligned.
 */
import { usePaginatedCashbackExpirationsQuery } from '@/api';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { listStates } from '@/components/List/queryStates';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { dayOfDateOrInstant } from '@/utils/calendarDay';
import { currency } from '@/utils/currency';
import { dateHelper } from '@/utils/dateHelper';
import { EmptyState } from './EmptyState';

export function ExpirationTab() {
  const { isLoggedIn } = useConsumer();
  // Without a login the query is skipped, and the data below falls back to an empty array.
  const query = usePaginatedCashbackExpirationsQuery({ variables: { page: 1, pageSize: 10 }, skip: !isLoggedIn });
  const data = query.data?.cashbackExpirations?.items ?? [];
  // Without rows both the heading and the section are left out, so no table header stands above
  // the empty state.
  const hasRows = data.length > 0;

  return (
    <List
      {...listStates(query)}
      tabIndex={0}

      px="t4"
      header={hasRows ? <ListHeader /> : undefined}
      sections={hasRows ? [{ key: 'all', data, header: <TableHeader />, sticky: true }] : []}
      keyExtractor={(_, index) => String(index)}
      renderItem={(item) => <ExpirationItem item={item} />}
      placeholder={<Shimmer height={160} style={{ width: '100%', marginTop: 16 }} />}
      empty={<EmptyState tab="expiration" />}
    />
  );
}

/**
 * Spread into the header and into each row: a change of padding or gap here moves both.
 */
const row = { flexDirection: 'row', justifyContent: 'space-between', gap: 't3', p: 't3' } as const;

const ListHeader = () => (
  <Container py="t4" gap="t1">
    <Text role="heading" fontSize="lg" fontWeight="600">
      screen.cashback_main.tabs.expiration.list_title
    </Text>
    <Text color="gray.600">screen.cashback_main.tabs.expiration.list_subtitle</Text>
  </Container>
);

/**
 * The currency symbol is cut from a formatted zero: "R$ 0,00" up to its first space gives "(R$)".
 */
const TableHeader = () => (
  <Container {...row} bg="gray.200">
    <Text flexShrink={1} fontWeight="600">
      screen.cashback_main.tabs.expiration.table_header.expiration
    </Text>
    <Text flexShrink={1} textAlign="right">
      <Text fontWeight="600">screen.cashback_main.tabs.expiration.table_header.value</Text>
      {` (${currency(0).split(' ')[0]})`}
    </Text>
  </Container>
);

/**
 * Both texts are data and not translation keys, hence raw. The automatic margin keeps the value at
 * the right edge even if it wraps onto a line of its own.
 */
const ExpirationItem = ({ item }: { item: { date: string; value: number } }) => (
  <Container {...row} flexWrap="wrap" bg="white" borderBottomWidth={1} borderColor="gray.200">
    <Text raw color="gray.600">
      {dateHelper.convert(dayOfDateOrInstant(item.date))}
    </Text>
    <Text raw ml="auto" color="gray.600">
      {currency(item.value)}
    </Text>
  </Container>
);
