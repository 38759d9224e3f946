import { useState } from 'react';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useActivateBenefitMutation, useBenefitInWalletQuery, useFirstWalletBenefitQuery } from '@/api';
import type { BenefitInWalletQuery } from '@/api/types.generated';
import { outcomeOf } from '@/client/operations';
import { isInitialLoading } from '@/client/queryProgress';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCouponWatch } from '../useCouponWatch';

export type Coupon = NonNullable<BenefitInWalletQuery['benefitInWallet']>;

type EActivateState =
  'Loading' | 'Idle' | 'ChangeRequested' | 'Submitting' | 'Success' | 'ConfirmInactivation' | 'Inactivated' | 'Fail';

/**
 * A coupon and the state of its activation. The mutation's "success" only means that the back end will make the change:
 * the coupon's status tells when it's done.
 */
export function useCouponActivation(id: string, inactivation: boolean) {
  const { sendEventToMixPanel } = useMixPanel();
  const { showUnexpectedError } = useSnackBar();
  const [state, setState] = useState<EActivateState>(inactivation ? 'ConfirmInactivation' : 'Idle');
  const [isDeactivationPending, setIsDeactivationPending] = useState(false);
  const [isUsed, setIsUsed] = useState(false);
  const details = useBenefitInWalletQuery({ variables: { benefitInWalletId: id }, fetchPolicy: 'no-cache' });
  const coupon = details.data?.benefitInWallet;
  // A refresh may bring the change before the watch does.
  const [wasActive, setWasActive] = useState(false);
  if (coupon?.active && !wasActive) setWasActive(true);
  const first = useFirstWalletBenefitQuery({ fetchPolicy: 'cache-and-network' }).data?.walletBenefits?.items[0];
  const [toggle] = useActivateBenefitMutation();
  // For analytics. A deactivation may run before the details have loaded, but its coupon is also the wallet's first.
  const trackedCoupon = coupon ?? (first?.benefitId === id ? first : undefined);
  const isActivating = state === 'Submitting';

  useCouponWatch(id, {
    skip: !(isActivating || (state === 'Idle' && wasActive) || (state === 'Inactivated' && isDeactivationPending)),
    // The till may redeem a coupon between two polls, so that it never shows as active.
    hasChanged: ({ active, consumedAt }) =>
      isActivating ? active || Boolean(consumedAt && !coupon?.consumedAt) : !active || Boolean(consumedAt),
    onChange: ({ consumedAt }) => {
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
          args: { 'coupon id': trackedCoupon?.id, value: trackedCoupon?.value },
        }),
      onError(error) {
        if (outcomeOf(error) !== 'lost') return setState('Fail');
        // The outcome is unknown. Back on the previous step, the next press finds out.
        setState((current) => (current === 'Success' ? current : state));
        showUnexpectedError(error);
      },
    }),
  );

  const activate = () => {
    setState('Submitting');
    syncToggleActivation(true);
  };

  return {
    state: state === 'Idle' && isInitialLoading({ ...details, data: coupon }) ? 'Loading' : state,
    coupon,
    /** Redeemed at the till: it can't be activated again. */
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
