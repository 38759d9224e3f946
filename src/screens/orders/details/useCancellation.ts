import { yupResolver } from '@hookform/resolvers/yup';
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { object, string } from 'yup';
import { useCancelOrderMutation } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';

export const LONGEST_REASON = 500;

const reasonSchema = object({
  description: string()
    .trim()
    .required(() => translate('screen.order_history.cancel_order.validation.required'))
    .max(LONGEST_REASON, () => translate('screen.order_history.cancel_order.validation.max')),
});

/** Asks the store to cancel an order. The reason stays as typed for as long as the screen is open. */
export function useCancellation(orderId: string, onDone: () => void) {
  const navigation = useNavigation();
  const { navigateHome } = useNavigator();
  const { showSnackbar, tellUnexpected } = useSnackBar();
  const { control, getValues } = useForm({
    mode: 'onChange',
    defaultValues: { description: '' },
    resolver: yupResolver(reasonSchema),
  });

  const [cancel] = useCancelOrderMutation({
    optimisticResponse: { cancelOrder: { __typename: 'MessageResponse', message: 'success' } },
    update: (cache) =>
      void cache.modify({
        id: cache.identify({ __typename: 'Order', id: orderId }),
        fields: { orderCancelable: () => false, requestCancelDate: () => new Date().toISOString() },
      }),
    onError: tellUnexpected,
    onCompleted: () => {
      showSnackbar(translate('screen.order_history.cancel_order.snackbar_confirm', { id: orderId }), 'success');
      onDone();
      // A shopper who has opened another screen meanwhile stays there.
      if (navigation.isFocused()) navigateHome();
    },
  });

  return {
    reasonForm: control,
    cancel: () => cancel({ variables: { orderId, description: getValues('description') } }),
  };
}
