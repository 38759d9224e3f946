import { Platform } from 'react-native';

/** For `Animated`: phones move transforms and opacity off the JavaScript thread; browsers have no such driver. */
export const useNativeDriver = Platform.OS !== 'web';
