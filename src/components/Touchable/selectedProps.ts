import type { PressableProps } from 'react-native';

/** On phones any control can be "selected". */
export const selectedProps = (_: PressableProps): object | undefined => undefined;
