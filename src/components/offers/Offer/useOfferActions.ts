import { useUpdateFavoriteStatusMutation } from '@/api';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useLoggedinAction } from '@/components/consumer/LoginGate/useLoggedinAction';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import type { OfferRecord } from './cardType';
import { changeOffer } from './records';
import { useAhead } from './useAhead';

/** Marks the offer's product as a favourite, or no longer. The heart turns at once. */
export function useOfferActions({ id, favorited, group_id: groupId, sku }: OfferRecord) {
  const { sendEventToMixPanel } = useMixPanel();
  const { showSnackbar } = useSnackBar();
  const [updateStatus] = useUpdateFavoriteStatusMutation({
    onError: () => showSnackbar(translate('screen.favorites.error'), 'danger'),
  });
  const [ahead, showAhead] = useAhead();
  const isFavorite = Boolean(ahead ? ahead.favorited : favorited);

  const send = (favorite: boolean) =>
    void updateStatus({
      variables: { favorite, groupId, sku },
      context: { debounceKey: `updateFavoriteStatus-${id}` },
      optimisticResponse: {
        updateProductFavoriteStatus: { __typename: 'ProductFavoriteStatus', favorited: favorite, success: true },
      },
      update: (cache, { data }) => {
        const answer = data?.updateProductFavoriteStatus;
        if (answer?.success) changeOffer(cache, id, { favorited: answer.favorited });
      },
    });

  const handleFavoritePress = useLoggedinAction((origin: 'tag' | 'menu') => {
    sendEventToMixPanel({ eventName: EEventName.FAVORITE_OFFER, args: { origin } });
    if (origin === 'tag') void showAhead({ favorited: !isFavorite }, () => send(!isFavorite));
    else send(!isFavorite);
  });
  return { isFavorite, handleFavoritePress };
}
