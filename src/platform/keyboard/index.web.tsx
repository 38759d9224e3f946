import { ScrollView } from 'react-native';
import type { FormScrollViewProps, KeyboardProvider as Provider } from './types';

/** Browsers bring a field into view by themselves. */
export const KeyboardProvider: Provider = ({ children }) => children;

export const FormScrollView = ({ keyboardGap: _, ...props }: FormScrollViewProps) => <ScrollView {...props} />;
