/*
 * Takes voice input from the permission prompt to the final text. `release` holds the function
 * that ends whatever is in progress, first the prompt and then the listening. A new step calls it
 * before storing its own, and closing the sheet or unmounting calls it too, so the microphone
 * doesn't stay on unnoticed.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useSnackBar } from '@/hooks/useSnackBar';
import type { Speech } from '@/platform/speech/types';
import { currentLanguage, translate } from '@/translations';
import { requiredContext } from '@/utils/requiredContext';

export interface VoiceRecognizerProps {
  onRecognitionEnd: (text: string) => void;
  /** The input ends after this many ms of silence. */
  timeout?: number;
}

/**
 * A request that fails counts as a denial.
 */
const checkMicPermission = (speech: Speech) => speech.requestPermission().catch(() => false);

function useListening(speech: Speech, { onRecognitionEnd, timeout = 5000 }: VoiceRecognizerProps) {
  const { showSnackbar, showUnexpectedWarning } = useSnackBar();
  const [sheet, setSheet] = useState<'listening' | 'inactive'>();
  const [isRecognizing, setIsRecognizing] = useState(false);
  const [result, setResult] = useState('');
  // It isn't reset after use, so closing and then unmounting calls the same function twice, and it
  // must tolerate that.
  const release = useRef(() => {});
  useEffect(() => () => release.current(), []);

  const onCloseSheet = () => {
    release.current();
    setIsRecognizing(false);
    setResult('');
    setSheet(undefined);
  };

  const listen = () =>
    speech.listen({
      language: currentLanguage(),
      silence: timeout,
      onStart: () => setIsRecognizing(true),
      onPartial: (text) => setResult(`"${text}"`),
      // The sheet is closed before the text is passed on. An error, in contrast, leaves it open
      // for a retry.
      onFinal(text) {
        onCloseSheet();
        onRecognitionEnd(text);
      },
      onError() {
        setIsRecognizing(false);
        showSnackbar(translate('component.voice_recognizer.recognition_fail'), 'danger');
      },
    });

  const onRetry = () => {
    release.current();
    setResult('');
    try {
      release.current = listen();
    } catch {
      showUnexpectedWarning();
    }
  };

  const onTrigger = async () => {
    // The button may unmount during the permission prompt: then nothing would turn the microphone off again.
    const prompt = new AbortController();
    release.current();
    release.current = () => prompt.abort();
    const isAllowed = await checkMicPermission(speech);
    // An unmount, a closed sheet or a second press aborted this prompt, so its answer no longer
    // counts.
    if (prompt.signal.aborted) return;
    setSheet(isAllowed ? 'listening' : 'inactive');
    if (isAllowed) onRetry();
  };

  return { sheet, isRecognizing, result, onTrigger, onRetry, onCloseSheet };
}

export const [VoiceRecognizerContext, useVoiceRecognizer] =
  requiredContext<ReturnType<typeof useListening>>('VoiceRecognizerProvider');

type ProviderProps = VoiceRecognizerProps & { speech: Speech; children: ReactNode };

export const VoiceRecognizerProvider = ({ speech, children, ...props }: ProviderProps) => (
  <VoiceRecognizerContext value={useListening(speech, props)}>{children}</VoiceRecognizerContext>
);
