/*
 * Shows the bar with a total that has both thousands and cents.
 */
import { ContinueBar } from './ContinueBar';

export default {
  title: 'ContinueBar',
  component: ContinueBar,
  args: { show: true, total: 1234.56 },
  argTypes: { onPress: { action: 'pressed' } },
  parameters: { layout: 'fullscreen' },
};

export const Shown = {};
