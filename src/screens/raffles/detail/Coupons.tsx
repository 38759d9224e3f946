/*
 * Shows the shopper's raffle numbers as a grid of tiles, under a fixed header with their count, a
 * date and the limit per person. The data comes from the raffle detail context, whose provider
 * skips the numbers query for guests; they see the login prompt here instead. The grid, its
 * placeholder and the tiles take their size from the same hook, so they stay in step when the font
 * scale changes.
 */
import { useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Grid } from '@/components/Grid/Grid';
import { FixedHeader } from '@/components/Screen/FixedHeader';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { Text } from '@/components/Text/Text';
import { NotLoggedIn } from '@/components/consumer/NotLoggedIn/NotLoggedIn';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { readingColumn } from '@/theme';
import { dateHelper } from '@/utils/dateHelper';
import { NoTickets } from '../NoTickets';
import { useRaffleDetail } from './RaffleDetailProvider';

/** Returns the size of a number's tile, which grows with the font size. */
function useTileSize() {
  // At a font scale of 1 a tile is 105 by 42, at a scale of 2 it is 210 by 84.
  const { fontScale } = useWindowDimensions();
  return { width: 105 * fontScale, height: 42 * fontScale };
}

/** The shopper's lucky numbers. */
export function Coupons() {
  const { raffleDetails, luckyNumbers: numbers, luckyNumbersStates } = useRaffleDetail();
  const { isLoggedIn } = useConsumer();
  const { width } = useWindowDimensions();
  // The grid's column count follows from this width: with a window of 390, a reading column at
  // least as wide and a font scale of 1, it is floor((390 - 24) / (105 + 8)) = 3. At a scale of 2
  // it is floor(366 / 218) = 1, and Math.max keeps one column when not even a single tile fits.
  const tile = useTileSize();
  // This return has to stay below the hooks, because React needs them in the same order when the
  // shopper logs in while the screen is open.
  if (!isLoggedIn) return <NotLoggedIn type="screen" bgStatusBar="client.primary.backgroundColor" />;

  // A missing limit, or a limit of 0, hides its line in the header.
  const limit = raffleDetails?.max_numbers_per_person;
  const date = dateHelper.formatFromString(numbers[0]?.created_at);
  return (
    <FixedHeader
      header={
        <Container alignItems="center" p="t4" gap="t1">
          <Text alternative role="heading" fontSize="3xl" fontWeight="700" color="client.primary.backgroundColor">
            screen.raffle.coupons.title
          </Text>
          {numbers.length > 0 && (
            <Text fontSize="md" textAlign="center" i18nProps={{ totalCoupons: numbers.length }}>
              screen.raffle.coupons.total_coupons
            </Text>
          )}
          {date ? (
            <Text fontSize="xs" color="gray.600" i18nProps={{ date }}>
              screen.raffle.coupons.last_update
            </Text>
          ) : null}
          {limit ? (
            <Text color="gray.700" textAlign="center" i18nProps={{ limit }}>
              screen.raffle.coupons.limit_coupons
            </Text>
          ) : null}
        </Container>
      }
    >
      <Grid
        {...luckyNumbersStates}
        tabIndex={0}
        columns={Math.max(1, Math.floor((Math.min(width, readingColumn.maxWidth) - 24) / (tile.width + 8)))}
        maxWidth={readingColumn.maxWidth}
        px="t4"
        pb="t10"
        gap="t2"
        items={numbers}
        // A coupon is the receipt of a purchase, which can earn several numbers.
        keyExtractor={({ coupon_id, number }) => `${coupon_id} ${number}`}
        renderItem={({ number }) => <Coupon number={number} />}
        placeholder={<Shimmer {...tile} style={{ alignSelf: 'center' }} />}
        empty={
          <NoTickets
            title="screen.raffle.coupons.empty_list.title"
            subtitle="screen.raffle.coupons.empty_list.subtitle"
          />
        }
      />
    </FixedHeader>
  );
}

/**
 * With a large font the tile can be wider than its column, so maxWidth holds it back. The hidden
 * overflow clips the filled strip on the left to the rounded corners.
 */
const Coupon = ({ number }: { number: string }) => (
  <Container
    {...useTileSize()}
    maxWidth="100%"
    alignSelf="center"
    flexDirection="row"
    alignItems="center"
    overflow="hidden"
    borderRadius={6}
    border="1px solid client.primary.backgroundColor"
  >
    <Container alignSelf="stretch" justifyContent="center" px="t1" bg="client.primary.backgroundColor">
      <Text raw fontSize="xs" color="white">
        Nº
      </Text>
    </Container>
    <Text raw flex={1} fontWeight="600" textAlign="center">
      {number}
    </Text>
  </Container>
);
