/*
 * Fills the screen with an error message and one button, and leaves it to the caller what trying
 * again means.
 */
import { useEffect } from 'react';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { hideSystemSplash } from '@/platform/splash';

/** Needs no provider, so that it can replace the whole app. */
export function ErrorPage({ onPress }: { onPress: () => void }) {
  // If the app fails while it starts, the system's splash screen may still be up and would cover
  // this page.
  useEffect(() => hideSystemSplash(), []);
  return (
    <Container flex={1} bg="white" alignItems="center" justifyContent="center" p="t8" gap="t6">
      <AwesomeIcon icon="triangle-exclamation" size="8xl" />
      <Text role="alert" fontSize="2xl" textAlign="center">
        error.message
      </Text>
      <Button testID="tryAgain" onPress={onPress}>
        error.try_again
      </Button>
    </Container>
  );
}
