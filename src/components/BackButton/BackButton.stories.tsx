/*
 * Shows the back button in its default colour and tinted with a client colour.
 */
import { BackButton } from './BackButton';

export default { title: 'BackButton', component: BackButton, argTypes: { onPress: { action: 'back' } } };

export const Basic = {};
export const Tinted = { args: { tintColor: 'client.primary.backgroundColor' } };
