import type { PressableProps } from 'react-native';

/** In browsers a tab is selected, but a button is pressed. */
export const chosenState = ({ role, accessibilityRole = 'button', 'aria-selected': isChosen }: PressableProps) =>
  (role ?? accessibilityRole) === 'button' && isChosen !== undefined
    ? { 'aria-selected': undefined, 'aria-pressed': isChosen }
    : undefined;
