import { ACTIVE_VOUCHER_QUERY, POINTS_QUERY, useCancelActiveVoucherMutation, VOUCHER_QUERY } from '@/api';
import type { ActiveVoucherQuery } from '@/api/types.generated';
import { cacheAccess } from '@/client/cache';
import { useRefetchActive } from '@/client/useRefetchActive';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useSnackBar } from '@/hooks/useSnackBar';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { UnitName, type ActivatedVoucher } from './ActiveVoucher';
import { Voucher } from './Voucher';
import { failureText } from './wording';

interface ConfirmCancelSheetProps {
  voucher: ActivatedVoucher;
  open: boolean;
  onClose: () => void;
}

export function ConfirmCancelSheet({ voucher, open, onClose }: ConfirmCancelSheetProps) {
  const { showSnackbar } = useSnackBar();
  const refresh = useRefetchActive([POINTS_QUERY, VOUCHER_QUERY, ACTIVE_VOUCHER_QUERY]);
  const [cancel] = useCancelActiveVoucherMutation({
    onCompleted: ({ cancelActiveVoucher }) => {
      if (!cancelActiveVoucher) return showSnackbar(failureText(), 'danger');
      onClose();
      // It's gone, whatever becomes of the refresh.
      cacheAccess.writeQuery(ACTIVE_VOUCHER_QUERY, { activeVoucher: null } as ActiveVoucherQuery);
      void refresh();
      showSnackbar(translate('screen.points_main.cancelation_success'), 'success');
    },
    onError: (error) => showSnackbar(failureText(error), 'danger'),
  });
  const [confirm, isSending] = useSingleRun(cancel);

  return (
    <BottomSheetNew open={open} onClose={onClose} title="screen.points_main.confirm_cancel_sheet.title">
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
        <Container flexDirection="row" gap="t3">
          <Button testID="cancel_voucher_activation" flex={1} variant="cancel" onPress={onClose}>
            screen.points_main.confirm_cancel_sheet.button_no
          </Button>
          <Button
            testID="confirm_voucher_activation"
            flex={1}
            variant="primary"
            loading={isSending}
            onPress={() => confirm()}
          >
            screen.points_main.confirm_cancel_sheet.button_yes
          </Button>
        </Container>
      </Container>
    </BottomSheetNew>
  );
}
