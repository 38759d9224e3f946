import { Platform } from 'react-native';

/** The system's own header keeps its buttons off the edge, the browser's doesn't. */
export const headerEdge = Platform.OS === 'web' ? { marginHorizontal: 12 } : undefined;
