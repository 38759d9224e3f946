/*
 * Shows a ruled title with a short Portuguese text.
 */
import { RuledTitle } from './RuledTitle';

export default { title: 'RuledTitle', component: RuledTitle, args: { children: '11 CUPONS DISPONÍVEIS' } };

export const Basic = {};
