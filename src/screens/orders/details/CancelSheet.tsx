/*
 * Asks for a reason in a bottom sheet and sends the cancellation of an order. The form validates
 * on each change and unlocks the confirm button, which runs the mutation. A success updates the
 * cached order, shows a message, closes the sheet and goes home; anything else shows an error and
 * leaves the sheet open.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useForm, useFormState } from 'react-hook-form';
import { object, string } from 'yup';
import { useCancelOrderMutation } from '@/api';
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Input } from '@/components/Input/Input';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { ConfirmButtons } from './ConfirmButtons';

/**
 * Shared by the schema and the input's `maxLength`, so that both enforce the same limit.
 */
const LONGEST_REASON = 500;

/**
 * Trimming comes before the required check, so a reason of spaces only counts as empty. The
 * messages are functions, so they are translated when validation runs and not when the module
 * loads.
 */
const reasonSchema = object({
  description: string()
    .trim()
    .required(() => translate('screen.order_history.cancel_order.validation.required'))
    .max(LONGEST_REASON, () => translate('screen.order_history.cancel_order.validation.max')),
});

/** Asks the store to cancel an order. The reason stays as typed for as long as the screen is open. */
export function CancelSheet({ orderId, open, onClose }: { orderId: string; open: boolean; onClose: () => void }) {
  const { navigateHome } = useNavigator();
  const { showSnackbar } = useSnackBar();
  const { control, getValues } = useForm({
    mode: 'onChange',
    defaultValues: { description: '' },
    resolver: yupResolver(reasonSchema),
  });
  // Subscribes to validity, which starts out false for the empty reason and so keeps the confirm
  // button disabled.
  const { isValid } = useFormState({ control });

  const [cancel] = useCancelOrderMutation({
    optimisticResponse: { cancelOrder: { __typename: 'MessageResponse', message: 'success' } },
    // Runs first with the optimistic answer and again with the real one. Apollo drops the
    // optimistic write when the real answer or an error arrives, so a refused cancellation makes
    // the order cancelable again.
    update: (cache, { data }) => {
      if (data?.cancelOrder?.message !== 'success') return;
      // Edits the cached order in place, so screens reading these fields from the cache change
      // without a refetch.
      cache.modify({
        id: cache.identify({ __typename: 'Order', id: orderId }),
        fields: { orderCancelable: () => false, requestCancelDate: () => new Date().toISOString() },
      });
    },
    onError: () => showSnackbar(translate('errors.unexpected'), 'danger'),
    // A request that went through can still be a refusal: any message but `success` is shown as
    // the error, with a general text when it is empty or absent.
    onCompleted: ({ cancelOrder: answer }) => {
      if (answer?.message !== 'success')
        return showSnackbar(answer?.message || translate('errors.unexpected'), 'danger');
      showSnackbar(translate('screen.order_history.cancel_order.snackbar_confirm', { id: orderId }), 'success');
      onClose();
      navigateHome();
    },
  });
  // Reads the reason at the moment of confirming, so typing needs no extra state here.
  const [confirm, loading] = useSingleRun(() =>
    cancel({ variables: { orderId, description: getValues('description') } }),
  );

  return (
    <BottomSheetNew open={open} onClose={onClose} title="screen.order_history.cancel_order.title">
      <ScrollView keyboardShouldPersistTaps="handled">
        <Text fontSize="md" textAlign="center" mb="t4">
          screen.order_history.cancel_order.text
        </Text>
        <Input
          bottomSheet
          required
          multiline
          characterCount
          control={control}
          name="description"
          label="screen.order_history.cancel_order.label.reason"
          placeholder={translate('screen.order_history.cancel_order.placeholder')}
          accessibilityLabel={translate('screen.order_history.cancel_order.accessibility')}
          testID="cancelOrderDescriptionInput"
          maxLength={LONGEST_REASON}
          height={200}
        />
        <ConfirmButtons
          no="screen.order_history.cancel_order.cancel"
          yes="screen.order_history.cancel_order.confirm"
          color="danger.color"
          disabled={!isValid}
          loading={loading}
          onNo={onClose}
          onYes={confirm}
        />
      </ScrollView>
    </BottomSheetNew>
  );
}
