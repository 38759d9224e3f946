import * as NetInfo from '@react-native-community/netinfo';
import { act, renderHook } from '@testing-library/react-native';
import { RETAILER_FLAGS_QUERY, TUTORIAL_QUERY } from '@/api';
import { queueLink } from '@/client/links/queueLink';
import { sandbox, startApp, withSandbox } from '@/testing/sandbox';
import { useConnection } from './ConnectionContext';
import { ConnectionProvider } from './ConnectionProvider';

withSandbox();

const { report } = NetInfo as unknown as {
  report: (isInternetReachable: boolean | null, isConnected?: boolean) => void;
};
const sentOperations = () => sandbox.log().map(({ operation }) => operation);

test('requests wait while the back end is unreachable; until that is known, the app counts as online', async () => {
  queueLink.close();
  const client = startApp();
  const { result } = await renderHook(useConnection, { wrapper: ConnectionProvider });
  const first = client.query({ query: TUTORIAL_QUERY });
  expect(result.current).toEqual({ isOnline: true });
  expect(sentOperations()).toEqual([]);

  // The system reports a network while the probe is still running.
  await act(async () => report(null, true));
  await first;
  expect(result.current).toEqual({ isOnline: true });

  await act(async () => report(false));
  expect(result.current).toEqual({ isOnline: false });
  const later = [client.query({ query: RETAILER_FLAGS_QUERY }), client.query({ query: TUTORIAL_QUERY })];
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(sentOperations()).toEqual(['Tutorial']);

  await act(async () => report(true));
  await Promise.all(later);
  expect(sentOperations()).toEqual(['Tutorial', 'RetailerFlags', 'Tutorial']);
});

test('a response from the back end overrides Android, which reports the network as unusable', async () => {
  const { result } = await renderHook(useConnection, { wrapper: ConnectionProvider });
  await act(async () => report(false, true));
  expect(result.current).toEqual({ isOnline: false });
  const { reachabilityTest } = jest.mocked(NetInfo.default.configure).mock.lastCall![0];
  await act(() => reachabilityTest!({} as Response));
  expect(result.current).toEqual({ isOnline: true });
});

test('`useConnection` throws outside its provider', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(renderHook(useConnection)).rejects.toThrow('useConnection must be used within a ConnectionProvider');
});
