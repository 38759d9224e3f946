/*
 * Lists the vouchers on offer under the points balance, or shows the active voucher if there is
 * one. The outer provider holds the balance and the inner one the vouchers, the refresh and the
 * cancellation; the screen only lays out what they return. Pressing an offer's button leads on to
 * the activation screen, with the voucher's data as route parameters.
 */
import { useWindowDimensions } from 'react-native';
import type { VouchersQuery } from '@/api/types.generated';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Grid } from '@/components/Grid/Grid';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useNavigator } from '@/hooks/useNavigator';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { ActiveVoucher } from './ActiveVoucher';
import { ConfirmCancelSheet } from './ConfirmCancelSheet';
import { GlobalPointsProvider, useGlobalPoints } from './GlobalPointsProvider';
import { Header } from './Header';
import { PointsProvider, usePoints } from './PointsProvider';
import { Voucher } from './Voucher';

/**
 * The query's list may contain nulls; the provider filters them out, so the grid works with this
 * type.
 */
type OfferedVoucher = NonNullable<VouchersQuery['vouchers'][number]>;

/**
 * The order of the providers matters: `PointsProvider` itself calls `useGlobalPoints`, which
 * requires the outer one.
 */
export const Points = () => (
  <GlobalPointsProvider>
    <PointsProvider>
      <PointsScreen />
    </PointsProvider>
  </GlobalPointsProvider>
);

function PointsScreen() {
  const { width, fontScale } = useWindowDimensions();
  const { activeVoucher, vouchers, loadingVouchers, isFailed, onRefreshScreen } = usePoints();

  // An active voucher is drawn through the grid's `empty` slot, because the provider returns no
  // offers while one is active. As for the columns, a width of 360 at font scale 1 gives two; at
  // scale 1.5 it counts as 240, which is below 270 and gives one.
  return (
    <ListScreen
      bgStatusBar="client.primary.backgroundColor"
      fixedHeader={<Header main />}
      Footer={<ConfirmCancelSheet />}
    >
      <Grid
        // With too few points no button is focusable, but the keyboard must still scroll the list.
        tabIndex={0}
        // With large text, a voucher needs the whole width.
        columns={width / fontScale < 270 ? 1 : 2}
        maxWidth={488 * fontScale}
        px="t4"
        pb="t10"
        items={vouchers}
        keyExtractor={({ _id }) => _id}
        renderItem={(voucher) => (
          <Container gap="t2" pb="t2">
            <Voucher voucher={voucher} />
            <ActivateButton voucher={voucher} />
          </Container>
        )}
        loading={loadingVouchers}
        placeholder={<Shimmer height={148} style={{ width: '100%', borderRadius: 8 }} />}
        failure={isFailed ? <TryAgain onPress={onRefreshScreen} /> : undefined}
        empty={
          activeVoucher ? (
            <ActiveVoucher />
          ) : (
            <NegativeScreen
              bg="transparent"
              iconProps={{ icon: 'ticket', size: '8xl' }}
              title="screen.points_main.empty_list.title"
              subtitle="screen.points_main.empty_list.subtitle"
            />
          )
        }
        onRefresh={onRefreshScreen}
      />
    </ListScreen>
  );
}

function ActivateButton({ voucher }: { voucher: OfferedVoucher }) {
  const { total } = useGlobalPoints();
  const { isLoggedIn } = useConsumer();
  const { push } = useNavigator();
  const { _id: id, points, money, expires_at } = voucher;
  // Route parameters are passed as strings. A voucher of 500 points with neither money nor expiry
  // is sent as "500", "0" and "", so the receiver has to read an empty expiration as none.
  const openActivation = useLoggedinAction(() =>
    push('voucher_activation', { id, points: String(points), money: String(money ?? 0), expiration: expires_at ?? '' }),
  );
  // An unknown balance isn't too low.
  const hasTooFewPoints = total !== undefined && total < points;

  // With a total of 80, a voucher of 100 points is disabled and labelled as too expensive. A
  // customer whose balance is still unknown gets a disabled button with the usual label. For a
  // guest it stays enabled, so that the press can reach the login step of `useLoggedinAction`.
  return (
    <Button
      testID="activate_voucher"
      variant="primary"
      size="sm"
      px="t1"
      disabled={hasTooFewPoints || (isLoggedIn && total === undefined)}
      color={hasTooFewPoints ? 'gray.600' : undefined}
      onPress={openActivation}
    >
      {hasTooFewPoints ? 'component.voucher.activate_button_disabled' : 'component.voucher.activate_button'}
    </Button>
  );
}
