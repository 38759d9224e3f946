/*
 * Storybook entry for `Card`, centred by a decorator. `bg` gets a plain text control, and
 * `children` is left out of the controls because it's a React element.
 */
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { Card } from './Card';

export default {
  title: 'Atoms/Card',
  component: Card,
  args: { children: <Text raw>this is a card</Text> },
  argTypes: { bg: { type: 'string' } },
  parameters: { controls: { exclude: ['children'] } },
  decorators: [
    (Story: () => React.ReactNode) => (
      <Container flex={1} alignItems="center" justifyContent="center">
        <Story />
      </Container>
    ),
  ],
};

export const Basic = {};
