/*
 * Centres an icon, three texts and a spinner in the space it gets. It has no props and sends no
 * request itself, so whoever renders it must also decide when it goes away.
 */
import { ActivityIndicator } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useTheme } from '@/theme';

/** Replaces a screen while the back end is unreachable. */
export function NoConnection() {
  const { client } = useTheme().colors;
  // The `status` role makes this a polite live region for screen readers. The spinner is hidden
  // from them, as the texts carry the message.
  return (
    <Container role="status" flex={1} bg="white" alignItems="center" justifyContent="center" px="t12" py="t8">
      <AwesomeIcon icon="wifi" size="8xl" color="gray.600" />
      <Text role="heading" mt="t8" fontSize="3xl" fontWeight="600" textAlign="center">
        screen.no_connection.title
      </Text>
      <Text mt="t5" fontSize="md" textAlign="center">
        screen.no_connection.subtitle
      </Text>
      <Text mt="t10" mb="t3" fontSize="lg" fontWeight="600" textAlign="center">
        screen.no_connection.trying
      </Text>
      <ActivityIndicator aria-hidden size="large" color={client.primary.backgroundColor} />
    </Container>
  );
}
