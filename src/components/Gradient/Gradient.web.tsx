import { View, type ViewStyle } from 'react-native';
import type { GradientProps } from './types';

/** expo-linear-gradient would measure the box and render it twice, for an angle that never changes here. */
export function Gradient({ colors, locations, style, children }: GradientProps) {
  const stops = colors.map((color, index) => (locations ? `${color} ${locations[index]! * 100}%` : color));
  return <View style={[style, { backgroundImage: `linear-gradient(${stops.join()})` } as ViewStyle]}>{children}</View>;
}
