/*
 * Holds the scanner's two bottom sheets, one with instructions and one for typing a code. Both
 * compare the provider's single sheet value with their own name, so at most one is open, and
 * calling showSheet without an argument closes it. A typed code goes to the same look-up as a
 * scanned one, but through onType, which doesn't ignore a repeated code.
 */
import { useForm } from 'react-hook-form';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Input } from '@/components/Input/Input';
import { Text } from '@/components/Text/Text';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { useBarcodeScanner } from './BarcodeScannerProvider';

export function InfoSheet() {
  const { sheet, showSheet } = useBarcodeScanner();
  const close = () => showSheet();
  return (
    <BottomSheetNew open={sheet === 'info'} onClose={close} title="screen.barcode_scanner.title">
      <Text fontSize="md" fontWeight="700" mb="t2">
        screen.barcode_scanner.info_title
      </Text>
      <Text fontSize="md" mb="t6">
        screen.barcode_scanner.info_description
      </Text>
      <Button testID="gotIt" onPress={close}>
        component.button.gotIt
      </Button>
    </BottomSheetNew>
  );
}

/** For typing a code that the camera can't read. */
export function BarcodeSheet() {
  const { sheet, showSheet, onType } = useBarcodeScanner();
  const close = () => showSheet();
  const { showSnackbar } = useSnackBar();
  const { control, getValues, reset } = useForm({ defaultValues: { currentSearch: '' } });

  // Runs for both the keyboard's submit key and the button.
  const submit = () => {
    const code = getValues('currentSearch');
    // An empty code leaves the sheet open, so the shopper can type at once.
    if (!code) return showSnackbar(translate('screen.barcode_scanner.search_rules_empty'), 'danger');
    // The look-up isn't awaited: the sheet closes while it runs, and the outcome arrives as
    // navigation or a snackbar.
    onType(code);
    close();
    // The form belongs to this component, which stays mounted while the sheet is closed, so the
    // old code would otherwise still be there at the next opening.
    reset();
  };

  return (
    <BottomSheetNew open={sheet === 'manual'} onClose={close} title="screen.barcode_scanner.manual_type_title">
      <Text fontSize="md" fontWeight="700">
        screen.barcode_scanner.manual_type
      </Text>
      <Input
        bottomSheet
        control={control}
        name="currentSearch"
        keyboardType="numeric"
        mask="NO_SPECIAL_CHARACTERS"
        testID="searchManualBarcodeInput"
        accessibilityLabel={translate('accessibility.screen.barcode_scanner.manual_barcode.input')}
        onSubmitEditing={submit}
      />
      <Button
        mt="t4"
        testID="searchManualBarcodeButton"
        accessibilityLabel={translate('accessibility.screen.barcode_scanner.manual_barcode.button')}
        onPress={submit}
      >
        screen.barcode_scanner.search_product
      </Button>
    </BottomSheetNew>
  );
}
