/*
 * Joins the microphone button and the two sheets it can lead to around one shared state. A press
 * asks for permission, and the answer sets `sheet` to 'listening' or 'inactive'. As that is a
 * single value, the sheets are never both open. Where `speech` is missing, nothing is rendered and
 * the provider's hooks don't run.
 */
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { PermissionSheet } from '@/components/search/PermissionSheet/PermissionSheet';
import { Text } from '@/components/Text/Text';
import { speech } from '@/platform/speech';
import { translate } from '@/translations';
import { MicButton } from './MicButton';
import { useVoiceRecognizer, VoiceRecognizerProvider, type VoiceRecognizerProps } from './VoiceRecognizerProvider';

/** The microphone button of the search field, if the device can recognise speech. */
export const VoiceRecognizer = (props: VoiceRecognizerProps) =>
  speech && (
    <VoiceRecognizerProvider speech={speech} {...props}>
      <Trigger />
      <ListeningSheet />
      <InactiveSheet />
    </VoiceRecognizerProvider>
  );

function Trigger() {
  const { onTrigger } = useVoiceRecognizer();
  return (
    <IconButton
      testID="voice_search_trigger"
      accessibilityLabel={translate('accessibility.component.search_bar.voice')}
      iconName="microphone"
      iconSize="lg"
      iconColor="gray.600"
      mx="t2"
      onPress={() => void onTrigger()}
    />
  );
}

/**
 * The line below the button shows the quoted transcript while listening, a hint until the first
 * words arrive, and the retry message once listening has stopped. After an error, `result` may
 * still hold old words, so `isRecognizing` is checked first.
 */
function ListeningSheet() {
  const { sheet, isRecognizing, result, onRetry, onCloseSheet } = useVoiceRecognizer();
  const hint = translate(`component.voice_recognizer.${isRecognizing ? 'listening' : 'retry_message'}`);
  return (
    <BottomSheetNew open={sheet === 'listening'} onClose={onCloseSheet} label="component.voice_recognizer.title">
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
  );
}

/**
 * Both buttons close the sheet, so it's gone when the shopper returns from the settings. The next
 * press on the microphone asks for the permission again.
 */
function InactiveSheet() {
  const { sheet, onCloseSheet } = useVoiceRecognizer();
  return (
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
  );
}
