import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';

interface TryAgainProps {
  /** Can be a `refetch`: it's called without arguments, and its rejection is ignored. */
  onPress: () => unknown;
  /** For one section of a screen: no icon, and only as high as necessary. */
  compact?: boolean;
}

/** An error message with a retry button, in place of what couldn't be loaded. */
export function TryAgain({ onPress, compact }: TryAgainProps) {
  const tryAgain = () => void Promise.resolve(onPress()).catch(() => {});
  return (
    <Container flexGrow={compact ? 0 : 1} alignItems="center" justifyContent="center" gap="t4" px="t6" py="t8">
      {!compact && <AwesomeIcon icon="triangle-exclamation" size="7xl" color="gray.400" />}
      <Text role="alert" fontSize={compact ? 'md' : 'lg'} textAlign="center" maxWidth={480}>
        error.message
      </Text>
      <Button testID="tryAgain" onPress={tryAgain}>
        error.try_again
      </Button>
    </Container>
  );
}
