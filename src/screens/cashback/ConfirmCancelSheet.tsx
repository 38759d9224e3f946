/*
 * Asks for confirmation, then sends the deactivation and reports its outcome in a snackbar.
 * Whether the sheet is open comes from the context, so other components open it and this one
 * closes it. The confirm button shows a spinner while the request runs, and the sheet closes after
 * it.
 */
import { useInactivateUserCashbackMutation } from '@/api';
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { useCashback } from './CashbackContext';

export function ConfirmCancelSheet() {
  const { showConfirmCancelSheet: open, toggleShowConfirmCancelSheet } = useCashback();
  // Passes false instead of toggling, so that closing an already closed sheet can't open it.
  const onClose = () => toggleShowConfirmCancelSheet(false);
  const { showSnackbar, showUnexpectedError } = useSnackBar();
  // With onError given, the mutate function resolves after a failure instead of rejecting, so the
  // then(onClose) below runs in both cases.
  const [inactivate] = useInactivateUserCashbackMutation({
    onCompleted: () =>
      showSnackbar(translate('screen.cashback_main.inactivation_sheet.inactivation_success'), 'success'),
    onError: (error) => showUnexpectedError(error, 'screen.cashback_main.inactivation_sheet.inactivation_error'),
  });

  // The promise is returned to useSingleRun, so isSending covers the whole request. Calling
  // onClose before the response would hide the spinner.
  const [confirm, isSending] = useSingleRun(() => inactivate().then(onClose));

  return (
    <BottomSheetNew open={open} onClose={onClose} title="screen.cashback_main.inactivation_sheet.title">
      <ScrollView tabIndex={0}>
        <Text fontSize="md" color="gray.700">
          screen.cashback_main.inactivation_sheet.disclaimer
        </Text>
      </ScrollView>
      <Container flexDirection="row" gap="t2" mt="t6">
        <Button variant="cancel" px="t2" onPress={onClose}>
          component.button.cancel
        </Button>
        <Button
          testID="confirmInactivation"
          px="t1"
          flex={1}
          bgColor="danger.color"
          color="white"
          loading={isSending}
          onPress={confirm}
        >
          screen.cashback_main.inactivation_sheet.confirm_button
        </Button>
      </Container>
    </BottomSheetNew>
  );
}
