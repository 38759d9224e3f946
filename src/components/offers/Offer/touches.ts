import { StyleSheet } from 'react-native';

/** A card's own button lies below its content, so each part tells which touches it leaves to it. */
export const touches = StyleSheet.create({
  /** Only to be seen. */
  through: { pointerEvents: 'none' },
  /** Has something to touch in it. */
  between: { pointerEvents: 'box-none' },
});
