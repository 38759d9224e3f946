import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { DropdownButton } from '@/components/DropdownButton/DropdownButton';
import type { MenuOption } from '@/components/DropdownButton/DropdownButtonProvider';
import { translate } from '@/translations';

interface MenuRowProps {
  name: string;
  menuOptions: MenuOption[];
  children: ReactNode;
}

/** The menu is next to the pressable content, not inside it: a screen reader can't reach a button inside another. */
export const MenuRow = ({ name, menuOptions, children }: MenuRowProps) => (
  <Container flexDirection="row" alignItems="center" gap="t3" borderBottomWidth={1} borderColor="gray.200">
    {children}
    <DropdownButton
      menuOptions={menuOptions}
      accessibilityLabel={`${translate('accessibility.component.dropdown_button.more')}: ${name}`}
    />
  </Container>
);
