import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Layer } from '@/components/Layer/Layer';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';

/** A full page for when nothing else can be shown, with a way out. */
export function ErrorModal({ show, onClose }: { show: boolean; onClose: () => void }) {
  if (!show) return null;
  return (
    <Layer onBack={onClose} label={translate('error.message')}>
      <Container flex={1} bg="white" alignItems="center" justifyContent="center" p="t8" gap="t6">
        <AwesomeIcon icon="triangle-exclamation" size="8xl" />
        <Text fontSize="2xl" textAlign="center">
          error.message
        </Text>
        <Button testID="tryAgain" onPress={onClose}>
          error.try_again
        </Button>
      </Container>
    </Layer>
  );
}
