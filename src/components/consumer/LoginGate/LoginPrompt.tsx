/*
 * Puts a message above two equally wide buttons, and leaves it to the callbacks to close whatever
 * contains it and to open the login.
 */
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';

export const LoginPrompt = ({ onCancel, onConfirm }: { onCancel: () => void; onConfirm: () => void }) => (
  <Container gap="t6">
    <Text fontSize="md">component.add_to_cart.login_message</Text>
    <Container flexDirection="row" gap="t2">
      <Button flex={1} variant="cancel" testID="cancel" onPress={onCancel}>
        component.button.cancel
      </Button>
      <Button flex={1} testID="login" onPress={onConfirm}>
        component.button.confirm
      </Button>
    </Container>
  </Container>
);
