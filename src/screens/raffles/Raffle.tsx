/*
 * Lists raffles as banners that can be pressed. The provider supplies the raffles, the states of
 * the list and the press handler. The screen passes the first two to the list, and each banner
 * fetches the handler from the context itself. While loading, two shimmering blocks stand in for
 * banners, and an empty list shows the animated tickets.
 */
import type { GetRecentAndOngoingRafflesQuery } from '@/api/types.generated';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Card } from '@/components/Card/Card';
import { Container } from '@/components/Container/Container';
import { List } from '@/components/List/List';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { LAG } from '@/components/Shimmer/clock';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useFeaturedTitleColor } from '@/theme';
import { dateHelper } from '@/utils/dateHelper';
import { NoTickets } from './NoTickets';
import { Banner, PictureOverlay } from './Picture';
import { RaffleProvider, useRaffle } from './RaffleProvider';

/**
 * The query's type allows null entries in the list. A banner needs a real raffle, so null is taken
 * out of the type.
 */
type RaffleSummary = NonNullable<GetRecentAndOngoingRafflesQuery['getRecentAndOngoingRaffles'][number]>;

/**
 * The provider has to be a separate component above the screen, because the screen itself reads
 * the context.
 */
export const Raffle = () => (
  <RaffleProvider>
    <RaffleScreen />
  </RaffleProvider>
);

function RaffleScreen() {
  const { raffles, states } = useRaffle();

  // The title's color comes from a hook called inside this JSX. An early return above it would
  // change the number of hooks between renders, which React doesn't allow. In the list, `states`
  // is spread first, so the props written after it win over any of the same name.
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
        {...states}
        px="t4"
        pb="t6"
        gap="t4"
        initialNumToRender={4}
        testID="raffles"
        items={raffles}
        keyExtractor={({ _id }) => _id}
        renderItem={(raffle) => <RaffleBanner raffle={raffle} />}
        placeholder={[0, LAG].map((delay) => (
          <ShimmerBanner key={delay} delay={delay} />
        ))}
        empty={<NoTickets title="screen.raffle.empty_list.title" subtitle="screen.raffle.empty_list.subtitle" />}
      />
    </ListScreen>
  );
}

/**
 * Each block brings its own bottom margin of 16, so two of them take up 2 × (250 + 16) = 532. The
 * second starts later by `LAG`.
 */
const ShimmerBanner = ({ delay }: { delay: number }) => (
  <Shimmer delay={delay} height={250} style={{ width: '100%', marginBottom: 16, borderRadius: 8 }} />
);

function RaffleBanner({ raffle }: { raffle: RaffleSummary }) {
  // These fields can be missing: without a title its text is empty, and without a start date the
  // whole date line is left out.
  const { title, start_date, banner_url, status } = raffle;
  const { onBannerClick } = useRaffle();
  // Only the status 'FINISHED' darkens the picture and labels it. Such a banner can still be
  // pressed, since the handler gets the raffle whatever its status. The title is data and not a
  // translation key, hence `raw`.
  return (
    <Touchable accessibilityLabel={undefined} pressedOpacity={0.8} onPress={() => onBannerClick(raffle)}>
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
            <PictureOverlay bg="rgba(0, 0, 0, 0.67)">
              <Text fontSize="xl" fontWeight="700" color="white">
                screen.raffle.finished_label
              </Text>
            </PictureOverlay>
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
