import { Platform } from 'react-native';

/** Native headers inset their buttons by themselves, the one in browsers doesn't. */
export const headerButtonInset = Platform.OS === 'web' ? { marginHorizontal: 12 } : undefined;
