/*
 * Shows the circle in Storybook with a font icon, the store's drawing and smaller sizes.
 */
import { RoundedIcon } from './RoundedIcon';

export default { title: 'RoundedIcon', component: RoundedIcon, args: { name: 'house' } };

export const Basic = {};
export const Store = { args: { name: 'store', type: 'Svg' } };
export const Small = { args: { containerSize: 40, iconSize: 'lg' } };
