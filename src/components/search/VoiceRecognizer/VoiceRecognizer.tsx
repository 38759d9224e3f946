import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { PermissionSheet } from '@/components/search/PermissionSheet/PermissionSheet';
import { Text } from '@/components/Text/Text';
import { speech } from '@/platform/speech';
import type { Speech } from '@/platform/speech/types';
import { translate } from '@/translations';
import { MicButton } from './MicButton';
import { useVoiceRecognizer, type VoiceRecognizerProps } from './useVoiceRecognizer';

/** The microphone of the search field, where the device offers one. */
export const VoiceRecognizer = (props: VoiceRecognizerProps) => speech && <Microphone speech={speech} {...props} />;

function Microphone({ speech, ...props }: VoiceRecognizerProps & { speech: Speech }) {
  const { sheet, isRecognizing, result, onTrigger, onRetry, onCloseSheet } = useVoiceRecognizer(speech, props);
  const hint = translate(`component.voice_recognizer.${isRecognizing ? 'listening' : 'retry_message'}`);

  return (
    <>
      <IconButton
        testID="voice_search_trigger"
        accessibilityLabel={translate('accessibility.component.search_bar.voice')}
        iconName="microphone"
        iconSize="lg"
        iconColor="gray.600"
        mx="t2"
        onPress={onTrigger}
      />
      <BottomSheetNew open={sheet === 'listening'} onClose={onCloseSheet}>
        <Container alignItems="center" gap="t6">
          <Text role="heading" fontSize="xl" fontWeight="600" textAlign="center">
            component.voice_recognizer.title
          </Text>
          <MicButton active={isRecognizing} onPress={onRetry} />
          <Text raw fontSize="md" color="gray.600" textAlign="center">
            {(isRecognizing && result) || hint}
          </Text>
        </Container>
      </BottomSheetNew>
      <PermissionSheet
        open={sheet === 'inactive'}
        testID="voice-permission"
        title="component.voice_recognizer.inactive_sheet.title"
        message={translate('component.voice_recognizer.inactive_sheet.message.main', {
          permissionText: translate('component.voice_recognizer.inactive_sheet.message.ios_permissions'),
        })}
        activateLabel="component.voice_recognizer.inactive_sheet.activate_button"
        onCancel={onCloseSheet}
        onActivate={onCloseSheet}
      />
    </>
  );
}
