import * as NetInfo from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';

const { report } = NetInfo as unknown as { report: (isReachable: boolean) => void };

/** What the phone finds out about its network. Until the first time, requests of the providers' app wait. */
export const setOnline = (isReachable: boolean) => act(async () => report(isReachable));
