/*
 * Provides the sheets for a saved card: one confirms paying with it, the other removing it. Both
 * leave the work to the parent, which gets the answer through `onConfirm`, controls `isOpen` and
 * reports progress with `saving`. Only the first has a form; its values go to the parent after
 * passing the schema.
 */
import { yupResolver } from '@hookform/resolvers/yup';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { BottomSheet } from '@/components/BottomSheet/BottomSheet';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { useOnSessionEnd } from '@/hooks/useOnSessionEnd';
import { installmentsOf, parserInstallments, savedCardConfirmSchema } from './cardRules';
import { Picker, SecurityCodeInput } from './fields';

interface SheetProps {
  isOpen: boolean;
  saving: boolean;
  onClose: () => void;
}

interface ConfirmProps extends SheetProps {
  /**
   * The highest number on offer. The number that was chosen comes back in the details of
   * `onConfirm`.
   */
  installments: number;
  onConfirm: (details: { securityCode: string; installments: number }) => void;
}

/** Asks for what isn't saved with a card: its security code and the installments. */
export function SavedCardConfirmBottomSheet({ isOpen, saving, installments, onClose, onConfirm }: ConfirmProps) {
  // The installments are held as a translated label, so the default is made with the same function
  // as the options and matches the first of them.
  const { control, handleSubmit, resetField } = useForm({
    defaultValues: { cvv: '', installments: parserInstallments(1) },
    mode: 'all',
    resolver: yupResolver(savedCardConfirmSchema),
  });
  useOnSessionEnd(() => resetField('cvv'));
  // The cleanup exists only for an open sheet, so it runs on closing or unmounting. It empties the
  // security code, while the chosen installments stay.
  useEffect(() => (isOpen ? () => resetField('cvv') : undefined), [isOpen, resetField]);
  // `installmentsOf` turns the chosen label back into a number, so the parent never deals with
  // translated text.
  const confirm = handleSubmit((values) =>
    onConfirm({ securityCode: values.cvv, installments: installmentsOf(values.installments) }),
  );

  return (
    <BottomSheet
      scrollable
      open={isOpen}
      onClose={onClose}
      snapPoints={['100%']}
      title="screen.checkout.payment_method.saved_credit_card_title"
    >
      <SecurityCodeInput control={control} name="cvv" testID="cardFormCvvInput" />
      <Picker control={control} name="installments" max={installments} />
      <Button loading={saving} onPress={() => void confirm()}>
        screen.checkout.payment_method.advance_button
      </Button>
    </BottomSheet>
  );
}

/**
 * Cancelling and closing share `onClose`. The delete button wraps `onConfirm` so that the press
 * event isn't passed on to it.
 */
export const SavedCardDeleteBottomSheet = ({
  isOpen,
  saving,
  onClose,
  onConfirm,
}: SheetProps & { onConfirm: () => void }) => (
  <BottomSheetNew
    open={isOpen}
    onClose={onClose}
    title="screen.checkout.payment_method.confirm_saved_card_delete_title"
  >
    <Text fontSize="md" textAlign="center">
      screen.checkout.payment_method.confirm_saved_card_delete_message
    </Text>
    <Separator my="t5" />
    <Container flexDirection="row" gap="t2">
      <Button flex={1} variant="cancel" onPress={onClose}>
        component.button.cancel
      </Button>
      <Button flex={1} loading={saving} onPress={() => onConfirm()}>
        component.button.delete
      </Button>
    </Container>
  </BottomSheetNew>
);
