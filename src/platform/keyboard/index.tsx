import { KeyboardAwareScrollView, KeyboardProvider as PlatformProvider } from 'react-native-keyboard-controller';
import type { FormScrollViewProps, KeyboardProvider as Provider } from './types';

export const KeyboardProvider: Provider = ({ children }) => <PlatformProvider>{children}</PlatformProvider>;

/** Keeps the field that has the focus above the keyboard. */
export const FormScrollView = ({ ref, keyboardGap = 0, ...props }: FormScrollViewProps) => (
  <KeyboardAwareScrollView ref={ref as never} bottomOffset={keyboardGap} {...props} />
);
