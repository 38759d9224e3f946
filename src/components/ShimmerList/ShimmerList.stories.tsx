/*
 * Shows the loading rows complete and with titles alone.
 */
import { ShimmerList } from './ShimmerList';

export default { title: 'ShimmerList', component: ShimmerList };

export const Basic = {};
export const TitlesOnly = { args: { showAvatar: false, showSubtitle: false, itemCount: 5 } };
