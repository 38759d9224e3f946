/*
 * Shows the menu button in three looks: the default dots, a label with an arrow, and a label with
 * both an icon and an arrow.
 */
import type { ComponentProps } from 'react';
import { Container } from '@/components/Container/Container';
import { DropdownButton } from './DropdownButton';

function DropdownButtonStory({ onClick, ...props }: ComponentProps<typeof DropdownButton> & { onClick: () => void }) {
  const menuOptions = [
    { label: 'screen.cart.add_all_to_shop_list', onClick },
    { label: 'screen.cart.empty_cart', onClick },
    { label: 'Remover item', onClick },
  ];
  // Puts the button on the side from which its menu has room to open: at the left if the menu
  // follows the button's left edge, otherwise at the right.
  return (
    <Container alignItems={props.toRight ? 'flex-start' : 'flex-end'}>
      <DropdownButton {...props} menuOptions={menuOptions} />
    </Container>
  );
}

export default {
  title: 'DropdownButton',
  component: DropdownButtonStory,
  argTypes: { onClick: { action: 'chosen' } },
};

export const ThreeDots = {};
export const WithLabel = { args: { label: 'component.button.edit', showArrow: true, toRight: true } };
export const WithIcon = { args: { label: 'component.button.edit', iconName: 'pen', showArrow: true } };
