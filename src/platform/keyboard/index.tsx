import { Keyboard as PlatformKeyboard, Platform } from 'react-native';
import { KeyboardAwareScrollView, KeyboardProvider as PlatformProvider } from 'react-native-keyboard-controller';
import type { FormScrollViewProps, Keyboard, KeyboardProvider as Provider } from './types';

/** On Android, React Native's own leaves the screen too short after the keyboard has closed. */
export { KeyboardAvoidingView } from 'react-native-keyboard-controller';

export const KeyboardProvider: Provider = ({ children }) => <PlatformProvider>{children}</PlatformProvider>;

/** Keeps the focused field above the keyboard. */
export const FormScrollView = ({ ref, keyboardGap = 0, ...props }: FormScrollViewProps) => (
  <KeyboardAwareScrollView ref={ref as never} bottomOffset={keyboardGap} {...props} />
);

export const keyboard: Keyboard = {
  watch(onChange, { useDidShow, useDidHide }) {
    // Android sends no "will" events, and a field keeps the focus after its keyboard was dismissed.
    const isAndroid = Platform.OS === 'android';
    const listeners = [
      PlatformKeyboard.addListener(useDidShow || isAndroid ? 'keyboardDidShow' : 'keyboardWillShow', () =>
        onChange(true),
      ),
      PlatformKeyboard.addListener(useDidHide || isAndroid ? 'keyboardDidHide' : 'keyboardWillHide', () => {
        if (isAndroid) PlatformKeyboard.dismiss();
        onChange(false);
      }),
    ];
    if (isAndroid) PlatformKeyboard.dismiss();
    return () => listeners.forEach((listener) => listener.remove());
  },
  dismiss: () => PlatformKeyboard.dismiss(),
  keepsFocus: {},
};
