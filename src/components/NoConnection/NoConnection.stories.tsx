/*
 * Shows the screen edge to edge, without Storybook's padding around it.
 */
import { NoConnection } from './NoConnection';

export default { title: 'NoConnection', component: NoConnection, parameters: { layout: 'fullscreen' } };

export const Basic = {};
