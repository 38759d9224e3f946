/*
 * Shows the separator in both directions, in `gray.400`.
 */
import { Container } from '@/components/Container/Container';
import { Separator } from './Separator';

export default { title: 'Separator', component: Separator, args: { color: 'gray.400' } };

export const Horizontal = {};
/**
 * A vertical line gets its length by stretching, so it needs a parent with a height.
 */
export const Vertical = {
  args: { dir: 'vertical' },
  decorators: [
    (Story: () => React.ReactNode) => (
      <Container flexDirection="row" justifyContent="center" height={80}>
        <Story />
      </Container>
    ),
  ],
};
