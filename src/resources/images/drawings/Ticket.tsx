/*
 * Draws a ticket turned by 45 degrees about the centre of its view box; `evenodd` keeps the inner
 * rectangle open.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';

export const Ticket = (props: SvgProps) => (
  <Svg width={29} height={30} viewBox="0 0 29 30" {...props}>
    <G transform="rotate(-45 14.5 15)">
      <Path
        fillRule="evenodd"
        d="M4.5 7.5h20a2 2 0 0 1 2 2v2.4a3.3 3.3 0 0 0 0 6.2v2.4a2 2 0 0 1-2 2h-20a2 2 0 0 1-2-2v-2.4a3.3 3.3 0 0 0 0-6.2V9.5a2 2 0 0 1 2-2zM9.5 11.2v7.6h10v-7.6z"
      />
    </G>
  </Svg>
);
