import { Platform } from 'react-native';

/**
 * Lowers a line height by too little to see. Rounding may leave a text's box lower than its lines by a hair, and iOS
 * doesn't draw a last line that doesn't fit.
 */
export const fittingLineHeight = (height: number) => (Platform.OS === 'ios' ? height - 0.01 : height);
