import { useRef, useState, type ReactNode } from 'react';
import { ACTIVE_VOUCHER_QUERY, useActiveVoucherQuery, useCancelActiveVoucherMutation, useVouchersQuery } from '@/api';
import type { ActiveVoucherQuery } from '@/api/types.generated';
import { cacheAccess } from '@/client/cache';
import { hasFailed, isInitialLoading } from '@/client/queryProgress';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';
import { useGlobalPoints } from './GlobalPointsProvider';
import { useRefreshPoints } from './useRefreshPoints';

/** Provides the vouchers on offer, or the active one and its cancellation. */
function useVouchers() {
  const { isLoggedIn } = useConsumer();
  const { onError } = useGlobalPoints();
  const { showSnackbar, showFailure } = useSnackBar();
  const onRefreshScreen = useRefreshPoints();
  const offered = useVouchersQuery({ notifyOnNetworkStatusChange: true, onError });
  const active = useActiveVoucherQuery({ skip: !isLoggedIn, onError });
  const activeVoucher = active.data?.activeVoucher;
  const wasShown = useRef(false);

  useOnFocus(() => {
    // When the screen opens, the queries run by themselves.
    if (wasShown.current) void onRefreshScreen();
    wasShown.current = true;
  }, [isLoggedIn]);

  const [showConfirmCancelSheet, onToggleConfirmCancelSheetOpen] = useState(false);
  // Closes the confirmation once its voucher has ended, for whatever reason: it mustn't reappear for the next one.
  if (showConfirmCancelSheet && !activeVoucher) onToggleConfirmCancelSheetOpen(false);

  const [cancel] = useCancelActiveVoucherMutation({
    onCompleted() {
      onToggleConfirmCancelSheetOpen(false);
      // It's cancelled, even if the refresh fails.
      cacheAccess.writeQuery(ACTIVE_VOUCHER_QUERY, { activeVoucher: null } as ActiveVoucherQuery);
      void onRefreshScreen();
      showSnackbar(translate('screen.points_main.cancelation_success'), 'success');
    },
    onError: showFailure,
  });
  const [onConfirmCancelVoucher, isCancelling] = useSingleRun(() => cancel());

  // Only one voucher can be active at a time: none is offered until it's known that none is active.
  const canActivate = !isLoggedIn || (active.data && !activeVoucher);
  const vouchers = canActivate ? (offered.data?.vouchers.filter((voucher) => voucher !== null) ?? []) : [];

  return {
    vouchers,
    activeVoucher,
    loadingVouchers: vouchers.length === 0 && (offered.loading || isInitialLoading(active)),
    isFailed: !activeVoucher && (hasFailed(offered) || hasFailed(active)),
    onRefreshScreen,
    showConfirmCancelSheet,
    onToggleConfirmCancelSheetOpen,
    onConfirmCancelVoucher,
    isCancelling,
  };
}

export const [PointsContext, usePoints] = requiredContext<ReturnType<typeof useVouchers>>('PointsProvider');

export const PointsProvider = ({ children }: { children: ReactNode }) => (
  <PointsContext value={useVouchers()}>{children}</PointsContext>
);
