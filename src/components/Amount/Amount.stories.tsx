/*
 * Shows `Amount` with a sample value and colour that controls can change.
 */
import { Amount } from './Amount';

export default { title: 'Amount', component: Amount, args: { value: 1234.5, color: 'success.color' } };

export const Basic = {};
