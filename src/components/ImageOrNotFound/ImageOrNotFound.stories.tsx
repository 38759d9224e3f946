/*
 * Shows the two ways to the placeholder: no address, and one that fails.
 */
import { ImageOrNotFound } from './ImageOrNotFound';

export default { title: 'ImageOrNotFound', component: ImageOrNotFound, args: { size: 65, notFoundSize: 42 } };

export const Missing = {};
/**
 * Unlike a missing address, this one keeps being retried out of sight.
 */
export const Broken = { args: { url: '/no-such-picture.png' } };
