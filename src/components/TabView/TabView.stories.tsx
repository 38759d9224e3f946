/*
 * Shows the tab view in the lower half of the screen, with two filled pages and with a later tab
 * selected first.
 */
import { useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { TabView } from './TabView';

const page = <Container flex={1} bg="danger.color" />;

/**
 * Gives the tab view a definite height, which its pages, stretched by flex, need to fill.
 */
const HalfScreen = ({ children }: { children: React.ReactNode }) => (
  <Container flex={1} justifyContent="flex-end" alignItems="center">
    <Container width="100%" height={useWindowDimensions().height / 2}>
      {children}
    </Container>
  </Container>
);

export default {
  title: 'TabView',
  component: TabView.Root,
  decorators: [
    (Story: () => React.ReactNode) => (
      <HalfScreen>
        <Story />
      </HalfScreen>
    ),
  ],
  parameters: { controls: { exclude: ['children'] } },
};

export const Basic = {
  args: {
    children: [
      <TabView.Tab key="a" title="TAB 1">
        {page}
      </TabView.Tab>,
      <TabView.Tab key="b" title="TAB 2">
        {page}
      </TabView.Tab>,
    ],
  },
};
/**
 * The null is dropped before the tabs are counted, so index 2 is the third tab, expiring, although
 * it's the fourth child. The tabs without children show an empty page.
 */
export const StartsOnTheLast = {
  args: {
    initialIndex: 2,
    children: [
      <TabView.Tab key="offers" title="component.button.active" />,
      <TabView.Tab key="history" title="component.menu.notification">
        {page}
      </TabView.Tab>,
      null,
      <TabView.Tab key="expiring" title="component.menu.config" />,
    ],
  },
};
