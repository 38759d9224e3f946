/** What phones have and Node lacks, kept in memory. */
import 'react-native-gesture-handler/jestSetup';

jest.mock('react-native-mmkv', () => {
  const saved = new Map<string, string>();
  const store = {
    getString: (key: string) => saved.get(key),
    set: (key: string, text: string) => saved.set(key, text),
    remove: (key: string) => saved.delete(key),
    clearAll: () => saved.clear(),
  };
  return { createMMKV: () => store };
});

jest.mock('expo-secure-store', () => {
  const saved = new Map<string, string>();
  return {
    getItem: (key: string) => saved.get(key) ?? null,
    setItem: (key: string, secret: string) => void saved.set(key, secret),
  };
});

jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array) =>
    jest.requireActual<typeof import('node:crypto')>('node:crypto').webcrypto.getRandomValues(bytes),
}));

type MockListener = (state: { isInternetReachable: boolean | null }) => void;
jest.mock('@react-native-community/netinfo', () => {
  const listeners = new Set<MockListener>();
  return {
    configure: jest.fn(),
    addEventListener: (listener: MockListener) => {
      listeners.add(listener);
      listener({ isInternetReachable: null });
      return () => listeners.delete(listener);
    },
    /** For tests: what the phone finds out about its network. */
    report: (isInternetReachable: boolean | null) => listeners.forEach((listener) => listener({ isInternetReachable })),
  };
});

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

/** Shows what stands in a sheet, without its gestures. */
jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }));
