import NetInfo, { NetInfoStateType, type NetInfoState } from '@react-native-community/netinfo';
import { equal } from '@wry/equality';
import { createWatchReachability } from './createWatchReachability';

export const watchReachability = createWatchReachability((onChange) => {
  // NetInfo can't cancel its own probes once they repeat: after a change of network, they would still report what the
  // last one has swallowed.
  NetInfo.configure({ useNativeReachability: false, reachabilityShouldRun: () => false });
  let latest: NetInfoState;
  return NetInfo.addEventListener((state) => {
    // The first state comes three times.
    if (equal(state, latest)) return;
    latest = state;
    // Android starts with an unknown type, which NetInfo takes for no connection.
    onChange(state.type === NetInfoStateType.unknown ? null : state.isConnected);
  });
});
