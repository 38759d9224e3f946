import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { HomeNotificationType, useHomeNotificationsQuery } from '@/api';
import type { HomeNotificationsQuery } from '@/api/types.generated';
import { closedPopUpsReactiveVar as closedPopUps } from '@/client/local/persistedVariables';
import { seldom } from '@/components/Deferred/seldom';
import { useActionLink } from '@/hooks/useActionLink';
import { useConsumer } from '@/state/consumer/ConsumerContext';

type Notice = NonNullable<HomeNotificationsQuery['homeNotifications']>[number];

const PopUp = seldom(() => import('./PopUp').then(({ PopUp }) => PopUp));

/** The store's first notice that this device hasn't closed yet. The next one waits for the next answer. */
export function PopUpComponent() {
  const storeId = useConsumer().favoriteStore?.ecommerceId;
  const openAction = useActionLink();
  const { sendEventToMixPanel } = useMixPanel();
  const isFocused = useIsFocused();
  const [notice, setNotice] = useState<Notice>();

  useHomeNotificationsQuery({
    variables: { type: HomeNotificationType.POPUP, storeId },
    skip: !storeId,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    onCompleted: ({ homeNotifications }) =>
      setNotice(homeNotifications?.find(({ ecommerceId }) => !closedPopUps().includes(ecommerceId ?? ''))),
    onError: (error) => {
      console.log('No pop-up:', error);
      setNotice(undefined);
    },
  });
  if (!notice?.image || !isFocused) return null;

  const close = () => {
    setNotice(undefined);
    closedPopUps([...closedPopUps(), notice.ecommerceId ?? '']);
  };
  const follow = () => {
    openAction(notice.action);
    close();
    sendEventToMixPanel({ eventName: EEventName.POPUP_CLICK });
  };
  return <PopUp image={notice.image} onPress={follow} onClose={close} onError={() => setNotice(undefined)} />;
}
