import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, ViewProps } from 'react-native';

/** Wraps the whole app, so that its scroll views can follow the keyboard. */
export type KeyboardProvider = (props: { children: ReactNode }) => ReactNode;

export interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The space between a field and the keyboard. */
  keyboardGap?: number;
}

/** Whether to report the keyboard at the end of its animation instead of at the start. Only iOS has the choice. */
export interface KeyboardWatchOptions {
  useDidShow?: boolean;
  useDidHide?: boolean;
}

export interface Keyboard {
  /** Reports each time the keyboard shows or hides, until the returned function is called. */
  watch: (onChange: (isShown: boolean) => void, options: KeyboardWatchOptions) => () => void;
  /** Also blurs the field. */
  dismiss: () => void;
  /** Props for a view around buttons: pressing them leaves the focus in the field, and so the keyboard open. */
  keepsFocus: ViewProps;
}
