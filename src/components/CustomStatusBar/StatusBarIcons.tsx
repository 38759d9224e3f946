import { StatusBar, type ColorValue } from 'react-native';
import { WhileFocused } from '@/components/Layer/WhileFocused';

export interface StatusBarIconsProps {
  isDark: boolean;
  backgroundColor: ColorValue;
}

export const StatusBarIcons = ({ isDark, backgroundColor }: StatusBarIconsProps) => (
  // React Native obeys the `StatusBar` that was mounted last, which may belong to a covered screen.
  <WhileFocused>
    <StatusBar animated backgroundColor={backgroundColor} barStyle={isDark ? 'dark-content' : 'light-content'} />
  </WhileFocused>
);
