/*
 * Asks for confirmation with a cancel and a confirm button. Confirming awaits the given action,
 * shows the button as loading meanwhile and then closes; cancelling closes at once and doesn't
 * stop an action that is already running.
 */
import { captureError } from '@/analytics/crashReports';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useSingleRun } from '@/hooks/useSingleRun';
import type { ActionSheet } from './sheetService';

/** A confirmation with two buttons: cancel and confirm. */
export function ActionContent({
  title,
  action,
  buttonTitle,
  backgroundButton = 'primary',
  onClose,
}: ActionSheet & { onClose: () => void }) {
  const [confirm, isLoading] = useSingleRun(async () => {
    try {
      await action();
    } catch (error) {
      // A failure is reported and not rethrown, so the sheet closes just as after a success. An
      // action with something to tell the shopper has to do that itself.
      captureError(error);
    }
    onClose();
  });

  return (
    <Container alignItems="center">
      <Text fontSize="lg" fontWeight="500" textAlign="center" width="70%" mb="t6">
        {title}
      </Text>
      <Container flexDirection="row" gap="t2" alignSelf="stretch">
        <Button flex={1} variant="cancel" testID="cancelAction" onPress={onClose}>
          component.button.cancel
        </Button>
        <Button
          flex={1}
          bgColor={`client.${backgroundButton}.backgroundColor`}
          color={`client.${backgroundButton}.color`}
          loading={isLoading}
          testID="confirmAction"
          onPress={() => confirm()}
        >
          {buttonTitle}
        </Button>
      </Container>
    </Container>
  );
}
