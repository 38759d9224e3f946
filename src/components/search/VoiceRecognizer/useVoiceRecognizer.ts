/*
 * Runs speech input for a sheet and hands the final text to the caller. Asking for permission
 * comes first and decides whether the sheet opens as listening or inactive; then a session feeds
 * partial texts into the state. The function that the latest `speech.listen` returned is kept in a
 * ref, and retrying, closing and unmounting all call it.
 */
import { useEffect, useRef, useState } from 'react';
import { useSnackBar } from '@/hooks/useSnackBar';
import type { Speech } from '@/platform/speech/types';
import { currentLanguage, translate } from '@/translations';

export interface VoiceRecognizerProps {
  onRecognitionEnd: (text: string) => void;
  /** So many milliseconds of silence end the input. */
  timeout?: number;
}

export function useVoiceRecognizer(speech: Speech, { onRecognitionEnd, timeout = 5000 }: VoiceRecognizerProps) {
  const { showSnackbar } = useSnackBar();
  const [sheet, setSheet] = useState<'listening' | 'inactive'>();
  const [isRecognizing, setIsRecognizing] = useState(false);
  const [result, setResult] = useState('');
  // A no-op at first, so that it can be called before any session has started.
  const release = useRef(() => {});
  // The ref is read on unmount, not on mount, so it's the latest session that is released.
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
      onFinal(text) {
        onCloseSheet();
        onRecognitionEnd(text);
      },
      // The sheet stays open, so that `onRetry` can still be offered.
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
      showSnackbar(translate('errors.unexpected'), 'warning');
    }
  };

  const onTrigger = async () => {
    // A rejected request counts as a refusal.
    const isAllowed = await speech.askPermission().catch(() => false);
    setSheet(isAllowed ? 'listening' : 'inactive');
    if (isAllowed) onRetry();
  };

  return { sheet, isRecognizing, result, onTrigger, onRetry, onCloseSheet };
}
