/*
 * Draws a solid triangle pointing right, whose defaults the caller's props override.
 */
import { Path, Svg, type SvgProps } from 'react-native-svg';

export const Arrow = (props: SvgProps) => (
  <Svg width={7} height={22} viewBox="0 0 7 22" {...props}>
    <Path d="M0 0l7 11-7 11z" />
  </Svg>
);
