import type { TextInputProps } from 'react-native';

/** Returns the platform's name for an `autoComplete` value. */
export const autoCompleteName = (name: TextInputProps['autoComplete']) => name;
