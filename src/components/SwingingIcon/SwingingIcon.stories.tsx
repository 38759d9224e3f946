/*
 * Shows the swinging icon once and looping, at two sizes.
 */
import { SwingingIcon } from './SwingingIcon';

export default { title: 'SwingingIcon', component: SwingingIcon, args: { icon: 'bell', size: 140 } };

export const Once = {};
export const Looping = { args: { icon: 'envelope', size: 100, loop: true } };
