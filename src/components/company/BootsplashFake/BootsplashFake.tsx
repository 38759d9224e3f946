/*
 * Draws a cover over the app that takes over from the native splash. It moves one way, from
 * covering to fading to hidden, and the parent starts this by calling hide on the ref. If the app
 * offers a retry before that, the native splash goes away and the cover shows a button. One timer
 * ref serves both the wait and the fade, so a single clearTimeout stops whichever is pending.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { captureError } from '@/analytics/crashReports';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { TryAgain } from '@/components/TryAgain/TryAgain';
import { hideSystemSplash } from '@/platform/splash';
import splashPicture from '@retailer/splash.png';
import { useApp } from '@/state/app/AppContext';
import { readTag } from '@/utils/readTag';
import { Cover } from './Cover';

const backgroundColor = readTag('SPLASH_COLOR') ?? undefined;
const isFullScreen = readTag('ENABLE_FULL_SCREEN_SPLASH') === 'true';
const FADE_DURATION = 500;

export interface Splash {
  hide: () => void;
}

/** Covers the app until the first screen can render, and offers a retry if its data couldn't be loaded. */
export function BootsplashFake({ ref }: { ref: Ref<Splash> }) {
  const { retry } = useApp();
  const [stage, setStage] = useState<'covering' | 'fading' | 'hidden'>('covering');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Keeps a pending step from running after the cover is unmounted.
  useEffect(() => () => clearTimeout(timer.current), []);
  useEffect(() => {
    // The native splash would cover the button.
    if (retry) hideSystemSplash();
  }, [retry]);

  const fade = () => {
    // A later hide call must not bring back a cover that's already gone.
    setStage((current) => (current === 'hidden' ? current : 'fading'));
    // Cover gets the same duration, so it's removed as its fade ends.
    timer.current = setTimeout(() => setStage('hidden'), FADE_DURATION);
  };
  useImperativeHandle(ref, () => ({
    hide: () => {
      hideSystemSplash();
      // A repeated call restarts the wait instead of leaving two timers running.
      clearTimeout(timer.current);
      // The picture stays for 2000 ms and then fades for 500, so it's gone after about 2.5
      // seconds.
      if (isFullScreen) timer.current = setTimeout(fade, 2000);
      // Without a timer: even one of 0 ms would have to wait until the first screen's responses are processed.
      else fade();
    },
  }));

  if (stage === 'hidden') return null;
  // While the cover fades, touches pass through to the screen below.
  return (
    <Cover
      aria-hidden={!retry}
      testID="splash"
      isFading={stage === 'fading'}
      duration={FADE_DURATION}
      style={[styles.cover, { backgroundColor, pointerEvents: stage === 'fading' ? 'none' : 'auto' }]}
    >
      {isFullScreen && (
        <Image
          source={splashPicture}
          alt=""
          resizeMode="cover"
          style={styles.picture}
          onError={({ nativeEvent }) => captureError(`Full screen splash not found. ${nativeEvent.error}`)}
        />
      )}
      {retry && stage === 'covering' && (
        <Container bg="white" borderRadius={8} m="t6">
          <TryAgain compact onPress={retry} />
        </Container>
      )}
    </Cover>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 9999, alignItems: 'center', justifyContent: 'center' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
