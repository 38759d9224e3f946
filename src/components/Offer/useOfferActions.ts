/*
 * Toggles the favourite state of an offer's product. A press goes through the login gate, is
 * reported to analytics and then reaches `send`, which updates the cache optimistically and calls
 * the server. Presses from a "tag" take the way through `turn`, which changes local state first.
 */
import { useState } from 'react';
import { useUpdateFavoriteStatusMutation } from '@/api';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { useLoggedinAction } from '@/components/LoginGate/useLoggedinAction';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import type { OfferRecord } from './cardType';
import { changeOffer } from './records';

/**
 * The timeout is set inside the frame callback, so it resolves after that frame's own work and the
 * heart can be painted before what follows.
 */
const afterNextFrame = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));

/** Marks the offer's product as a favourite, or no longer. The heart turns at once. */
export function useOfferActions({ id, favorited, group_id: groupId, sku }: OfferRecord) {
  const { sendEventToMixPanel } = useMixPanel();
  const { showSnackbar } = useSnackBar();
  const [updateStatus] = useUpdateFavoriteStatusMutation({
    onError: () => showSnackbar(translate('screen.favorites.error'), 'danger'),
  });
  // The touched state while the record lags behind; undefined lets the record decide. It's an
  // object, so that two touches with the same outcome can still be told apart.
  const [ahead, setAhead] = useState<{ favorite: boolean }>();
  const isFavorite = ahead ? ahead.favorite : Boolean(favorited);

  const send = (favorite: boolean) =>
    void updateStatus({
      variables: { favorite, groupId, sku },
      context: { debounceKey: `updateFavoriteStatus-${id}` },
      optimisticResponse: {
        updateProductFavoriteStatus: { __typename: 'ProductFavoriteStatus', favorited: favorite, success: true },
      },
      // Runs for the optimistic response and again for the real one. If the call fails, the
      // optimistic change is rolled back.
      update: (cache, { data }) => {
        const answer = data?.updateProductFavoriteStatus;
        if (answer?.success) changeOffer(cache, id, { favorited: answer.favorited });
      },
    });

  /** The touched heart turns a frame ahead of the record, for which every list that holds the offer is read anew. */
  const turn = async (favorite: boolean) => {
    const touch = { favorite };
    setAhead(touch);
    await afterNextFrame();
    send(favorite);
    await afterNextFrame();
    // After a second quick touch, `last` is that touch's object, so the first one leaves it alone
    // and the heart doesn't flip back.
    setAhead((last) => (last === touch ? undefined : last));
  };

  const handleFavoritePress = useLoggedinAction((origin: 'tag' | 'menu') => {
    sendEventToMixPanel({ eventName: EEventName.FAVORITE_OFFER, args: { origin } });
    if (origin === 'tag') void turn(!isFavorite);
    else send(!isFavorite);
  });
  return { isFavorite, handleFavoritePress };
}
