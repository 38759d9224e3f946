import { StyleSheet } from 'react-native';

/** A card's own button is behind its content, so every part of the content has to let touches through. */
export const pointerEvents = StyleSheet.create({
  /** For parts without controls. */
  none: { pointerEvents: 'none' },
  /** For parts that contain a control. */
  boxNone: { pointerEvents: 'box-none' },
});
