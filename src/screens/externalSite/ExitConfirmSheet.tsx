import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useExternalSite } from './ExternalSiteProvider';

export function ExitConfirmSheet() {
  const { openExitConfirmSheet, onCloseConfirmSheet, onConfirmExit } = useExternalSite();
  return (
    <BottomSheetNew
      open={openExitConfirmSheet}
      onClose={onCloseConfirmSheet}
      title="screen.external_site.exit_confirmation_sheet.title"
    >
      <Container alignItems="center" gap="t3" mb="t6">
        <AwesomeIcon icon="triangle-exclamation" size="4xl" color="danger.color" />
        <Text fontSize="md" textAlign="center">
          screen.external_site.exit_confirmation_sheet.text
        </Text>
      </Container>
      <Container flexDirection="row" gap="t3">
        <Button flex={1} variant="cancel" onPress={onCloseConfirmSheet}>
          screen.external_site.exit_confirmation_sheet.cancel_button
        </Button>
        <Button flex={1} variant="primary" onPress={onConfirmExit}>
          screen.external_site.exit_confirmation_sheet.confirm_button
        </Button>
      </Container>
    </BottomSheetNew>
  );
}
