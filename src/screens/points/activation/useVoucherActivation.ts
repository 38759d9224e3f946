/*
 * Collects what a voucher activation needs in one hook: the voucher from the route's params, the
 * chosen unit, the two sheets and the confirmation. Its state is local, so two components that
 * call it would each have their own selection and sheets.
 */
import { useState } from 'react';
import { useActivateVoucherMutation } from '@/api';
import type { UnitFragment } from '@/api/types.generated';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { translate } from '@/translations';
import { calendarDay } from '@/utils/calendarDay';
import { failureText } from '../wording';

/** The voucher of the route, the unit where it shall count, and the trade. */
export function useVoucherActivation() {
  const { id, points, money, expiration } = useNavigator<'voucher_activation'>().params;
  const { favoriteUnit } = useConsumer();
  const { showSnackbar } = useSnackBar();
  // Later changes of the favorite don't reach this state, which takes it only on the first render.
  const [selectedUnit, setSelectedUnit] = useState<UnitFragment | null | undefined>(favoriteUnit);
  const [showUnitSheet, setShowUnitSheet] = useState(!favoriteUnit);
  const [showSuccessSheet, setShowSuccessSheet] = useState(false);
  const [activate] = useActivateVoucherMutation({
    // A completed request isn't enough: if activateVoucher is empty, the shopper gets the failure
    // message and the success sheet stays closed.
    onCompleted: ({ activateVoucher }) =>
      activateVoucher ? setShowSuccessSheet(true) : showSnackbar(failureText(), 'danger'),
    onError: (error) => showSnackbar(failureText(error), 'danger'),
  });

  // Both ids must be there before anything is sent; otherwise a warning appears and the sheets
  // stay as they are.
  const [confirm, isSending] = useSingleRun(async () => {
    const unitId = selectedUnit?.id_erp;
    if (id && unitId) await activate({ variables: { id, unitId } });
    else showSnackbar(translate('errors.unexpected'), 'warning');
  });

  return {
    voucher: { points: Number(points) || 0, money: Number(money) || 0, lastDay: calendarDay(expiration) },
    selectedUnit,
    setSelectedUnit,
    showUnitSheet,
    setShowUnitSheet,
    showSuccessSheet,
    setShowSuccessSheet,
    confirm,
    isSending,
  };
}
