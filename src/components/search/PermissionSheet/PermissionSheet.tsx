/*
 * Shows a message with a cancel button and, where the platform has `openSettings`, a button that
 * leads there. It keeps no open state of its own: the parent sets `open` and changes it in
 * response to the callbacks.
 */
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useSnackBar } from '@/hooks/useSnackBar';
import { openSettings } from '@/platform/settings';
import type { TranslationKey } from '@/translations';

interface PermissionSheetProps {
  open: boolean;
  title: TranslationKey;
  /**
   * Text that is already translated, unlike the title and the label, which are keys.
   */
  message: string;
  activateLabel: TranslationKey;
  testID: string;
  onCancel: () => void;
  /** Called when the shopper opens the settings. */
  onActivate?: () => void;
}

/** Explains a denied permission, and opens the system settings if there are any. */
export function PermissionSheet(props: PermissionSheetProps) {
  const { open, title, message, activateLabel, testID, onCancel, onActivate } = props;
  const { showUnexpectedError } = useSnackBar();
  const activate = () => {
    onActivate?.();
    // Runs after the parent was told, so the parent's reaction doesn't wait for the settings. If
    // they fail to open, the shopper sees an error message.
    openSettings?.().catch(showUnexpectedError);
  };

  return (
    <BottomSheetNew open={open} isClosable={false} title={title} titleColor="danger.color">
      <Text raw fontSize="md" mb="t6">
        {message}
      </Text>
      <Container flexDirection="row" gap="t4">
        <Button flex={1} variant="cancel" testID={`${testID}-deny`} onPress={onCancel}>
          component.button.cancel
        </Button>
        {openSettings && (
          <Button flex={1} testID={`${testID}-accept`} onPress={activate}>
            {activateLabel}
          </Button>
        )}
      </Container>
    </BottomSheetNew>
  );
}
