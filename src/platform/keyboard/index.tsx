import { Keyboard as PlatformKeyboard, Platform } from 'react-native';
import { KeyboardAwareScrollView, KeyboardProvider as PlatformProvider } from 'react-native-keyboard-controller';
import type { FormScrollViewProps, Keyboard, KeyboardProvider as Provider } from './types';

/** React Native's own leaves an Android page too short once the keyboard has gone. */
export { KeyboardAvoidingView } from 'react-native-keyboard-controller';

export const KeyboardProvider: Provider = ({ children }) => <PlatformProvider>{children}</PlatformProvider>;

/** Keeps the field that has the focus above the keyboard. */
export const FormScrollView = ({ ref, keyboardGap = 0, ...props }: FormScrollViewProps) => (
  <KeyboardAwareScrollView ref={ref as never} bottomOffset={keyboardGap} {...props} />
);

export const keyboard: Keyboard = {
  watch(tell, { useDidShow, useDidHide }) {
    // Android sends no "will" events, and leaves the focus in a field whose keyboard was put away.
    const isAndroid = Platform.OS === 'android';
    const listeners = [
      PlatformKeyboard.addListener(useDidShow || isAndroid ? 'keyboardDidShow' : 'keyboardWillShow', () => tell(true)),
      PlatformKeyboard.addListener(useDidHide || isAndroid ? 'keyboardDidHide' : 'keyboardWillHide', () => {
        if (isAndroid) PlatformKeyboard.dismiss();
        tell(false);
      }),
    ];
    if (isAndroid) PlatformKeyboard.dismiss();
    return () => listeners.forEach((listener) => listener.remove());
  },
  dismiss: () => PlatformKeyboard.dismiss(),
  keepsFocus: {},
};
