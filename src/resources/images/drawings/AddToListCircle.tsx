/*
 * Draws a ringed list with a plus sign; it sets no stroke colour, so nothing shows unless the
 * caller passes `stroke`.
 */
import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

export const AddToListCircle = (props: SvgProps) => (
  <Svg width={27} height={26} viewBox="0 0 27 26" fill="none" strokeWidth={1.5} strokeLinecap="round" {...props}>
    <Circle cx={13.5} cy={13} r={12} />
    <Path d="M8 8.5h11M8 13h5M8 17.5h11M18 10.8v4.4M15.8 13h4.4" />
  </Svg>
);
