/*
 * Shows the button in dark gray instead of its default white.
 */
import { TutorialButton } from './TutorialButton';

export default {
  title: 'TutorialButton',
  component: TutorialButton,
  args: { color: 'gray.800' },
  argTypes: { onPress: { action: 'pressed' } },
};

export const Basic = {};
