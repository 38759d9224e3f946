import { useState } from 'react';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useActivateBenefitMutation, useBenefitInWalletQuery, useFirstWalletBenefitQuery } from '@/api';
import type { BenefitInWalletQuery } from '@/api/types.generated';
import { outcomeOf } from '@/client/operations';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCouponWatch } from '../useCouponWatch';

export type Coupon = NonNullable<BenefitInWalletQuery['benefitInWallet']>;

type EActivateState =
  'Loading' | 'Idle' | 'ChangeRequested' | 'Submitting' | 'Success' | 'ConfirmInactivation' | 'Inactivated' | 'Fail';

/** A coupon and where its activation stands. "success" only starts a change: the coupon's status tells when it's done. */
export function useCouponActivation(id: string, inactivation: boolean) {
  const { sendEventToMixPanel } = useMixPanel();
  const { tellUnexpected } = useSnackBar();
  const [state, setState] = useState<EActivateState>(inactivation ? 'ConfirmInactivation' : 'Idle');
  const [isDeactivationPending, setIsDeactivationPending] = useState(false);
  const [isUsed, setIsUsed] = useState(false);
  const details = useBenefitInWalletQuery({
    variables: { benefitInWalletId: id },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });
  const coupon = details.data?.benefitInWallet;
  const first = useFirstWalletBenefitQuery({ fetchPolicy: 'cache-and-network' }).data?.walletBenefits?.items[0];
  const [toggle] = useActivateBenefitMutation();
  // A deactivation needn't wait for the details: its coupon is the wallet's first.
  const named = coupon ?? (first?.benefitId === id ? first : undefined);
  const isActivating = state === 'Submitting';

  useCouponWatch(id, {
    skip: !(isActivating || (state === 'Idle' && coupon?.active) || (state === 'Inactivated' && isDeactivationPending)),
    // The till may take a coupon between two answers.
    isNews: ({ active, consumedAt }) =>
      isActivating ? active || Boolean(consumedAt && !coupon?.consumedAt) : !active || Boolean(consumedAt),
    onNews: ({ consumedAt }) => {
      setIsDeactivationPending(false);
      setIsUsed(Boolean(consumedAt));
      setState(isActivating ? 'Success' : 'Inactivated');
    },
  });

  const [syncToggleActivation] = useSingleRun((active: boolean) =>
    toggle({
      variables: { benefitId: id, active },
      onCompleted: () =>
        sendEventToMixPanel({
          eventName: active ? EEventName.COUPON_ACTIVATED : EEventName.COUPON_DEACTIVATED,
          args: { 'coupon id': named?.id, value: named?.value },
        }),
      onError(error) {
        if (outcomeOf(error) !== 'lost') return setState('Fail');
        // Where nobody knows what became of it, the next press finds out.
        setState((shown) => (shown === 'Success' ? shown : state));
        tellUnexpected(error);
      },
    }),
  );

  const activate = () => {
    setState('Submitting');
    syncToggleActivation(true);
  };

  return {
    state: state === 'Idle' && details.loading ? 'Loading' : state,
    coupon,
    /** The till has taken it: it can't be activated again. */
    isUsed,
    retry: details.refetch,
    activate,
    askToActivate: () => (first?.active && first.benefitId !== id ? setState('ChangeRequested') : activate()),
    keepActiveCoupon: () => setState('Idle'),
    deactivate() {
      setState('Inactivated');
      setIsDeactivationPending(true);
      syncToggleActivation(false);
    },
  };
}
