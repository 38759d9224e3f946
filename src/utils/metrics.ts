import { Dimensions, Platform } from 'react-native';

/** Read at each access, so a rotation doesn't re-render anything: for layout, use `useWindowDimensions`. */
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
