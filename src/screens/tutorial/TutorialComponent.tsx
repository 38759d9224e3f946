/*
 * Shows the steps of the tutorial in a swiper, or a notice while the device is offline.
 * `TutorialProvider` wraps the screen and holds the steps and the actions, while the screen itself
 * takes care of the header. The first start has no header and no back button; a later visit has
 * both.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { CustomStatusBar } from '@/components/CustomStatusBar/CustomStatusBar';
import { NoConnection } from '@/components/NoConnection/NoConnection';
import { SafeAreaView } from '@/components/SafeAreaView/SafeAreaView';
import { Swiper } from '@/components/Swiper/Swiper';
import { useNavigator } from '@/hooks/useNavigator';
import { useConnection } from '@/state/connection/ConnectionContext';
import { useTutorial } from './TutorialContext';
import { TutorialProvider } from './TutorialProvider';

/** Introduces the app and, on the first start, lets the shopper choose where to begin. */
export const TutorialComponent = () => (
  <TutorialProvider>
    <TutorialScreen />
  </TutorialProvider>
);

function TutorialScreen() {
  const { isFirstTime, steps, loading, currentStepIndex } = useTutorial();
  const { isOnline } = useConnection();
  const { back } = useNavigator();
  const navigation = useNavigation();

  useGoBack(back, { hideBackButton: isFirstTime, backButtonColor: 'black' });
  // A layout effect sets the options before the screen is painted; with a plain effect the header
  // could flash up on the first start.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerShown: !isFirstTime,
        // No title shows, but screen readers still announce the screen's name.
        headerTitle: ({ children }: { children: string }) => (
          <View role="heading" aria-level={1} aria-label={children} />
        ),
      }),
    [navigation, isFirstTime],
  );

  // Comes after all hooks, so their order stays the same on and off line. Going offline unmounts
  // the swiper but not the provider: the loaded steps survive, and the swiper starts again at
  // `currentStepIndex`.
  if (!isOnline)
    return (
      <>
        <CustomStatusBar backgroundColor="white" />
        <NoConnection />
      </>
    );
  return (
    <SafeAreaView>
      <Swiper steps={steps} loading={loading} from={currentStepIndex} />
    </SafeAreaView>
  );
}
