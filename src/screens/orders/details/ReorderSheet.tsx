/*
 * Asks whether to put an order's products into the cart again, and sends the mutation on a yes. If
 * no product has changed, a success message and the cart follow at once. If some have,
 * ProductChangesSheet opens with them instead, and the success message waits for its confirmation.
 */
import { CART_QUERY, useAddOrderItemsToCartMutation } from '@/api';
import { serverMessage } from '@/client/operations';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { ProductChangesSheet } from '@/components/cart/ProductChangesSheet/ProductChangesSheet';
import { Text } from '@/components/Text/Text';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { ConfirmButtons } from './ConfirmButtons';

/** Puts an order's products into the cart again, and tells what has changed about them since. */
export function ReorderSheet({ orderId: id, open, onClose }: { orderId: string; open: boolean; onClose: () => void }) {
  const { navigate } = useNavigator();
  const { showSnackbar } = useSnackBar();
  // Shared by both ways to succeed: straight after the response, or as actionAfterConfirm of the
  // sheet with the changes.
  const tellSuccess = () =>
    showSnackbar(translate('screen.order_history.reorder.confirm_description_snackbar', { id }), 'success');
  const onError = (error?: unknown) => showSnackbar(serverMessage(error) ?? translate('errors.unexpected'), 'danger');

  const [reorder, { data }] = useAddOrderItemsToCartMutation({
    variables: { id },
    refetchQueries: [CART_QUERY],
    onError,
    onCompleted: ({ addOrderItemsToCart: answer }) => {
      if (!answer) return onError();
      onClose();
      // The question is closed by now, so the sheet with the changes doesn't have to compete with
      // it. Success isn't announced yet, because the shopper hasn't confirmed the changes.
      if (answer.changedReBuyItems?.length) return;
      tellSuccess();
      navigate('cart');
    },
  });
  const [confirm, loading] = useSingleRun(reorder);
  // Read from the mutation's result and not from a state of its own, so the second sheet appears
  // as soon as the response is in. Null and an empty list both leave it out.
  const changes = data?.addOrderItemsToCart?.changedReBuyItems;

  return (
    <>
      <BottomSheetNew open={open} onClose={onClose} title="screen.order_history.reorder.rebuy_products">
        <Text fontSize="md" textAlign="center" mb="t8">
          screen.order_history.reorder.confirm_description_sheet
        </Text>
        <ConfirmButtons
          no="component.button.no"
          yes="component.button.yes"
          color="success.color"
          loading={loading}
          onNo={onClose}
          onYes={confirm}
        />
      </BottomSheetNew>
      {changes?.length ? (
        <ProductChangesSheet rebuyChangedCartItems={changes} actionAfterConfirm={tellSuccess} />
      ) : null}
    </>
  );
}
