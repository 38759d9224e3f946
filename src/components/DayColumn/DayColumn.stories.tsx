/*
 * Shows the column for one fixed day, given as a string.
 */
import { DayColumn } from './DayColumn';

export default { title: 'DayColumn', component: DayColumn, args: { day: '2024-03-15' } };

export const Basic = {};
