import { View, type ViewStyle } from 'react-native';
import type { CoverProps } from './Cover';

/** A CSS transition stays smooth while the first screen keeps JavaScript busy. */
export const Cover = ({ isFading, duration, style, ...props }: CoverProps) => (
  <View {...props} style={[style, { opacity: isFading ? 0 : 1, transition: `opacity ${duration}ms` } as ViewStyle]} />
);
