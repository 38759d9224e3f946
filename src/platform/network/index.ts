import NetInfo from '@react-native-community/netinfo';
import type { WatchReachability } from './types';

export const watchReachability: WatchReachability = (url, onChange) => {
  NetInfo.configure({
    reachabilityUrl: url,
    reachabilityMethod: 'GET',
    async reachabilityTest() {
      // Any response means that the back end is reachable. NetInfo only reports that if its last probe had failed. But
      // in between, Android may have reported the network as unusable: it reports its own verdict at each change, and
      // in a store whose Wi-Fi blocks Google, that's never a better one.
      onChange(true);
      return true;
    },
    useNativeReachability: false,
    // A probe that's sent as the phone is unlocked may fail, because its radio is still asleep.
    reachabilityShortTimeout: 1000,
  });
  // Until the probe has finished, the system's own state counts, so that start-up doesn't wait for a round trip.
  return NetInfo.addEventListener(({ isInternetReachable, isConnected }) =>
    onChange(isInternetReachable ?? isConnected),
  );
};
