import { useEffect, useEffectEvent, useState } from 'react';
import { selectedFlagIdReactiveVar } from '@/client/local/persistedVariables';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';

/** Nobody waits longer to leave than this. */
const PATIENCE = 1000;

/** Shows the app in another retailer's colours until the choice is made or given up. */
export function usePreview() {
  const { configuration, refetchConfig } = useApp();
  const { showSnackbar } = useSnackBar();
  const [pending, setPending] = useState(0);
  const shownId = configuration?.retailerFlagId;
  // Without a choice the back end takes one by itself.
  const [firstId] = useState(shownId);

  const show = async (retailerFlagId: string | null) => {
    setPending((count) => count + 1);
    try {
      await refetchConfig({ retailerFlagId });
    } catch {
      showSnackbar(translate('errors.unexpected'), 'danger');
    }
    setPending((count) => count - 1);
  };

  const end = async () => {
    const selectedId = selectedFlagIdReactiveVar();
    if (shownId === (selectedId ?? firstId)) return;
    await Promise.race([show(selectedId), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  };

  const endOnLeaving = useEffectEvent(() => void end());
  useEffect(() => () => endOnLeaving(), []);

  return {
    show: (retailerFlagId: string) => void (retailerFlagId !== shownId && show(retailerFlagId)),
    end,
    isLoading: pending > 0,
  };
}
