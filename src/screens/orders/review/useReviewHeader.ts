import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { lastPendingOrderReviewDismissReactiveVar } from '@/client/local/persistedVariables';
import { useModalHeader } from '@/components/ModalScreen/useModalHeader';
import { translate } from '@/translations';

/** If the shop's home opened the review, closing it with the header button postpones the prompt for a week. */
export function useReviewHeader(orderId: string, openByHome: boolean) {
  const navigation = useNavigation();
  const postpone = () => lastPendingOrderReviewDismissReactiveVar({ orderId, dismissDate: Date.now() });
  useModalHeader(openByHome ? undefined : () => navigation.goBack(), postpone);
  useLayoutEffect(() => {
    navigation.setOptions({ title: translate(`screen.order_review.${openByHome ? 'title_open_by_home' : 'title'}`) });
  }, [navigation, openByHome]);
}
