/*
 * Shows the logo in a column 400 high, because the logo takes its height from its parent.
 */
import { Container } from '@/components/Container/Container';
import { SplashLogo } from './SplashLogo';

export default {
  title: 'SplashLogo',
  component: SplashLogo,
  args: { maxSize: 200 },
  decorators: [
    (Story: () => React.ReactNode) => (
      <Container height={400}>
        <Story />
      </Container>
    ),
  ],
};

export const Basic = {};
