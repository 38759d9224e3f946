/*
 * Catalogue entry for the floating bar in its shown state, with a translated text as its content
 * and the press logged.
 */
import { Text } from '@/components/Text/Text';
import { FloatingBar } from './FloatingBar';

export default {
  title: 'FloatingBar',
  component: FloatingBar,
  args: {
    show: true,
    distanceToBottom: 20,
    accessibilityLabel: 'Continuar',
    children: <Text color="client.secondary.color">screen.cart.footer_continue</Text>,
  },
  argTypes: { onPress: { action: 'pressed' } },
  parameters: { layout: 'fullscreen' },
};

export const Shown = {};
