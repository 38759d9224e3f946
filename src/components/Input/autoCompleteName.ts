import type { TextInputProps } from 'react-native';

/** The platform's `autoComplete` value for a field. */
export const autoCompleteName = (name: TextInputProps['autoComplete']) => name;
