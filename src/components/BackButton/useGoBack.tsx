import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useOnFocus } from '@/hooks/useOnFocus';
import { handleBackPress } from '@/platform/hardwareBack';
import type { Color, RawColor } from '@/theme';
import { useLatest } from '@/utils/useLatest';
import { BackButton } from './BackButton';
import { headerButtonInset } from './headerButtonInset';

interface GoBackOptions {
  /** Disables every way of going back, not only the button. */
  hideBackButton?: boolean;
  /** Defaults to the colour of the header's title. */
  backButtonColor?: Color;
  /** Runs on the hardware back button and the browser's Back while the button is hidden. */
  callbackWhenDisabled?: () => void;
}

/** Runs `onPress` instead of going back: for the header button, the hardware back button and the browser's Back. */
export function useGoBack(onPress: () => void, options: GoBackOptions = {}) {
  const { hideBackButton = false, backButtonColor } = options;
  const navigation = useNavigation();
  const latest = useLatest({ onPress, ...options });

  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: false,
      headerBackVisible: false,
      headerLeft: ({ tintColor }: { tintColor?: string }) =>
        hideBackButton ? null : (
          <View style={headerButtonInset}>
            <BackButton
              tintColor={backButtonColor ?? (tintColor as RawColor | undefined)}
              onPress={() => latest.current.onPress()}
            />
          </View>
        ),
    });
  }, [navigation, hideBackButton, backButtonColor, latest]);

  useOnFocus(() =>
    handleBackPress(() => {
      const { onPress, hideBackButton, callbackWhenDisabled } = latest.current;
      if (hideBackButton) callbackWhenDisabled?.();
      else onPress();
    }, navigation),
  );
}
