/*
 * Draws a bordered box whose title sits on the top border: the negative margin lifts it there, and
 * its white background interrupts the line.
 */
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';

export const ValueDisclaimer = () => (
  <Container alignSelf="stretch" mt="t3" px="t4" pb="t3" borderRadius={8} border="1px solid gray.400">
    <Text alignSelf="center" mt={-11} mb="t1" px="t2" bg="white" fontWeight="700">
      component.voucher_value_disclaimer.disclaimer_title
    </Text>
    <Text color="gray.700" textAlign="center">
      component.voucher_value_disclaimer.disclaimer_message
    </Text>
  </Container>
);
