import { useActivateSaleMutation } from '@/api';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSnackBar } from '@/hooks/useSnackBar';
import type { OfferRecord } from './cardType';
import { changeOffer } from './records';

/** Shows the offer as activated at once; a refusal takes that back and says so. Without a login it leads there. */
export function useActivateOffer({ id, activated, activated_at }: OfferRecord, onActivate?: () => void) {
  const { tellUnexpected } = useSnackBar();
  const [activateSale] = useActivateSaleMutation({
    onCompleted: ({ activateSale: isAccepted }) => isAccepted || tellUnexpected(),
    onError: tellUnexpected,
  });

  const activate = useLoggedinAction(() => {
    const changes = { activated: true, activated_at: new Date().toISOString() };
    void activateSale({
      variables: { id },
      optimisticResponse: { activateSale: true },
      update: (cache, { data }) => {
        if (data?.activateSale) changeOffer(cache, id, changes);
      },
    });
    onActivate?.();
  });
  return { activate, activated, activated_at };
}
