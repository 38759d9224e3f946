/*
 * Shows the placeholder small with its label and large without it.
 */
import { ImageNotFound } from './ImageNotFound';

export default { title: 'ImageNotFound', component: ImageNotFound, args: { size: 40, withLabel: true } };

export const Basic = {};
export const Large = { args: { size: 100, withLabel: false } };
