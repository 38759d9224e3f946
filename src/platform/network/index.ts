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
  // Until the probe has answered, the system's word counts: no start waits for a round trip.
  return NetInfo.addEventListener(({ isInternetReachable, isConnected }) =>
    onChange(isInternetReachable ?? isConnected),
  );
};
