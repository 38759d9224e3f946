import { StatusBar, type ColorValue } from 'react-native';
import { WhileFocused } from '@/components/Layer/WhileFocused';

export interface SignsProps {
  areDark: boolean;
  ground: ColorValue;
}

export const Signs = ({ areDark, ground }: SignsProps) => (
  // React Native obeys whoever was mounted last, and that may be a screen that lies below another one.
  <WhileFocused>
    <StatusBar animated backgroundColor={ground} barStyle={areDark ? 'dark-content' : 'light-content'} />
  </WhileFocused>
);
