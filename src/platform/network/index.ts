import NetInfo from '@react-native-community/netinfo';
import type { WatchReachability } from './types';

export const watchReachability: WatchReachability = (address, onChange) => {
  NetInfo.configure({
    reachabilityUrl: address,
    reachabilityMethod: 'GET',
    // Whatever it answers, it was reached.
    reachabilityTest: async () => true,
    useNativeReachability: false,
  });
  return NetInfo.addEventListener(({ isInternetReachable }) => onChange(isInternetReachable));
};
