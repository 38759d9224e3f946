import { View, type ViewStyle } from 'react-native';
import type { CoverProps } from './Cover';

/** The browser fades it by itself, and so smoothly while the first screen keeps the app busy. */
export const Cover = ({ isFading, duration, style, ...props }: CoverProps) => (
  <View {...props} style={[style, { opacity: isFading ? 0 : 1, transition: `opacity ${duration}ms` } as ViewStyle]} />
);
