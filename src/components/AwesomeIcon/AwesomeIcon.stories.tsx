/*
 * Shows the icon component in the solid, regular and brands sets, with an older name and with a
 * name that has no glyph.
 */
import { AwesomeIcon } from './AwesomeIcon';

export default { title: 'AwesomeIcon', component: AwesomeIcon, args: { icon: 'bell', size: '2xl' } };

export const Basic = {};
export const Regular = { args: { type: 'regular' } };
export const Brand = { args: { type: 'brands', icon: 'whatsapp' } };
export const OlderName = { args: { icon: 'shopping-cart' } };
export const Unknown = { args: { icon: 'no such icon' } };
