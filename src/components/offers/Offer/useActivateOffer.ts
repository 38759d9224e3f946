import { useActivateSaleMutation } from '@/api';
import { showPending } from '@/client/pending';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSnackBar } from '@/hooks/useSnackBar';
import type { OfferRecord } from './cardType';
import { changeOffers } from './records';

/**
 * Activates an offer, which requires a login. It shows as activated at once; if the request fails, that's reverted and
 * the shopper is told.
 */
export function useActivateOffer({ id, activated, activated_at }: OfferRecord, onActivate?: () => void) {
  const { showUnexpectedError } = useSnackBar();
  const [activateSale] = useActivateSaleMutation({ onError: showUnexpectedError });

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
