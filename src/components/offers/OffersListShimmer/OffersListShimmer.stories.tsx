/*
 * Shows the placeholders with their defaults, and as two larger ones.
 */
import { OffersListShimmer } from './OffersListShimmer';

export default { title: 'OffersListShimmer', component: OffersListShimmer };

export const Basic = {};
export const Two = { args: { length: 2, pl: 't4', imageSize: 146 } };
