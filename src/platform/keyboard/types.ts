import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, ViewProps } from 'react-native';

/** Around the whole app: lets its scroll views follow the keyboard. */
export type KeyboardProvider = (props: { children: ReactNode }) => ReactNode;

export interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The room between a field and the keyboard. */
  keyboardGap?: number;
}

/** Whether to hear of the keyboard once it has moved, and not as it starts to. Only iOS has the choice. */
export interface KeyboardMoments {
  useDidShow?: boolean;
  useDidHide?: boolean;
}

export interface Keyboard {
  /** Tells each time the keyboard comes or goes, until the returned function is called. */
  watch: (tell: (isShown: boolean) => void, moments: KeyboardMoments) => () => void;
  /** Also takes the focus from the field. */
  dismiss: () => void;
  /** For a view around buttons: pressing them leaves the focus in the field, and so the keyboard shown. */
  keepsFocus: ViewProps;
}
