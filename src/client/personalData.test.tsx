/*
 * Checks against the sandbox that ending a session causes no network traffic. A login mutation
 * supplies the token, one hook then keeps a query that ignores the token and one that depends on
 * it mounted together, and the sandbox's log is compared from just before the token and the
 * personal records are removed.
 */
import type { ReactNode } from 'react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { LOGIN_MUTATION, REFRESH_ACCESS_TOKEN_MUTATION, useMeQuery, useTutorialQuery } from '@/api';
import { sandbox, withSandbox, startApp } from '@/testing/sandbox';
import { GraphClientProvider } from './GraphClientProvider';
import { TOKEN_QUERY } from './local/documents';
import { useCachedQuery } from './local/useCachedQuery';
import { clearPersonalData } from './personalData';
import { writeTokens } from './tokens';

withSandbox();

const wrapper = ({ children }: { children: ReactNode }) => (
  <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>{children}</GraphClientProvider>
);

test('a logout refetches nothing for the screens that are open', async () => {
  const { data } = await startApp().mutate({
    mutation: LOGIN_MUTATION,
    variables: { username: 'ana@example.com', password: 'sandbox123' },
    fetchPolicy: 'no-cache',
  });
  writeTokens({ token: data!.login!.accessToken });

  const { result } = await renderHook(
    () => {
      useTutorialQuery();
      const isLoggedIn = Boolean(useCachedQuery(TOKEN_QUERY)?.token);
      return useMeQuery({ skip: !isLoggedIn });
    },
    { wrapper },
  );
  await waitFor(() => expect(result.current.data?.me).toBeTruthy());
  const before = sandbox.log().length;

  await act(async () => {
    writeTokens({ token: null, refreshToken: null });
    clearPersonalData();
  });
  // A refetch would start asynchronously, so without this wait the log could look empty merely
  // because it was read too early.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(result.current.data).toBeUndefined();
  expect(sandbox.log().slice(before)).toEqual([]);
});
