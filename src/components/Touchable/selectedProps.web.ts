import type { PressableProps } from 'react-native';

/** In browsers `aria-selected` is for tabs and the like. A button has `aria-pressed`. */
export const selectedProps = ({ role, accessibilityRole = 'button', 'aria-selected': isSelected }: PressableProps) =>
  (role ?? accessibilityRole) === 'button' && isSelected !== undefined
    ? { 'aria-selected': undefined, 'aria-pressed': isSelected }
    : undefined;
