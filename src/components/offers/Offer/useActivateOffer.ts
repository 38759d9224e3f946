import { useActivateSaleMutation } from '@/api';
import { showPending } from '@/client/pending';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSnackBar } from '@/hooks/useSnackBar';
import type { OfferRecord } from './cardType';
import { changeOffers } from './records';

/** Shows the offer as activated at once; a refusal takes that back and says so. Without a login it leads there. */
export function useActivateOffer({ id, activated, activated_at }: OfferRecord, onActivate?: () => void) {
  const { tellUnexpected } = useSnackBar();
  const [activateSale] = useActivateSaleMutation({ onError: tellUnexpected });

  const activate = useLoggedinAction(() => {
    const changes = { activated: true, activated_at: new Date().toISOString() };
    const hide = showPending([id], changes);
    void activateSale({
      variables: { id },
      update: (cache) => changeOffers(cache, [id], changes),
    }).finally(hide);
    onActivate?.();
  });
  return { activate, activated, activated_at };
}
