import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/** Around the whole app: lets its scroll views follow the keyboard. */
export type KeyboardProvider = (props: { children: ReactNode }) => ReactNode;

export interface FormScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The room between a field and the keyboard. */
  keyboardGap?: number;
}
