/*
 * Shows the shopper's points events as a list with one section per day. The providers load the
 * events, groupByDay turns them into sections, and each section gets a heading that names the year
 * and month only where they change. While there are no events to show, the list has a placeholder
 * of shimmering cards and an empty state to choose from.
 */
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { LAG } from '@/components/Shimmer/clock';
import { Text } from '@/components/Text/Text';
import { GlobalPointsProvider } from '../GlobalPointsProvider';
import { Header } from '../Header';
import { PointsHistoryEvent } from './PointsHistoryEvent';
import { PointsHistoryProvider, usePointsHistory } from './PointsHistoryProvider';
import { groupByDay } from './events';

/**
 * The order of the providers matters: PointsHistoryProvider takes its error handler from
 * GlobalPointsProvider, so it must be inside it.
 */
export const PointsHistory = () => (
  <GlobalPointsProvider>
    <PointsHistoryProvider>
      <PointsHistoryScreen />
    </PointsHistoryProvider>
  </GlobalPointsProvider>
);

function PointsHistoryScreen() {
  // What remains after taking out the events are the query's states, which go to the list as props
  // under their own names.
  const { events, ...states } = usePointsHistory();
  const days = groupByDay(events);

  return (
    <ListScreen bgStatusBar="client.primary.backgroundColor" fixedHeader={<Header />}>
      <List
        {...states}
        testID="pointsHistory"
        px="t4"
        pt="t2"
        gap="t2"
        sections={days.map(({ key, data, ...heading }) => ({ key, data, header: <DayHeading {...heading} /> }))}
        // With the index alone, a new event would take over the expanded state of the one that had its index before.
        keyExtractor={({ type, points }, index) => `${index} ${type} ${points}`}
        renderItem={(event) => <PointsHistoryEvent event={event} />}
        placeholder={<ShimmerEventsHistory />}
        empty={
          <NegativeScreen
            bg="transparent"
            iconProps={{ icon: 'ticket', size: '8xl' }}
            title="screen.points_history.empty_list.title"
            subtitle="screen.points_history.empty_list.subtitle"
          />
        }
      />
    </ListScreen>
  );
}

/**
 * Shared by the year and the month. The texts are raw because they are already translated, whereas
 * other texts here are translation keys.
 */
const period = { raw: true, role: 'heading', mt: 't2', fontWeight: '700', textAlign: 'center' } as const;

/**
 * With events on 2024-03-10 and 2024-03-02, the first heading has the year, the month and the day,
 * the second only the day.
 */
const DayHeading = ({ year, month, title }: { year?: string; month?: string; title: string }) => (
  <Container>
    {year && (
      <Text {...period} fontSize="xl">
        {year}
      </Text>
    )}
    {month && (
      <Text {...period} fontSize="lg">
        {month}
      </Text>
    )}
    <Text raw py="t2" color="gray.600">
      {title}
    </Text>
  </Container>
);

/**
 * Imitates the loaded list: a centered bar in the place of the first period heading, then three
 * days of two events each.
 */
const ShimmerEventsHistory = () => (
  <Container gap="t4" pt="t2">
    <Shimmer width={150} height={25} style={{ alignSelf: 'center' }} />
    <ShimmerEventsDay />
    <ShimmerEventsDay />
    <ShimmerEventsDay />
  </Container>
);

const ShimmerEventsDay = () => (
  <Container gap="t2">
    <Shimmer width={200} height={20} delay={LAG} />
    <ShimmerPointsEvent />
    <ShimmerPointsEvent />
  </Container>
);

/**
 * Copies the padding, radius and row layout of a real event. On a narrow card only the left bar
 * shrinks, as the points do not give way to a long title.
 */
const ShimmerPointsEvent = () => (
  <Card flexDirection="row" justifyContent="space-between" p="t3" borderRadius={8}>
    <Shimmer width={170} height={20} delay={LAG} style={{ flexShrink: 1 }} />
    <Shimmer width={100} height={25} delay={LAG} />
  </Card>
);
