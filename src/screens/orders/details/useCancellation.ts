/*
 * Holds the form for the cancellation reason and the mutation that sends it. The cached order is
 * marked at once as requested and no longer cancelable, before the server answers. A failure
 * undoes that mark and shows an error, while a success closes the sheet through onDone and leads
 * home.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import { object, string } from 'yup';
import { useCancelOrderMutation } from '@/api';
import { useNavigator } from '@/hooks/useNavigator';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';

/**
 * Limits the input in ReorderConfirmSheet as well as the schema below.
 */
export const MAX_REASON_LENGTH = 500;

/**
 * Trimming comes first, so a reason of three spaces is empty and fails as required. The messages
 * are functions, so they are translated when validation runs and not when the module loads.
 */
const reasonSchema = object({
  description: string()
    .trim()
    .required(() => translate('screen.order_history.cancel_order.validation.required'))
    .max(MAX_REASON_LENGTH, () => translate('screen.order_history.cancel_order.validation.max')),
});

/** Requests the cancellation of an order. The typed reason is kept for as long as the screen is open. */
export function useCancellation(orderId: string, onDone: () => void) {
  const navigation = useNavigation();
  const { navigateHome } = useNavigator();
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  const { control, getValues } = useForm({
    mode: 'onChange',
    defaultValues: { description: '' },
    resolver: yupResolver(reasonSchema),
  });

  const [cancel] = useCancelOrderMutation({
    optimisticResponse: { cancelOrder: { __typename: 'MessageResponse', message: 'success' } },
    // Runs twice on success, first with the optimistic response and then with the real one. Apollo
    // drops the first write if the mutation fails.
    update: (cache) =>
      void cache.modify({
        id: cache.identify({ __typename: 'Order', id: orderId }),
        fields: { orderCancelable: () => false, requestCancelDate: () => new Date().toISOString() },
      }),
    onError: showUnexpectedError,
    onCompleted: () => {
      showSnackbar(translate('screen.order_history.cancel_order.snackbar_confirm', { id: orderId }), 'success');
      onDone();
      // A shopper who has opened another screen meanwhile stays there.
      if (navigation.isFocused()) navigateHome();
    },
  });

  return {
    reasonForm: control,
    // Takes the text as typed, because the schema trims only the copy it validates.
    cancel: () => cancel({ variables: { orderId, description: getValues('description') } }),
  };
}
