import { useState } from 'react';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useActivateUserCashbackMutation } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { activationSchema, afterTyping, amountText, stringValueToNumber } from './amount';

/** The form for the amount to activate. It starts with everything that's available. */
export function useActivationForm(available: number) {
  const { back } = useNavigator();
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const { sendEventToMixPanel } = useMixPanel();
  const [activate] = useActivateUserCashbackMutation();
  const [initialText] = useState(amountText(available));
  const [value, setValue] = useState(initialText);
  const [isTouched, setIsTouched] = useState(false);
  const error = activationSchema(available)(value);

  const [submit, isSubmitting] = useSingleRun(async () => {
    setIsTouched(true);
    if (error) return;
    await activate({
      variables: { amount: stringValueToNumber(value) },
      onCompleted() {
        // This callback replaces the hook's own, whose event would report everything that is activated by now.
        sendEventToMixPanel({ eventName: EEventName.CASHBACK_ACTIVATE, args: { value } });
        back();
        showSnackbar(translate('screen.cashback_activation.activation_success'), 'success');
      },
      onError(failure) {
        back();
        showUnexpectedError(failure, 'screen.cashback_activation.activation_error');
      },
    });
  });

  const form = {
    value,
    // The response lowers the available amount before the modal closes.
    error: isTouched && !isSubmitting ? error : undefined,
    isSubmitting,
    touch: () => setIsTouched(true),
    change(typed: string) {
      if (isSubmitting) return;
      setValue(afterTyping(value, typed));
      setIsTouched(true);
    },
    reset: () => setValue(initialText),
  };
  return [form, submit] as const;
}
