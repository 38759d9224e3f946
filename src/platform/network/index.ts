import NetInfo from '@react-native-community/netinfo';
import type { WatchReachability } from './types';

export const watchReachability: WatchReachability = (address, onChange) => {
  NetInfo.configure({
    reachabilityUrl: address,
    reachabilityMethod: 'GET',
    async reachabilityTest() {
      // Whatever it answers, it was reached. NetInfo tells of that only where its last probe had failed. But in between,
      // Android may have called the network useless: each change of it brings the system's own verdict, which in a shop's
      // Wi-Fi without Google never gets better.
      onChange(true);
      return true;
    },
    useNativeReachability: false,
    // A probe from the moment that unlocks the phone may fail: its radio still slept.
    reachabilityShortTimeout: 1000,
  });
  // Until the probe has answered, the system's word counts: no start waits for a round trip.
  return NetInfo.addEventListener(({ isInternetReachable, isConnected }) =>
    onChange(isInternetReachable ?? isConnected),
  );
};
