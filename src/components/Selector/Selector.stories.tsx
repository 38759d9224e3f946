/*
 * Shows a selector with two options, plain, in a card and while loading. The titles are
 * translation keys, and each element belongs to its option.
 */
import { Text } from '@/components/Text/Text';
import { Selector } from './Selector';

export default {
  title: 'Selector',
  component: Selector,
  args: {
    options: [
      { title: 'component.menu.club', element: <Text raw>Ofertas do clube</Text> },
      { title: 'component.menu.ecommerce', element: <Text raw>Ofertas da loja online</Text> },
    ],
  },
  argTypes: { onChange: { action: 'selected' } },
};

export const Basic = {};
export const InCard = { args: { card: true, activeColor: 'PRIMARY' } };
/**
 * Indexes start at 0, so the second option is selected here.
 */
export const Loading = { args: { loading: true, initialIndex: 1 } };
