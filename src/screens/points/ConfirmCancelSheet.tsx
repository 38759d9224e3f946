/*
 * Asks for confirmation before the active voucher is cancelled. Both the open flag and the voucher
 * live in the points context: `ActiveVoucher` raises the flag, "no" or closing the sheet lowers
 * it, and "yes" starts the mutation there. After a success the provider closes the sheet, clears
 * the voucher from the cache and refreshes the screen; after a failure the sheet stays open for
 * another attempt.
 */
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { dateHelper } from '@/utils/dateHelper';
import { UnitName } from './ActiveVoucher';
import { usePoints } from './PointsProvider';
import { Voucher } from './Voucher';

export function ConfirmCancelSheet() {
  const { activeVoucher: voucher, showConfirmCancelSheet: open, ...points } = usePoints();
  // `Points` mounts the sheet permanently as its footer, so having no voucher is a normal state
  // here.
  if (!voucher) return null;
  const onClose = () => points.onToggleConfirmCancelSheetOpen(false);

  // Mind the test IDs, which `VoucherActivation` uses too: here `cancel_voucher_activation` is the
  // "no" that keeps the voucher, and `confirm_voucher_activation` is the "yes" that cancels it.
  return (
    <BottomSheetNew open={open} onClose={onClose} title="screen.points_main.confirm_cancel_sheet.title">
      <ScrollView tabIndex={0}>
        <Container gap="t4">
          <Text fontSize="md" textAlign="center">
            screen.points_main.confirm_cancel_sheet.message_top
          </Text>
          <Voucher voucher={voucher} bgColor="white" />
          <Container alignItems="center">
            <Text color="gray.600">screen.points_main.confirm_cancel_sheet.message_bottom_start</Text>
            <UnitName name={voucher.unit?.name} />
            <Text color="gray.600" i18nProps={{ date: dateHelper.formatFromString(voucher.activated_at) }}>
              screen.points_main.confirm_cancel_sheet.message_bottom_end
            </Text>
          </Container>
          <Text fontSize="xs" color="gray.600" textAlign="center">
            screen.points_main.confirm_cancel_sheet.disclaimer
          </Text>
        </Container>
      </ScrollView>
      <Container flexDirection="row" gap="t3" mt="t4">
        <Button testID="cancel_voucher_activation" flex={1} variant="cancel" onPress={onClose}>
          screen.points_main.confirm_cancel_sheet.button_no
        </Button>
        <Button
          testID="confirm_voucher_activation"
          flex={1}
          variant="primary"
          loading={points.isCancelling}
          onPress={points.onConfirmCancelVoucher}
        >
          screen.points_main.confirm_cancel_sheet.button_yes
        </Button>
      </Container>
    </BottomSheetNew>
  );
}
