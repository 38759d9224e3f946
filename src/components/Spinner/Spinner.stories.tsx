/*
 * Shows the loading spinner in its default colour and in grey.
 */
import { Spinner } from './Spinner';

export default { title: 'Spinner', component: Spinner };

export const Basic = {};
export const Grey = { args: { color: 'gray.500' } };
