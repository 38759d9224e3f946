import { useGetRecentAndOngoingRafflesQuery } from '@/api';
import type { GetRecentAndOngoingRafflesQuery } from '@/api/types.generated';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { listStates, refreshStates } from '@/components/List/queryStates';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { LAG } from '@/components/Shimmer/clock';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useNavigator } from '@/hooks/useNavigator';
import { useWarnOfFailure } from '@/hooks/useWarnOfFailure';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { useFeaturedTitleColor } from '@/theme';
import { dateHelper } from '@/utils/dateHelper';
import { NoTickets } from './NoTickets';
import { Banner, Veil } from './Picture';

type RaffleSummary = NonNullable<GetRecentAndOngoingRafflesQuery['getRecentAndOngoingRaffles'][number]>;

/** The recent and ongoing raffles of the shopper's unit. */
export function Raffle() {
  const unit_id = useConsumer().favoriteUnit?.id_erp ?? '';
  const query = useGetRecentAndOngoingRafflesQuery({
    variables: { unit_id },
    fetchPolicy: 'no-cache',
    skip: !unit_id,
    onError: useWarnOfFailure(),
  });

  return (
    <ListScreen backgroundColor="white" bgStatusBar="client.primary.backgroundColor">
      <Text
        alternative
        role="heading"
        py="t4"
        fontSize="3xl"
        fontWeight="500"
        textAlign="center"
        color={useFeaturedTitleColor()}
      >
        screen.raffle.title
      </Text>
      <List
        {...listStates(query)}
        {...(unit_id ? refreshStates(query) : undefined)}
        px="t4"
        pb="t6"
        gap="t4"
        initialNumToRender={4}
        testID="raffles"
        items={query.data?.getRecentAndOngoingRaffles.filter((raffle) => raffle !== null)}
        keyExtractor={({ _id }) => _id}
        renderItem={(raffle) => <RaffleBanner raffle={raffle} />}
        placeholder={[0, LAG].map((delay) => (
          <Shimmer
            key={delay}
            delay={delay}
            height={250}
            style={{ width: '100%', marginBottom: 16, borderRadius: 8 }}
          />
        ))}
        empty={<NoTickets title="screen.raffle.empty_list.title" subtitle="screen.raffle.empty_list.subtitle" />}
      />
    </ListScreen>
  );
}

function RaffleBanner({ raffle: { _id: id, title, start_date, banner_url, status } }: { raffle: RaffleSummary }) {
  const { navigate } = useNavigator();
  return (
    <Touchable accessibilityLabel={undefined} pressedOpacity={0.8} onPress={() => navigate('raffle_detail', { id })}>
      <Card p="t0" bg="client.primary.backgroundColor" borderRadius={8} overflow="hidden" shadowProps={{ blur: 4 }}>
        <Container px="t4" py="t3">
          <Text raw fontSize="md" fontWeight="700" color="client.primary.color">
            {title?.toUpperCase()}
          </Text>
          {start_date ? (
            <Text fontSize="xs" color="client.primary.color" i18nProps={{ date: dateHelper.convert(start_date) }}>
              screen.raffle.date
            </Text>
          ) : null}
        </Container>
        <Banner url={banner_url}>
          {status === 'FINISHED' && (
            <Veil bg="rgba(0, 0, 0, 0.67)">
              <Text fontSize="xl" fontWeight="700" color="white">
                screen.raffle.finished_label
              </Text>
            </Veil>
          )}
        </Banner>
        <Container bg="white" flexDirection="row" alignItems="center" justifyContent="space-between" px="t4" py="t3">
          <Text fontWeight="600">screen.raffle.see_raffle</Text>
          <AwesomeIcon icon="chevron-right" size="sm" />
        </Container>
      </Card>
    </Touchable>
  );
}
