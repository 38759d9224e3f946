import { useRoute } from '@react-navigation/native';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';

/** Holds the place of a screen that isn't built yet, and names it. */
export const ScreenPlaceholder = () => (
  <Container flex={1} bg="white" p="t6" alignItems="center" justifyContent="center">
    <Text raw fontSize="lg" textAlign="center">
      {useRoute().name.replace('tab_', '')}
    </Text>
  </Container>
);
