import { useRef, useState, type ReactNode } from 'react';
import type { View } from 'react-native';
import type { IconType } from '@/components/AwesomeIcon/glyphs';
import type { Color } from '@/theme';
import { requiredContext } from '@/utils/requiredContext';

export interface MenuOption {
  /** A translation key, or a text that is already translated. */
  label: string;
  onClick: () => void;
  hideOption?: boolean;
}

export interface DropdownButtonProps {
  menuOptions: MenuOption[];
  label?: string;
  iconName?: string;
  iconType?: IconType;
  /** Points down while the menu is closed and up while it's open. */
  showArrow?: boolean;
  colorInactive?: Color;
  colorActive?: Color;
  bgInactive?: Color;
  bgActive?: Color;
  /** Aligns the menu with the button's left edge, not its right one. */
  toRight?: boolean;
  /** Keeps the menu at a fixed distance from the side of the screen, wherever the button is. */
  isHeader?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

function useDropdown({
  colorInactive = 'gray.600',
  colorActive = 'gray.600',
  bgInactive = 'transparent',
  bgActive = 'gray.200',
  ...props
}: DropdownButtonProps) {
  const [isOpen, setIsOpen] = useState(false);
  const buttonRef = useRef<View>(null);
  return {
    ...props,
    isOpen,
    buttonRef,
    buttonColor: isOpen ? colorActive : colorInactive,
    buttonBgColor: isOpen ? bgActive : bgInactive,
    onOpenDropdown: () => setIsOpen(true),
    onCloseDropdown: () => setIsOpen(false),
  };
}

export const [DropdownButtonContext, useDropdownButton] =
  requiredContext<ReturnType<typeof useDropdown>>('DropdownButtonProvider');

export function DropdownButtonProvider({ children, ...props }: DropdownButtonProps & { children: ReactNode }) {
  return <DropdownButtonContext value={useDropdown(props)}>{children}</DropdownButtonContext>;
}
