/*
 * Shows a translated message in the danger colours, for a shopper who may not go on.
 */
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';

export const BlockedAdvanceMessage = () => (
  <Container p="t3" borderRadius={8} bg="danger.backgroundColor">
    <Text color="danger.color">component.totalizer.blocked_advance_message</Text>
  </Container>
);
