import { ExpoSpeechRecognitionModule as recogniser } from 'expo-speech-recognition';
import { Platform } from 'react-native';
import { ignoreErrors } from '@/utils/ignoreErrors';
import type { Speech } from './types';

/** The recogniser keeps the audio session: unless it's released, music that was interrupted stays silent. */
function releaseAudioSession() {
  const subscription = recogniser.addListener('end', () => {
    subscription.remove();
    ignoreErrors(() => recogniser.setAudioSessionActiveIOS(false, { notifyOthersOnDeactivation: true }));
  });
}

const iosSpeech: Speech = {
  requestPermission: async () =>
    recogniser.isRecognitionAvailable() && (await recogniser.requestPermissionsAsync()).granted,

  listen({ language, silence, onStart, onPartial, onFinal, onError }) {
    // iOS has no timeout for `silence`: it listens until it's stopped, and then gives its final result.
    recogniser.start({ lang: language, interimResults: true, continuous: true });
    let timer: ReturnType<typeof setTimeout>;
    const restartTimer = () => {
      clearTimeout(timer);
      timer = setTimeout(() => recogniser.stop(), silence);
    };
    let isReleased = false;
    const release = () => {
      // A second abort would end the next recognition, if one has begun.
      if (isReleased) return;
      isReleased = true;
      clearTimeout(timer);
      subscriptions.forEach((subscription) => subscription.remove());
      releaseAudioSession();
      recogniser.abort();
    };
    const fail = () => {
      release();
      onError();
    };
    const subscriptions = [
      recogniser.addListener('start', () => {
        restartTimer();
        onStart();
      }),
      recogniser.addListener('result', ({ results, isFinal }) => {
        const text = results[0]?.transcript.trim();
        if (!text) return;
        if (isFinal) {
          release();
          return onFinal(text);
        }
        restartTimer();
        onPartial(text);
      }),
      recogniser.addListener('error', fail),
      // This listener is removed after a final result, so here nothing was recognised.
      recogniser.addListener('end', fail),
    ];
    return release;
  },
};

/** Null if the app has no voice search. */
export const speech: Speech | null = Platform.OS === 'ios' ? iosSpeech : null;
