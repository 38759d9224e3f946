/*
 * Shows the error message in its full and its compact form.
 */
import { TryAgain } from './TryAgain';

export default {
  title: 'TryAgain',
  component: TryAgain,
  argTypes: { onPress: { action: 'tried again' } },
};

export const Basic = {};
export const Compact = { args: { compact: true } };
