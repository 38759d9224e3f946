import { useActivateSaleMutation } from '@/api';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import type { OfferRecord } from './cardType';
import { changeOffer } from './records';
import { useAhead } from './useAhead';

/** Shows the offer as activated at once; a refusal takes that back. Without a login it leads there. */
export function useActivateOffer(offer: OfferRecord, onActivate?: () => void) {
  const [activateSale] = useActivateSaleMutation({ onError: () => {} });
  const [ahead, showAhead] = useAhead();
  const { id, activated, activated_at } = { ...offer, ...ahead };

  const activate = useLoggedinAction(() => {
    const changes = { activated: true, activated_at: new Date().toISOString() };
    void showAhead(changes, () =>
      activateSale({
        variables: { id },
        optimisticResponse: { activateSale: true },
        update: (cache, { data }) => {
          if (data?.activateSale) changeOffer(cache, id, changes);
        },
      }),
    );
    onActivate?.();
  });
  return { activate, activated, activated_at };
}
