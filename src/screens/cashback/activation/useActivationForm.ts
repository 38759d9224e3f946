import { useState } from 'react';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useActivateUserCashbackMutation } from '@/api';
import { useLeave } from '@/hooks/useLeave';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { useBalanceChange } from '../useBalanceChange';
import { activationSchema, afterTyping, amountText, stringValueToNumber } from './amount';

/** The amount to activate, at first all that is available, and its way to the back end. */
export function useActivationForm(available: number) {
  const leave = useLeave();
  const { showSnackbar } = useSnackBar();
  const { sendEventToMixPanel } = useMixPanel();
  const settle = useBalanceChange();
  const [activate] = useActivateUserCashbackMutation({ onError: () => {} });
  const [whole] = useState(amountText(available));
  const [value, setValue] = useState(whole);
  const [isTouched, setIsTouched] = useState(false);
  const error = activationSchema(available)(value);

  const [submit, isSubmitting] = useSingleRun(async () => {
    setIsTouched(true);
    if (error) return;
    const { data, error: failure } = await activate({
      variables: { amount: stringValueToNumber(value) },
      // Takes the place of the hook's event, which counts all that is activated by now.
      onCompleted: ({ activateUserCashback }) =>
        activateUserCashback && sendEventToMixPanel({ eventName: EEventName.CASHBACK_ACTIVATE, args: { value } }),
    });
    // The session has ended meanwhile.
    if (!data && !failure) return;
    const isDone = await settle(data?.activateUserCashback);
    leave();
    if (isDone) showSnackbar(translate('screen.cashback_activation.activation_success'), 'success');
    else showSnackbar(translate('screen.cashback_activation.activation_error'), 'danger');
  });

  const form = {
    value,
    // The answer lowers the available amount before the modal closes.
    error: isTouched && !isSubmitting ? error : undefined,
    isSubmitting,
    touch: () => setIsTouched(true),
    change(typed: string) {
      if (isSubmitting) return;
      setValue(afterTyping(value, typed));
      setIsTouched(true);
    },
    reset: () => setValue(whole),
  };
  return [form, submit] as const;
}
