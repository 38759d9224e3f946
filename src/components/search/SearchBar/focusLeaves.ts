import type { View } from 'react-native';

/** Whether a blur takes the focus out of the box. On phones only fields have it. */
export const focusLeaves = (_box: View | null, _blur: unknown) => true;
