/*
 * One bottom sheet serves two questions, whether to reorder and whether to cancel. The sheet model
 * in the details context picks the texts and the colour, and goes back to handleConfirm when the
 * shopper agrees. A cancellation also asks for a reason, whose form belongs to useCancellation and
 * reaches this sheet through the context.
 */
import { useFormState } from 'react-hook-form';
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Input } from '@/components/Input/Input';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';
import { ESheetModel, useOrderDetails } from './OrderDetailsContext';
import { MAX_REASON_LENGTH } from './useCancellation';

/**
 * The keys are the values of the sheet model. A model without an entry here would make the
 * destructuring in the component throw.
 */
const confirmations = {
  REBUY: {
    title: 'screen.order_history.reorder.rebuy_products',
    text: 'screen.order_history.reorder.confirm_description_sheet',
    cancelLabel: 'component.button.no',
    confirmLabel: 'component.button.yes',
    color: 'success.color',
  },
  CANCEL: {
    title: 'screen.order_history.cancel_order.title',
    text: 'screen.order_history.cancel_order.text',
    cancelLabel: 'screen.order_history.cancel_order.cancel',
    confirmLabel: 'screen.order_history.cancel_order.confirm',
    color: 'danger.color',
  },
} as const;

/** Asks for confirmation before an order is reordered or cancelled. */
export function ReorderConfirmSheet() {
  const { sheetModel, isOpenConfirmSheet, handleCloseSheet, handleConfirm, sheetLoading, reasonForm } =
    useOrderDetails();
  // Subscribes this component to the validity of a form that is created elsewhere. Without the
  // subscription, typing a reason wouldn't render the sheet again and the confirm button would
  // keep its old state.
  const { isValid } = useFormState({ control: reasonForm });
  const { title, text, cancelLabel, confirmLabel, color } = confirmations[sheetModel];
  const needsReason = sheetModel === ESheetModel.cancelOrder;
  // The reason is empty and therefore invalid during a reorder as well, so validity counts for a
  // cancellation only. Otherwise a reorder could not be confirmed.
  const disabled = needsReason && !isValid;

  return (
    <BottomSheetNew open={isOpenConfirmSheet} onClose={handleCloseSheet} title={title}>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Text fontSize="md" textAlign="center" mb={needsReason ? 't4' : 't6'}>
          {text}
        </Text>
        {needsReason && (
          <Input
            bottomSheet
            required
            multiline
            characterCount
            control={reasonForm}
            name="description"
            label="screen.order_history.cancel_order.label.reason"
            placeholder={translate('screen.order_history.cancel_order.placeholder')}
            accessibilityLabel={translate('screen.order_history.cancel_order.accessibility')}
            testID="cancelOrderDescriptionInput"
            maxLength={MAX_REASON_LENGTH}
            height={200}
          />
        )}
      </ScrollView>
      <Container flexDirection="row" gap="t2" mt="t2">
        <Button flex={1} variant="cancel" color="black" testID="delete" onPress={handleCloseSheet}>
          {cancelLabel}
        </Button>
        <Button
          flex={1}
          bgColor={color}
          color={disabled ? 'gray.500' : 'white'}
          testID="edit"
          disabled={disabled}
          loading={sheetLoading}
          onPress={() => handleConfirm(sheetModel)}
        >
          {confirmLabel}
        </Button>
      </Container>
    </BottomSheetNew>
  );
}
