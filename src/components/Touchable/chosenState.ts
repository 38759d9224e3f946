import type { PressableProps } from 'react-native';

/** Phones say "selected" of anything. */
export const chosenState = (_: PressableProps): object | undefined => undefined;
