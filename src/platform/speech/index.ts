import { ExpoSpeechRecognitionModule as recogniser } from 'expo-speech-recognition';
import { Platform } from 'react-native';
import { quietly } from '@/utils/quietly';
import type { Speech } from './types';

/** The recogniser keeps the phone's sound to itself: music that it has interrupted would stay silent. */
function giveSoundBack() {
  const subscription = recogniser.addListener('end', () => {
    subscription.remove();
    quietly(() => recogniser.setAudioSessionActiveIOS(false, { notifyOthersOnDeactivation: true }));
  });
}

const iosSpeech: Speech = {
  askPermission: async () =>
    recogniser.isRecognitionAvailable() && (await recogniser.requestPermissionsAsync()).granted,

  listen({ language, silence, onStart, onPartial, onFinal, onError }) {
    // iOS has no setting for the silence: it listens on until it's stopped, and gives its final result then.
    recogniser.start({ lang: language, interimResults: true, continuous: true });
    let timer: ReturnType<typeof setTimeout>;
    const waitForWords = () => {
      clearTimeout(timer);
      timer = setTimeout(() => recogniser.stop(), silence);
    };
    let isReleased = false;
    const release = () => {
      // A second abort would end the next input, if that has begun.
      if (isReleased) return;
      isReleased = true;
      clearTimeout(timer);
      subscriptions.forEach((subscription) => subscription.remove());
      giveSoundBack();
      recogniser.abort();
    };
    const fail = () => {
      release();
      onError();
    };
    const subscriptions = [
      recogniser.addListener('start', () => {
        waitForWords();
        onStart();
      }),
      recogniser.addListener('result', ({ results, isFinal }) => {
        const text = results[0]?.transcript.trim();
        if (!text) return;
        if (isFinal) {
          release();
          return onFinal(text);
        }
        waitForWords();
        onPartial(text);
      }),
      recogniser.addListener('error', fail),
      // After a final result this listener is gone. So here nothing was understood.
      recogniser.addListener('end', fail),
    ];
    return release;
  },
};

/** Null where the app doesn't search by voice. */
export const speech: Speech | null = Platform.OS === 'ios' ? iosSpeech : null;
