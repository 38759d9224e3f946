import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { useOnFocus } from '@/hooks/useOnFocus';
import { takeBackKey } from '@/platform/backKey';
import type { Color, RawColor } from '@/theme';
import { BackButton } from './BackButton';
import { headerEdge } from './headerEdge';

interface GoBackOptions {
  /** The screen can't be left by going back. */
  hideBackButton?: boolean;
  /** Without one the button has the colour of the header's title. */
  backButtonColor?: Color;
  /** What the phone's back key and the browser's Back do while the button is hidden. */
  callbackWhenDisabled?: () => void;
}

/** Makes this the screen's one way back, for the header's button, the phone's back key and the browser's Back. */
export function useGoBack(onPress: () => void, options: GoBackOptions = {}) {
  const { hideBackButton = false, backButtonColor } = options;
  const navigation = useNavigation();
  const latest = useRef({ onPress, ...options });
  useEffect(() => {
    latest.current = { onPress, ...options };
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      gestureEnabled: false,
      headerBackVisible: false,
      headerLeft: ({ tintColor }: { tintColor?: string }) =>
        hideBackButton ? null : (
          <View style={headerEdge}>
            <BackButton
              tintColor={backButtonColor ?? (tintColor as RawColor | undefined)}
              onPress={() => latest.current.onPress()}
            />
          </View>
        ),
    });
  }, [navigation, hideBackButton, backButtonColor]);

  useOnFocus(() =>
    takeBackKey(() => {
      const { onPress, hideBackButton, callbackWhenDisabled } = latest.current;
      if (hideBackButton) callbackWhenDisabled?.();
      else onPress();
    }, navigation),
  );
}
