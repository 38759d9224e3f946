/*
 * Checks how the two selection hooks turn a chosen or saved id into a store or unit from the
 * cache. The tests mount a hook, fill the cache with fetchList or a direct write, then compare the
 * hook's result with the reactive variables and the sandbox's request log. Hook and fetchList
 * render separately and meet only in the shared cache.
 */
import type { ReactNode } from 'react';
import { useApolloClient } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { GET_ALL_STORES_QUERY, GET_UNITS_QUERY, REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { cache } from '@/client/cache';
import { GraphClientProvider } from '@/client/GraphClientProvider';
import { STORE_QUERY, UNIT_QUERY } from '@/client/local/documents';
import { selectedStoreIdReactiveVar, selectedUnitIdReactiveVar } from '@/client/local/persistedVariables';
import type { Operation } from '@/client/operations';
import { sandbox, withSandbox } from '@/testing/sandbox';
import { useSelectedStore } from './useSelectedStore';
import { useSelectedUnit } from './useSelectedUnit';

withSandbox();
// The variables live at module level and would carry one test's selection into the next.
beforeEach(() => {
  selectedStoreIdReactiveVar(null);
  selectedUnitIdReactiveVar(null);
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>{children}</GraphClientProvider>
);
/** Fetches a list, as another part of the app would. */
async function fetchList<Data>(query: Operation<Data, Record<string, never>>) {
  const { result } = await renderHook(useApolloClient, { wrapper });
  return act(async () => (await result.current.query({ query })).data!);
}
const requestCount = (operation: string) => sandbox.log().filter((entry) => entry.operation === operation).length;

test('a store is selected by its id and read from the cached list', async () => {
  const { result } = await renderHook(useSelectedStore, { wrapper });
  const [first, second] = (await fetchList(GET_ALL_STORES_QUERY)).stores!;
  expect(result.current[0]).toBeUndefined();

  for (const store of [first!, second!]) {
    await act(async () => result.current[1](store.id));
    expect(result.current[0]?.name).toBe(store.name);
  }
  // An id that the list lacks gives undefined and causes no new request: the count stays at the 1
  // that fetchList made.
  await act(async () => result.current[1]('gone'));
  expect(result.current[0]).toBeUndefined();
  expect(requestCount('GetAllStores')).toBe(1);
});

test('a store that an earlier version of the app has saved is selected without a request', async () => {
  const { result } = await renderHook(useSelectedStore, { wrapper });
  // Written after the hook has mounted, so the hook has to notice the change in the cache and copy
  // '101' into the variable.
  await act(async () => void cache.writeQuery({ query: STORE_QUERY, data: { store: { id: '101' } } }));
  await waitFor(() => expect(selectedStoreIdReactiveVar()).toBe('101'));
  // The id is selected, but there's no store to show yet, as nothing has loaded the list.
  expect([result.current[0], requestCount('GetAllStores')]).toEqual([undefined, 0]);
});

test('a unit that is not offered in the app counts as none', async () => {
  const { result } = await renderHook(useSelectedUnit, { wrapper });
  const { units } = await fetchList(GET_UNITS_QUERY);
  // The offered unit goes first: its name proves that choosing works, so the undefined that
  // follows comes from the unit's mobile flag.
  for (const isMobile of [true, false]) {
    const unit = units!.find((unit) => unit!.mobile === isMobile)!;
    await act(async () => result.current[1](unit._id!));
    expect(result.current[0]?.name).toBe(isMobile ? unit.name : undefined);
  }
});

test('a saved unit is selected once the list has loaded, unless the shopper has chosen another meanwhile', async () => {
  const saveUnit = () => act(async () => void cache.writeQuery({ query: UNIT_QUERY, data: { unit: { _id: 'old' } } }));
  await renderHook(useSelectedUnit, { wrapper });
  await saveUnit();
  await waitFor(() => expect(selectedUnitIdReactiveVar()).toBe('old'));
  expect(requestCount('GetUnits')).toBe(1);

  // The delay leaves 50 ms in which the shopper can choose while the list is loading.
  sandbox.plan({ operation: 'GetUnits', outcome: 'delay', ms: 50 });
  // The reset has to come before the variable is cleared: with 'old' still saved, an empty id
  // would start the selection at once.
  await act(() => cache.reset());
  await act(async () => void selectedUnitIdReactiveVar(null));
  await saveUnit();
  await waitFor(() => expect(requestCount('GetUnits')).toBe(2));
  await act(async () => void selectedUnitIdReactiveVar('new'));
  // 100 ms outlasts the delay of 50, so the late answer has had its chance to overwrite 'new'.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(selectedUnitIdReactiveVar()).toBe('new');
});
