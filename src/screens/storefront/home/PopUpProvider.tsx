/*
 * Picks the pop-up to show and shares it, with its handlers, through a context. Each completed
 * response puts the first notification that isn't in the persisted list of closed ones into the
 * state. Closing clears the state and adds the id to that list, so later responses pass over it.
 */
import { useState, type ReactNode } from 'react';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { HomeNotificationType, useHomeNotificationsQuery } from '@/api';
import type { HomeNotificationsQuery } from '@/api/types.generated';
import { closedPopUpsReactiveVar as closedPopUps } from '@/client/local/persistedVariables';
import { useActionLink } from '@/hooks/useActionLink';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import { requiredContext } from '@/utils/requiredContext';

type HomeNotification = NonNullable<HomeNotificationsQuery['homeNotifications']>[number];

export const [PopUpContext, usePopUp] = requiredContext<{
  currentPopUpOpen?: HomeNotification;
  /**
   * Clearing through this setter hides the pop-up without recording it as closed, so a later
   * response can show it again.
   */
  setCurrentPopUpOpen: (notification: HomeNotification | undefined) => void;
  /** Closes it for good on this device. */
  handleClose: () => void;
  handlePopUpPress: () => void;
}>('PopUpProvider');

/** The store's first pop-up that hasn't been closed on this device yet. The next one waits for the next response. */
export function PopUpProvider({ children }: { children: ReactNode }) {
  const storeId = useConsumer().favoriteStore?.ecommerceId;
  const openAction = useActionLink();
  const { sendEventToMixPanel } = useMixPanel();
  const [currentPopUpOpen, setCurrentPopUpOpen] = useState<HomeNotification>();

  useHomeNotificationsQuery({
    variables: { type: HomeNotificationType.POPUP, storeId },
    skip: !storeId,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    isRetried: false,
    // If "a" has been closed and the response holds "a", "b" and "c", "b" is chosen. If all have
    // been closed, find returns undefined and nothing shows.
    onCompleted: ({ homeNotifications }) =>
      setCurrentPopUpOpen(homeNotifications?.find(({ ecommerceId }) => !closedPopUps().includes(ecommerceId ?? ''))),
    onError: (error) => {
      console.log('No pop-up:', error);
      setCurrentPopUpOpen(undefined);
    },
  });

  // The constant keeps this render's pop-up, so its id is still at hand after the state is
  // cleared. The list is replaced by a new array, because a reactive variable only notifies its
  // readers of a new reference.
  const handleClose = () => {
    setCurrentPopUpOpen(undefined);
    if (currentPopUpOpen) closedPopUps([...closedPopUps(), currentPopUpOpen.ecommerceId ?? '']);
  };
  // A press also counts as closing, so the same pop-up doesn't return after its action.
  const handlePopUpPress = () => {
    openAction(currentPopUpOpen?.action);
    handleClose();
    sendEventToMixPanel({ eventName: EEventName.POPUP_CLICK });
  };
  return (
    <PopUpContext value={{ currentPopUpOpen, setCurrentPopUpOpen, handleClose, handlePopUpPress }}>
      {children}
    </PopUpContext>
  );
}
