import { useRef, useState } from 'react';
import { useActiveVoucherQuery, useVouchersQuery } from '@/api';
import type { VouchersQuery } from '@/api/types.generated';
import { hasFailed, isAwaited } from '@/client/firstLoad';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Grid } from '@/components/Grid/Grid';
import { NegativeScreen } from '@/components/NegativeScreen/NegativeScreen';
import { ListScreen } from '@/components/Screen/ListScreen';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useNavigator } from '@/hooks/useNavigator';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { ActiveVoucher } from './ActiveVoucher';
import { BalanceHeader } from './BalanceHeader';
import { ConfirmCancelSheet } from './ConfirmCancelSheet';
import { Voucher } from './Voucher';
import { useGlobalPoints } from './useGlobalPoints';

type Offered = NonNullable<VouchersQuery['vouchers'][number]>;

function usePoints() {
  const { isLoggedIn } = useConsumer();
  const balance = useGlobalPoints();
  const { onError } = balance;
  const offered = useVouchersQuery({ notifyOnNetworkStatusChange: true, onError });
  const active = useActiveVoucherQuery({ skip: !isLoggedIn, onError });
  const wasShown = useRef(false);

  const refresh = () => {
    void offered.refetch();
    if (!isLoggedIn) return;
    void balance.onRefreshPoints();
    void active.refetch();
  };

  useOnFocus(() => {
    // At first the queries have just left by themselves.
    if (wasShown.current) refresh();
    wasShown.current = true;
  }, [isLoggedIn]);

  const activeVoucher = active.data?.activeVoucher;
  // One voucher at a time: none is offered until it's known that none is active.
  const mayTrade = !isLoggedIn || (active.data && !activeVoucher);
  const vouchers = mayTrade ? (offered.data?.vouchers.filter((voucher) => voucher !== null) ?? []) : [];

  return {
    balance,
    activeVoucher,
    vouchers,
    isLoading: vouchers.length === 0 && (offered.loading || (Boolean(isLoggedIn) && isAwaited(active))),
    isFailed: !activeVoucher && (hasFailed(offered) || hasFailed(active)),
    refresh,
  };
}

export function Points() {
  const { balance, activeVoucher, vouchers, isLoading, isFailed, refresh } = usePoints();
  const [isConfirming, setIsConfirming] = useState(false);

  return (
    <ListScreen
      bgStatusBar="client.primary.backgroundColor"
      Footer={
        activeVoucher && (
          <ConfirmCancelSheet voucher={activeVoucher} open={isConfirming} onClose={() => setIsConfirming(false)} />
        )
      }
    >
      <BalanceHeader main balance={balance} />
      <Grid
        columns={2}
        maxWidth={488}
        px="t4"
        pb="t10"
        items={vouchers}
        keyExtractor={({ _id }) => _id}
        renderItem={(voucher) => (
          <Container gap="t2" pb="t2">
            <Voucher voucher={voucher} />
            <ActivateButton voucher={voucher} total={balance.total} />
          </Container>
        )}
        loading={isLoading}
        placeholder={<Shimmer height={148} style={{ width: '100%', borderRadius: 8 }} />}
        failure={isFailed ? <TryAgain onPress={refresh} /> : undefined}
        empty={
          activeVoucher ? (
            <ActiveVoucher voucher={activeVoucher} onCancel={() => setIsConfirming(true)} />
          ) : (
            <NegativeScreen
              bg="transparent"
              iconProps={{ icon: 'ticket', size: '8xl' }}
              title="screen.points_main.empty_list.title"
              subtitle="screen.points_main.empty_list.subtitle"
            />
          )
        }
        onRefresh={refresh}
      />
    </ListScreen>
  );
}

function ActivateButton({ voucher, total }: { voucher: Offered; total?: number }) {
  const { isLoggedIn } = useConsumer();
  const { push } = useNavigator();
  const { _id: id, points, money, expires_at } = voucher;
  const trade = useLoggedinAction(() =>
    push('voucher_activation', { id, points: String(points), money: String(money), expiration: expires_at ?? '' }),
  );
  const isShort = total !== undefined && total < points;

  return (
    <Button
      testID="activate_voucher"
      variant="primary"
      size="sm"
      px="t1"
      disabled={isShort || (isLoggedIn && total === undefined)}
      color={isShort ? 'gray.600' : undefined}
      onPress={trade}
    >
      {isShort ? 'component.voucher.activate_button_disabled' : 'component.voucher.activate_button'}
    </Button>
  );
}
