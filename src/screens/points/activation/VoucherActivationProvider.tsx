/*
 * Holds the state of the voucher activation screen and shares it through a context. The voucher
 * comes from the route's params and the unit starts as the shopper's favorite. Confirming sends
 * both ids; success opens a sheet, while an error is shown as a message and leaves the selection
 * as it was, so the shopper can confirm again.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';
import { useActivateVoucherMutation } from '@/api';
import type { UnitFragment } from '@/api/types.generated';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { calendarDay } from '@/utils/calendarDay';
import { requiredContext } from '@/utils/requiredContext';
import { useRefreshPoints } from '../useRefreshPoints';

/** Provides the voucher from the route's params, the unit in which it will be valid, and its activation. */
function useActivation() {
  const navigation = useNavigation();
  const { params, back } = useNavigator<'voucher_activation'>();
  const { id, points, money, expiration } = params;
  const { favoriteUnit } = useConsumer();
  const { showFailure, showUnexpectedWarning } = useSnackBar();
  const refreshPoints = useRefreshPoints();
  // The favorite is only the starting value: if it changes while this screen is open, the
  // selection stays.
  const [selectedUnit, onChangeSelectedUnit] = useState<UnitFragment | null | undefined>(favoriteUnit);
  // Without a favorite there is nothing to confirm yet, so the sheet for choosing a unit starts
  // open.
  const [showUnitSheet, onToggleUnitSheetOpen] = useState(!favoriteUnit);
  const [showSuccessSheet, onToggleSuccessSheetOpen] = useState(false);
  const [activate] = useActivateVoucherMutation({
    onCompleted: () => onToggleSuccessSheetOpen(true),
    onError: showFailure,
  });

  // useSingleRun keeps a double tap from sending the activation twice, and isSending tells the
  // view that one is under way.
  const [onConfirmActivation, isSending] = useSingleRun(async () => {
    const unitId = selectedUnit?.id_erp;
    // An empty id counts as missing too. The mutation is never sent with half of its variables.
    if (!id || !unitId) return showUnexpectedWarning();
    await activate({ variables: { id, unitId } });
    // If the shopper left before the response arrived, the points screen has loaded the old balance.
    if (!navigation.isFocused()) void refreshPoints();
  });

  // Params that aren't numeric become 0 instead of NaN: points "1250" gives 1250, "abc" gives 0.
  return {
    activatingVoucher: { points: Number(points) || 0, money: Number(money) || 0, lastDay: calendarDay(expiration) },
    selectedUnit,
    onChangeSelectedUnit,
    showUnitSheet,
    onToggleUnitSheetOpen,
    showSuccessSheet,
    onToggleSuccessSheetOpen,
    onCancelClick: back,
    onConfirmActivation,
    isSending,
  };
}

export const [VoucherActivationContext, useVoucherActivation] =
  requiredContext<ReturnType<typeof useActivation>>('VoucherActivationProvider');

export const VoucherActivationProvider = ({ children }: { children: ReactNode }) => (
  <VoucherActivationContext value={useActivation()}>{children}</VoucherActivationContext>
);
