/*
 * Draws a shop front from two paths, the scalloped awning and the building below; the caller's
 * props come last and so win.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export const Store = (props: SvgProps) => (
  <Svg width={26} height={23} viewBox="0 0 26 23" {...props}>
    <Path d="M5 0h16a1.5 1.5 0 0 1 1.3.8L25.6 7a3.6 3.6 0 0 1-6.3 2.7 4.2 4.2 0 0 1-6.3 0 4.2 4.2 0 0 1-6.3 0A3.6 3.6 0 0 1 .4 7L3.7.8A1.5 1.5 0 0 1 5 0z" />
    <Path d="M3 13.2c1.3.1 2.6-.2 3.7-.8V17h12.6v-4.6c1.1.6 2.4.9 3.7.8V21a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z" />
  </Svg>
);
