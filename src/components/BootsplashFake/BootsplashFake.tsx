/*
 * Draws a cover over the window that its owner removes through the ref. The stage goes from
 * covering to fading to hidden: `hide` starts a timer, the timer starts the fade, and the end of
 * the fade takes the cover out of the tree. While it is still covering, an available `retry` adds
 * a button.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Animated, Image, Platform, StyleSheet } from 'react-native';
import { captureProblem } from '@/analytics/crashReports';
import { Button } from '@/components/Button/Button';
import splashPicture from '@/resources/images/configurable/splash.png';
import { useApp } from '@/state/app/AppContext';
import { readTag } from '@/utils/readTag';

const backgroundColor = readTag('SPLASH_COLOR') ?? undefined;
const isFullScreen = readTag('ENABLE_FULL_SCREEN_SPLASH') === 'true';

export interface Splash {
  hide: () => void;
}

/** Covers the window until the first screen can be drawn; offers another try where that can't be without one. */
export function BootsplashFake({ ref }: { ref: Ref<Splash> }) {
  const { retry } = useApp();
  const [stage, setStage] = useState<'covering' | 'fading' | 'hidden'>('covering');
  const [opacity] = useState(() => new Animated.Value(1));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // An unmount before the timer fires must not start a fade.
  useEffect(() => () => clearTimeout(timer.current), []);

  const fade = () => {
    // A repeated `hide` can come after the fade has ended; going back to `fading` would mount the
    // cover again.
    setStage((current) => (current === 'hidden' ? current : 'fading'));
    const fading = Animated.timing(opacity, { toValue: 0, duration: 500, useNativeDriver: Platform.OS !== 'web' });
    // An interrupted animation reports `finished` as false, so when a second fade takes over from
    // the first, the second one hides the cover.
    fading.start(({ finished }) => finished && setStage('hidden'));
  };
  useImperativeHandle(ref, () => ({
    hide: () => {
      // Calls in quick succession restart the wait, so one fade follows the last of them.
      clearTimeout(timer.current);
      timer.current = setTimeout(fade, isFullScreen ? 2000 : 16);
    },
  }));

  if (stage === 'hidden') return null;
  return (
    <Animated.View
      aria-hidden={!retry}
      testID="splash"
      style={[styles.cover, { opacity, backgroundColor, pointerEvents: stage === 'fading' ? 'none' : 'auto' }]}
    >
      {isFullScreen && (
        <Image
          source={splashPicture}
          resizeMode="cover"
          style={styles.picture}
          onError={({ nativeEvent }) => captureProblem(`Full screen splash not found. ${nativeEvent.error}`)}
        />
      )}
      {retry && stage === 'covering' && (
        <Button onPress={retry} testID="retry">
          error.try_again
        </Button>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 9999, alignItems: 'center', justifyContent: 'center' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
