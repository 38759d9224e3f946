import { useActivateSaleMutation } from '@/api';
import { useLoggedinAction } from '@/components/LoginGate/useLoggedinAction';
import type { OfferRecord } from './cardType';
import { changeOffer } from './records';

/** Shows the offer as activated at once; a refusal takes that back. Without a login it leads there. */
export function useActivateOffer({ id }: OfferRecord, onActivate?: () => void) {
  const [activateSale] = useActivateSaleMutation({ onError: () => {} });

  return useLoggedinAction(() => {
    const activated_at = new Date().toISOString();
    void activateSale({
      variables: { id },
      optimisticResponse: { activateSale: true },
      update: (cache, { data }) => {
        if (data?.activateSale) changeOffer(cache, id, { activated: true, activated_at });
      },
    });
    onActivate?.();
  });
}
