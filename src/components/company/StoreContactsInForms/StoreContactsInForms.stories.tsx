/*
 * Shows the contact rows in a container at most 358 wide.
 */
import { StoreContactsInForms } from './StoreContactsInForms';

export default { title: 'StoreContactsInForms', component: StoreContactsInForms, args: { maxWidth: 358 } };

export const Basic = {};
