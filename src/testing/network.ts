import * as NetInfo from '@react-native-community/netinfo';
import { act } from '@testing-library/react-native';

const { report } = NetInfo as unknown as { report: (isConnected: boolean) => void };

/** Connects the device to a network, or disconnects it. Requests from inside `AppProviders` wait for a network. */
export const setOnline = (isConnected: boolean) => act(async () => report(isConnected));
