import * as NetInfo from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';

const { report } = NetInfo as unknown as { report: (isReachable: boolean) => void };

/** Reports whether the device is online. Requests from inside `AppProviders` wait until the first report. */
export const setOnline = (isReachable: boolean) => act(async () => report(isReachable));
