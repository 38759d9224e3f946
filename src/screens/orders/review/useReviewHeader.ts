import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { lastPendingOrderReviewDismissReactiveVar } from '@/client/local/persistedVariables';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { translate } from '@/translations';

/** Closing the shop's own question by the header puts it off for a while. */
export function useReviewHeader(orderId: string, openByHome: boolean) {
  const navigation = useNavigation();
  const putOff = () => lastPendingOrderReviewDismissReactiveVar({ orderId, dismissDate: Date.now() });
  useModalHeader(openByHome ? undefined : () => navigation.goBack(), putOff);
  useLayoutEffect(() => {
    navigation.setOptions({ title: translate(`screen.order_review.${openByHome ? 'title_open_by_home' : 'title'}`) });
  }, [navigation, openByHome]);
}
