import type { View } from 'react-native';

/** Whether a blur moves the focus out of the box. Always true on phones, where only text fields can be focused. */
export const focusLeaves = (_box: View | null, _blur: unknown) => true;
