/*
 * Checks that reachability reports open and close the request queue and set `isOnline` with it.
 * Network states go in through the mocked `report` or `setOnline`, and the sandbox's log shows
 * which operations were really sent. The first test is one sequence in which that log keeps
 * growing, so its expectations depend on the order of the steps.
 */
import * as NetInfo from '@react-native-community/netinfo';
import { act, renderHook } from '@testing-library/react-native';
import { RETAILER_FLAGS_QUERY, TUTORIAL_QUERY } from '@/api';
import { queueLink } from '@/client/links/queueLink';
import { setOnline } from '@/testing/network';
import { holdResponse, sandbox, startApp, withSandbox } from '@/testing/sandbox';
import { useConnection } from './ConnectionContext';
import { ConnectionProvider } from './ConnectionProvider';

withSandbox();

const { report } = NetInfo as unknown as { report: (isConnected: boolean, type?: string) => void };
const sentOperations = () => sandbox.log().map(({ operation }) => operation);

test('requests wait while the back end is unreachable; until that is known, the app counts as online', async () => {
  // The provider touches the queue only when a report comes, so the test itself sets the closed
  // state that precedes the first one.
  queueLink.close();
  const client = startApp();
  const { result } = await renderHook(useConnection, { wrapper: ConnectionProvider });
  const first = client.query({ query: TUTORIAL_QUERY });
  expect(result.current).toEqual({ isOnline: true });
  expect(sentOperations()).toEqual([]);

  // Android's first state isn't an outage, so the back end is asked.
  const probe = holdResponse('?query=');
  await act(async () => report(false, 'unknown'));
  await probe.arrival;
  expect(result.current).toEqual({ isOnline: true });
  expect(sentOperations()).toEqual([]);
  probe.release();
  await first;

  await setOnline(false);
  expect(result.current).toEqual({ isOnline: false });
  const later = [client.query({ query: RETAILER_FLAGS_QUERY }), client.query({ query: TUTORIAL_QUERY })];
  // Time in which a request that wasn't held would show up in the log.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(sentOperations()).toEqual(['Tutorial']);

  await setOnline(true);
  expect(result.current).toEqual({ isOnline: true });
  await Promise.all(later);
  expect(sentOperations()).toEqual(['Tutorial', 'RetailerFlags', 'Tutorial']);
});

test('`useConnection` throws outside its provider', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await expect(renderHook(useConnection)).rejects.toThrow('useConnection must be used within a ConnectionProvider');
});
