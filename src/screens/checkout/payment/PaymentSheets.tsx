/*
 * Connects the sheets of the payment step to the shared state. They are all rendered all the time,
 * and `sheet` decides which one is open, while the pressed method or card supplies the content.
 * Confirming a payment passes what the sheet collected to `payWith`; confirming a deletion runs
 * the provider's removal. A sheet doesn't close itself on confirming: the provider does that, and
 * `isSaving` or `isDeleting` shows the progress until then.
 */
import { useForm } from 'react-hook-form';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Input } from '@/components/Input/Input';
import { Text } from '@/components/Text/Text';
import { useSnackBar } from '@/hooks/useSnackBar';
import { useCart } from '@/state/cart/CartContext';
import { translate } from '@/translations';
import { currency } from '@/utils/currency';
import { CardFormSheet } from './card/CardFormSheet';
import { SavedCardConfirmBottomSheet, SavedCardDeleteBottomSheet } from './card/SavedCardSheets';
import { changeAmount } from './changeAmount';
import { usePaymentMethod } from './PaymentMethodProvider';

/** The sheets of the payment step. Only one is open at a time. */
export function PaymentSheets() {
  // `online` and `savedCard` are undefined until something is pressed, hence the fallbacks in the
  // props and the checks before `payWith`.
  const { sheet, close, online, savedCard, payWith, isSaving, isDeleting, onConfirmSavedCardDeletion } =
    usePaymentMethod();
  // A new card passes on the records that its form built. A saved card is sent as its id together
  // with the security code and installments from its own sheet.
  return (
    <>
      <ChangePaymentSheet />
      <InfoPaymentOfflineSheet />
      <CardFormSheet
        open={sheet === 'card'}
        type={online?.name === 'credit_card' ? 'credit_card' : 'debit_card'}
        installments={online?.installments}
        saveCardEnabled={online?.saveCardEnabled}
        saving={isSaving}
        onClose={() => close('card')}
        onConfirm={(records) => online && payWith({ online, ...records })}
      />
      <SavedCardConfirmBottomSheet
        isOpen={sheet === 'useSavedCard'}
        installments={online?.installments ?? 1}
        saving={isSaving}
        onClose={() => close('useSavedCard')}
        onConfirm={(details) =>
          online && savedCard && payWith({ online, tokenizedCard: { id: savedCard.id, ...details } })
        }
      />
      <SavedCardDeleteBottomSheet
        isOpen={sheet === 'deleteSavedCard'}
        saving={isDeleting}
        onClose={() => close('deleteSavedCard')}
        onConfirm={onConfirmSavedCardDeletion}
      />
    </>
  );
}

function ChangePaymentSheet() {
  const { sheet, close, offline, payWith, isSaving } = usePaymentMethod();
  const total = useCart().cartData?.checkOutTotalValueWithShipping;
  const { showSnackbar } = useSnackBar();
  // The form has no rules of its own; the typed text is read and judged in `confirm`.
  const { control, getValues } = useForm({ defaultValues: { value: '' } });

  const confirm = () => {
    const changeFor = changeAmount(getValues('value'), total);
    // An undefined amount means that the text doesn't work with this total; the sheet stays open
    // for another try. The comparison is with undefined and not a test for truth, so an amount of
    // 0 would still reach `payWith`.
    if (changeFor === undefined) showSnackbar(translate('screen.checkout.payment_method.smaller_change'), 'warning');
    else if (offline) payWith({ offline, changeFor });
  };

  return (
    <BottomSheetNew
      open={sheet === 'change'}
      onClose={() => close('change')}
      title="screen.checkout.payment_method.change_payment_form_title"
    >
      <Text mb="t1" lineHeight={18}>
        screen.checkout.payment_method.change_payment_form_description
      </Text>
      <Text fontSize="lg" fontWeight="600" lineHeight={22} mb="t2" i18nProps={{ total: currency(total) }}>
        screen.checkout.payment_method.total_order
      </Text>
      <Input
        bottomSheet
        control={control}
        name="value"
        testID="changePaymentInput"
        label="screen.checkout.payment_method.change_payment_form_label"
        mask="CURRENCY"
        keyboardType="number-pad"
        maxLength={15}
        onSubmitEditing={confirm}
      />
      <Button loading={isSaving} onPress={confirm}>
        screen.checkout.payment_method.change_payment_form_save
      </Button>
    </BottomSheetNew>
  );
}

/**
 * Shows the method's own message before it is chosen. No `changeFor` is passed, so the provider
 * sends 0.
 */
function InfoPaymentOfflineSheet() {
  const { sheet, close, offline, payWith, isSaving } = usePaymentMethod();
  return (
    <BottomSheetNew
      open={sheet === 'info'}
      onClose={() => close('info')}
      title="screen.checkout.payment_method.payment_info_title"
    >
      <Text raw fontSize="md" mb="t6">
        {offline?.message}
      </Text>
      <Button loading={isSaving} onPress={() => offline && payWith({ offline })}>
        screen.checkout.payment_method.payment_offline_info_button
      </Button>
    </BottomSheetNew>
  );
}
