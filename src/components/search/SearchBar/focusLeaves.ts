import type { View } from 'react-native';

/** Whether a blur moves the focus out of the box. Always on phones, where only fields have it. */
export const focusLeaves = (_box: View | null, _blur: unknown) => true;
