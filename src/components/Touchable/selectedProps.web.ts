import type { PressableProps } from 'react-native';

/** In browsers `aria-selected` is for tabs and the like. A button has `aria-pressed`. */
export const selectedProps = ({ role, accessibilityRole = 'button', 'aria-selected': isChosen }: PressableProps) =>
  (role ?? accessibilityRole) === 'button' && isChosen !== undefined
    ? { 'aria-selected': undefined, 'aria-pressed': isChosen }
    : undefined;
