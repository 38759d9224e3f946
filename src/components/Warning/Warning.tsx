import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';

/** A short, highlighted warning. */
export const Warning = ({ text }: { text: string }) => (
  <Container flexDirection="row" alignItems="center" mt="t4" p="t2" borderRadius={8} bg="warning.backgroundColor">
    <Container flex={1} minWidth={24} alignItems="center">
      <AwesomeIcon icon="circle-exclamation" size="lg" />
    </Container>
    <Container flex={12} pl="t1">
      <Text fontSize="xs">{text}</Text>
    </Container>
  </Container>
);
