import { Dimensions, Platform } from 'react-native';

/** Read anew at each access. What is drawn from them belongs into `useWindowDimensions`, which follows a turned phone. */
export const metrics = {
  get device_width() {
    return Dimensions.get('window').width;
  },
  get is_ios() {
    return Platform.OS === 'ios';
  },
  get is_android() {
    return Platform.OS === 'android';
  },
};
