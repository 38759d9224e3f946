import type { TextInputProps } from 'react-native';

/** What a field holds, by the name under which the system fills it in. */
export const autoCompleteName = (name: TextInputProps['autoComplete']) => name;
