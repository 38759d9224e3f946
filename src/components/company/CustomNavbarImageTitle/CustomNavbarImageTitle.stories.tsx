/*
 * Shows the title without an imageUrl, so the configured logo applies.
 */
import { CustomNavbarImageTitle } from './CustomNavbarImageTitle';

export default { title: 'CustomNavbarImageTitle', component: CustomNavbarImageTitle };

export const Basic = {};
