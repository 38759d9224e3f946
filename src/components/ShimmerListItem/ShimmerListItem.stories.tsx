/*
 * Shows the placeholder row with all its parts and with the title alone.
 */
import { ShimmerListItem } from './ShimmerListItem';

export default { title: 'ShimmerListItem', component: ShimmerListItem, args: { showAvatar: true, showSubtitle: true } };

export const Basic = {};
export const TitleOnly = { args: { showAvatar: false, showSubtitle: false } };
