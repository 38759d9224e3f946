/*
 * Toggles a favourite in two steps: a pending change shows the new state at once, then the
 * server's answer goes into the cache for all offers of the product. If the request fails, the
 * pending change is dropped and a message appears.
 */
import { useUpdateFavoriteStatusMutation } from '@/api';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { showPending } from '@/client/pending';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import type { OfferRecord } from './cardType';
import { changeOffers, offersOfProduct, productKey } from './records';

/** Adds the offer's product to the favourites, or removes it. The heart changes at once. */
export function useOfferActions(offer: OfferRecord) {
  const { group_id: groupId, sku } = offer;
  const { sendEventToMixPanel } = useMixPanel();
  const { showSnackbar } = useSnackBar();
  const [updateStatus] = useUpdateFavoriteStatusMutation({
    onError: () => showSnackbar(translate('screen.favorites.error'), 'danger'),
  });
  const isFavorite = Boolean(offer.favorited);

  const send = (favorite: boolean) => {
    const hide = showPending(offersOfProduct(offer), { favorited: favorite });
    // The debounce key comes from the product, so presses on two offers of the same product share
    // it.
    void updateStatus({
      variables: { favorite, groupId, sku },
      context: { debounceKey: `updateFavoriteStatus-${productKey(offer)}` },
      // Writes what the server answered, not what was asked for. The offers are looked up again,
      // since more of them may have arrived in the meantime.
      update: (cache, { data }) => {
        const result = data?.updateProductFavoriteStatus;
        if (result) changeOffers(cache, offersOfProduct(offer), { favorited: result.favorited });
      },
    }).finally(hide);
  };

  const handleFavoritePress = useLoggedinAction((origin: 'tag' | 'menu') => {
    sendEventToMixPanel({ eventName: EEventName.FAVORITE_OFFER, args: { origin } });
    send(!isFavorite);
  });
  return { isFavorite, handleFavoritePress };
}
