import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { release } from '@/platform/release';

/** Shown when code can't be loaded any more, because a new release has replaced it. Only a reload helps. */
export const NewRelease = () => (
  <Container flexGrow={1} bg="white" alignItems="center" justifyContent="center" gap="t4" px="t6" py="t8">
    <Text role="alert" fontSize="lg" textAlign="center" maxWidth={480}>
      error.new_release
    </Text>
    <Button onPress={release.reload}>error.reload</Button>
  </Container>
);
