/*
 * Runs the operation hooks against a sandbox back end and checks what reaches their callbacks,
 * their results, the cache and the log of requests. A test plans the outcomes of an operation
 * first, then renders a hook and calls it; requests without a plan get the sandbox's usual answer.
 * Where `fetch` itself is replaced, requests never reach the sandbox, so they are missing from its
 * log. Tests of retries and time limits move a fake clock by hand, while the others wait in real
 * time.
 */
import type { ReactNode } from 'react';
import { NetworkStatus } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import {
  CANCEL_ORDER_MUTATION,
  REFRESH_ACCESS_TOKEN_MUTATION,
  RETAILER_FLAGS_QUERY,
  TRACK_USER_MUTATION,
  TUTORIAL_QUERY,
  useAppMenuButtonsLazyQuery,
  useCancelOrderMutation,
  useCursorPaginatedSalesQuery,
  useLoginMutation,
  usePaginatedSalesQuery,
  useRetailerFlagsQuery,
  useSendEmailMutation,
  useTutorialQuery,
} from '@/api';
import { saveLogin } from '@/testing/logIn';
import { changeResponses, sandbox, sent, withSandbox } from '@/testing/sandbox';
import { cache } from './cache';
import { exceptionName, failureText } from './errors';
import { GraphClientProvider } from './GraphClientProvider';
import { queueLink } from './links/queueLink';
import { MUTATION_TIME_LIMIT } from './links/timeLimitLink';
import { mutationHook, queryHook } from './operations';
import { refreshActive } from './refreshActive';

// Also covers a test that throws before it restores the clock itself; the next one would otherwise
// wait on timers that nothing moves.
afterEach(() => void jest.useRealTimers());
withSandbox();

const wrapper = ({ children }: { children: ReactNode }) => (
  <GraphClientProvider refreshOperation={REFRESH_ACCESS_TOKEN_MUTATION}>{children}</GraphClientProvider>
);
/**
 * Names in the order of arrival. Tests compare the whole list, so one request too many fails them
 * just as a missing one does.
 */
const sentOperations = () => sandbox.log().map(({ operation }) => operation);

/** Calls `begin` with fake timers, lets this many ms and a second more pass, and returns its result. */
async function after<Result>(ms: number, begin: () => Promise<Result>) {
  // The clock must be faked before `begin` runs, or the timers it starts would be real ones.
  jest.useFakeTimers();
  // Both run side by side: awaiting `begin` first would hang, because its timers fire only while
  // the clock is being moved.
  const [result] = await Promise.all([begin(), jest.advanceTimersByTimeAsync(ms + 1000)]);
  jest.useRealTimers();
  return result;
}

describe('a query', () => {
  test('reports each response once, even if it equals the last one, but no cache writes', async () => {
    const onCompleted = jest.fn();
    const { result } = await renderHook(() => useTutorialQuery({ onCompleted }), { wrapper });
    await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(1));

    // The response equals the first one and so do the variables, so it's reported only because the
    // status went from refetching to ready.
    await act(() => result.current.refetch());
    expect(onCompleted).toHaveBeenCalledTimes(2);

    const tutorial = result.current.data!.tutorial.map((slide) => ({ ...slide!, title: 'Outro' }));
    // This write goes from ready to ready with the same variables, which isn't a completed
    // request.
    await act(async () => cache.writeQuery({ query: TUTORIAL_QUERY, data: { tutorial } }));
    // The write has to reach the hook before the calls are counted; otherwise the count would
    // prove nothing.
    await waitFor(() => expect(result.current.data).toEqual({ tutorial }));
    expect(onCompleted).toHaveBeenCalledTimes(2);
  });

  test('reports its error, and a failed refresh rejects', async () => {
    // One failure is for the first load and one for the first `refetch`. The second `refetch` gets
    // the usual answer and clears the error.
    sandbox.plan({ operation: 'Tutorial', outcome: 'error', message: 'Falhou', times: 2 });
    const onError = jest.fn();
    const { result } = await renderHook(() => useTutorialQuery({ onError }), { wrapper });
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
    expect(result.current.error?.message).toBe('Falhou');
    await act(() => expect(result.current.refetch()).rejects.toThrow('Falhou'));
    await act(() => result.current.refetch());
    expect(result.current.error).toBeUndefined();
  });

  test.each(['network-only', 'cache-and-network', 'no-cache'] as const)(
    '(%s) that got no response is sent again, ever more rarely and unseen until there is one',
    async (fetchPolicy) => {
      jest.useFakeTimers();
      const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60 * 1000));
      const { fetch } = globalThis;
      // A 502 comes from a gateway, not from the back end, so it counts as no response.
      const gateway = jest.fn(async () => new Response('', { status: 502 }));
      globalThis.fetch = gateway;
      const [onError, onCompleted] = [jest.fn(), jest.fn()];
      const statuses: NetworkStatus[] = [];
      const { result } = await renderHook(
        () => {
          const query = useTutorialQuery({ fetchPolicy, onError, onCompleted });
          statuses.push(query.networkStatus);
          return query;
        },
        { wrapper },
      );
      await pass(1);
      expect(onError).toHaveBeenCalledTimes(1);
      // The first minute holds the quick repeats of the first attempt. Only what follows is
      // measured.
      const requestCount = gateway.mock.calls.length;
      await pass(60);
      // At most 12 requests in 60 minutes: on average, five minutes or more lie between them.
      expect(gateway.mock.calls.length - requestCount).toBeLessThan(13);

      globalThis.fetch = fetch;
      // After an outage of the network, nobody waits for long.
      queueLink.close();
      queueLink.open();
      // 0.1 minutes are six seconds, far less than the pauses between retries during the past
      // hour.
      await pass(0.1);
      expect(result.current).toMatchObject({ data: { tutorial: expect.any(Array) }, error: undefined });
      // The set keeps each status once, in the order of first appearance. A retry that showed up
      // as a refetch, for example, would add a fourth.
      expect([...new Set(statuses)]).toEqual([NetworkStatus.loading, NetworkStatus.error, NetworkStatus.ready]);
      // The status before was an error without data, so `useOperationResults` takes the data as a
      // late first result.
      expect(onCompleted).toHaveBeenCalledTimes(1);
      expect(onError).toHaveBeenCalledTimes(1);
    },
  );

  // The number is how many requests one late retry makes: five if `fetch` rejects, as it does
  // without a network, but one if a 503 shows that a server was reached.
  test.each([
    ['repeated at once in a dead spot', 5, () => Promise.reject(new TypeError('Failed to fetch'))],
    ['not repeated at once if the back end struggles', 1, async () => new Response('', { status: 503 })],
  ])('that is sent again later is %s', async (_, requestCount, fail) => {
    jest.useFakeTimers();
    const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    const failing = jest.fn(fail);
    globalThis.fetch = failing;
    const { result } = await renderHook(() => useTutorialQuery(), { wrapper });
    // Small steps stop the clock within 100 ms of the error, so the 14.5 seconds below start at
    // nearly the same point in both cases.
    while (!result.current.error) await pass(0.1);
    // Forgets the requests of the first attempt, leaving those of the late retry to be counted.
    failing.mockClear();
    await pass(14.5);
    expect(failing).toHaveBeenCalledTimes(requestCount);
  });

  test.each(['network-only', 'no-cache'] as const)(
    '(%s) that the shopper retries waits for no other retry, which may hang in a dead spot',
    async (fetchPolicy) => {
      jest.useFakeTimers();
      const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
      const { fetch } = globalThis;
      // Never settles, so a request ends only if the client gives up on it.
      const deadSpot = jest.fn(() => new Promise<Response>(() => {}));
      globalThis.fetch = deadSpot;
      // Requests that share a `serialKey` go one after another, so without an exception the
      // shopper's retry would queue behind the hanging one.
      const context = { serialKey: 'tutorial' };
      const { result } = await renderHook(() => useTutorialQuery({ fetchPolicy, context }), { wrapper });
      // At the third request the error is already showing, so what hangs now is a retry in the
      // background.
      while (deadSpot.mock.calls.length < 3) await pass(1000);
      expect(result.current.error).toBeDefined();

      globalThis.fetch = fetch;
      // Not awaited, since it can finish only once the clock moves on the next line.
      void result.current.refetch();
      await pass(1000);
      expect(result.current.data).toBeDefined();
      // Gives the hanging retry time to run out: its failure must not replace the data that has
      // arrived since.
      await pass(60_000);
      expect(result.current.error).toBeUndefined();
      // The requests in the dead spot went to the fake `fetch`, so the log holds just the
      // shopper's retry.
      expect(sentOperations()).toHaveLength(1);
    },
  );

  test('is not sent again once there is a response, even if that is an error', async () => {
    // With a fake `queueMicrotask`, the clock breaks when a response cancels a timer that's due.
    jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
    sandbox.plan({ operation: 'Tutorial', outcome: 'status', status: 502, times: 5 });
    // Far more errors than needed: if retries went on, they'd be logged and the count of requests
    // would exceed 5 + 1 = 6.
    sandbox.plan({ operation: 'Tutorial', outcome: 'error', message: 'Falhou', times: 100 });
    const onError = jest.fn();
    const { result } = await renderHook(() => useTutorialQuery({ onError }), { wrapper });
    await act(() => jest.advanceTimersByTimeAsync(60 * 60 * 1000));
    expect(result.current.error?.message).toBe('Falhou');
    expect(sentOperations()).toHaveLength(6);
    // The 502 was reported first. The later GraphQL error follows an error status with the same
    // variables and brings no data, so it's neither a first result nor a completed one.
    expect(onError).toHaveBeenCalledTimes(1);
  });

  test('that is skipped has no data, even after a response', async () => {
    const { result, rerender } = await renderHook(({ skip }: { skip: boolean }) => useTutorialQuery({ skip }), {
      wrapper,
      initialProps: { skip: false },
    });
    await waitFor(() => expect(result.current.data).toBeDefined());
    await rerender({ skip: true });
    expect(result.current.data).toBeUndefined();
  });

  test('that is lazy reports to the callbacks of the call, not to those of the hook', async () => {
    const [ofTheHook, ofTheCall] = [jest.fn(), jest.fn()];
    const { result } = await renderHook(() => useAppMenuButtonsLazyQuery({ onCompleted: ofTheHook }), { wrapper });
    // Rendering a lazy hook sends nothing; the request starts with the call below.
    expect(sentOperations()).toEqual([]);
    const call = { variables: { club: true }, onCompleted: ofTheCall };
    const response = await act(() => result.current[0](call));
    expect(response.data?.appMenuButtons.length).toBeGreaterThan(0);
    expect([ofTheHook.mock.calls.length, ofTheCall.mock.calls.length]).toEqual([0, 1]);

    sandbox.plan({ operation: 'AppMenuButtons', outcome: 'error', message: 'Falhou' });
    // A failed lazy query resolves with its `error`, whereas `refetch` rejects.
    expect((await act(() => result.current[0]())).error?.message).toBe('Falhou');
  });

  test('marked as secret is never cached, whatever fetch policy its caller sets', async () => {
    // `network-only` skips reading the cache but still writes responses to it, so the trait has to
    // win over the option.
    const useSecretQuery = queryHook(TUTORIAL_QUERY, { secret: true });
    const { result } = await renderHook(() => useSecretQuery({ fetchPolicy: 'network-only' }), { wrapper });
    await waitFor(() => expect(result.current.data?.tutorial.length).toBeGreaterThan(0));
    expect(cache.extract().ROOT_QUERY).not.toHaveProperty('tutorial');
  });
});

describe('a mutation', () => {
  const screenShown = {
    screen: 'Home',
    generalTrackingInfo: { unitId: '', timestamp: '0' },
    userTrackingInfo: { activity: 'ACTIVE' as const },
  };
  const wrong = { username: 'ana@example.com', password: 'wrong one' };
  const right = { ...wrong, password: 'sandbox123' };

  test('rejects on failure unless there is an `onError`', async () => {
    const { result } = await renderHook(() => useLoginMutation(), { wrapper });
    const onError = jest.fn();
    await act(async () => {
      await expect(result.current[0]({ variables: wrong })).rejects.toThrow();
      // With an `onError` the same failure resolves, with no data.
      expect((await result.current[0]({ variables: wrong, onError })).data).toBeUndefined();
    });
    expect(exceptionName(onError.mock.calls[0][0])).toBe('InvalidPasswordError');
    // An exception from the callback itself isn't swallowed: it rejects the call even though an
    // `onError` was given.
    const onErrorThatThrows = () => {
      throw new Error('raised');
    };
    await act(() =>
      expect(result.current[0]({ variables: wrong, onError: onErrorThatThrows })).rejects.toThrow('raised'),
    );
  });

  test("prefers the callback of the call to the hook's", async () => {
    const [ofTheHook, ofTheCall] = [jest.fn(), jest.fn()];
    const { result } = await renderHook(() => useLoginMutation({ variables: right, onCompleted: ofTheHook }), {
      wrapper,
    });
    // Only the callback is replaced. The variables still come from the hook's options.
    await act(() => result.current[0]({ onCompleted: ofTheCall }));
    expect([ofTheHook.mock.calls.length, ofTheCall.mock.calls.length]).toEqual([0, 1]);
    await act(() => result.current[0]());
    // One call in total: this one comes from the run without options, as the run before it left
    // the hook's callback alone.
    expect(ofTheHook).toHaveBeenCalledTimes(1);
    // Searching the whole cache as text finds the name however deeply it's nested.
    expect(JSON.stringify(cache.extract())).not.toContain('Ana Beatriz');
  });

  test('refetches its `refetchQueries`, except skipped ones', async () => {
    const useChange = mutationHook(TRACK_USER_MUTATION, { refetchQueries: [TUTORIAL_QUERY, RETAILER_FLAGS_QUERY] });
    const { result } = await renderHook(
      () => {
        useTutorialQuery();
        // Mounted but skipped: naming it in `refetchQueries` must not make it send its first
        // request.
        useRetailerFlagsQuery({ skip: true });
        return useChange({ variables: screenShown });
      },
      { wrapper },
    );
    // The first load has to be over, so that the second `Tutorial` in the log can only be the
    // refetch.
    await waitFor(() => expect(sentOperations()).toEqual(['Tutorial']));
    await act(() => result.current[0]());
    await waitFor(() => expect(sentOperations()).toEqual(['Tutorial', 'TrackUser', 'Tutorial']));
  });
});

// Tested by the compiler: without a `refusal`, a response that says no would count as success.
// @ts-expect-error The traits lack `refusal`.
mutationHook(CANCEL_ORDER_MUTATION);

// Each test disturbs the answer to `CancelOrder`. `OrderDetails` is the check whether the order
// was cancelled after all, and its place in the log shows when that check ran.
describe('a mutation that must not run twice', () => {
  const order = { orderId: '5825' };
  const start = async () => {
    // Logs in through the sandbox, which is why the lists of requests below begin with `Login`.
    await saveLogin();
    return (await renderHook(() => useCancelOrderMutation(), { wrapper })).result;
  };
  const cancel = async ({ current: [run] }: Awaited<ReturnType<typeof start>>, variables = order) => {
    const [onCompleted, onError] = [jest.fn(), jest.fn()];
    await act(() => run({ variables, onCompleted, onError }));
    // Success gives `[1, undefined]`, a failure `[0, text]`. Checking both shows that exactly one
    // of the callbacks ran.
    return [onCompleted.mock.calls.length, onError.mock.lastCall && failureText(onError.mock.lastCall[0])];
  };
  const done = [1, undefined];

  test('succeeds if only its response was lost', async () => {
    const hook = await start();
    sandbox.plan({ operation: 'CancelOrder', outcome: 'cut' });
    expect(await cancel(hook)).toEqual(done);
    expect(sentOperations()).toEqual(['Login', 'CancelOrder', 'OrderDetails']);
  });

  test('succeeds if it was carried out, but its response is null', async () => {
    const hook = await start();
    // The sandbox still cancels the order; just the answer is altered on its way back.
    changeResponses('CancelOrder', ({ data }) => (data.cancelOrder = null));
    expect(await cancel(hook)).toEqual(done);
  });

  test('succeeds if it was carried out and no response ever arrives', async () => {
    const hook = await start();
    // The answer is due after ten time limits, but the clock stops a second after the first one,
    // so only the limit can end the request.
    sandbox.plan({ operation: 'CancelOrder', outcome: 'late', ms: 10 * MUTATION_TIME_LIMIT });
    expect(await after(MUTATION_TIME_LIMIT, () => cancel(hook))).toEqual(done);
    expect(sentOperations()).toEqual(['Login', 'CancelOrder', 'OrderDetails']);
  });

  test('has an unknown outcome if there is no sign of it, and is sent again only if there still is none', async () => {
    const hook = await start();
    sandbox.plan({ operation: 'CancelOrder', outcome: 'status', status: 502 });
    expect(await cancel(hook)).toEqual([0, expect.stringContaining('A confirmação não chegou.')]);
    expect(await cancel(hook)).toEqual(done);
    // The first call sends and then checks. The second checks before it sends, and sends because
    // the order still isn't cancelled.
    expect(sentOperations()).toEqual(['Login', 'CancelOrder', 'OrderDetails', 'OrderDetails', 'CancelOrder']);
  });

  test('also has an unknown outcome if the order can no longer be cancelled', async () => {
    const hook = await start();
    // Now the check finds an order that is neither cancelled nor open to it, which doesn't tell
    // what became of the request.
    sandbox.do({ action: 'moveOrder', ...order, status: 'DELIVERED' });
    sandbox.plan({ operation: 'CancelOrder', outcome: 'status', status: 502 });
    expect(await cancel(hook)).toEqual([0, expect.stringContaining('A confirmação não chegou.')]);
  });

  test('succeeds if the next try is refused because the first one was carried out after all', async () => {
    const hook = await start();
    sandbox.plan({ operation: 'CancelOrder', outcome: 'linger', ms: 500 });
    expect(await cancel(hook)).toEqual([0, expect.stringContaining('A confirmação não chegou.')]);
    // The refusal takes 600 ms and the lingering first request 500, so the order is already
    // cancelled when the refusal arrives.
    sandbox.plan({ operation: 'CancelOrder', outcome: 'error', message: 'Já foi pedido', ms: 600 });
    expect(await cancel(hook)).toEqual(done);
  });

  test('is sent although the last one, with other variables, has an unknown outcome', async () => {
    const hook = await start();
    sandbox.plan({ operation: 'CancelOrder', outcome: 'cut' });
    // The check fails as well, so the first order's outcome stays open when the second order is
    // cancelled.
    sandbox.plan({ operation: 'OrderDetails', outcome: 'error' });
    await cancel(hook);
    expect(await cancel(hook, { orderId: '5821' })).toEqual(done);
    // Each order was sent once: the open outcome belongs to its own variables and doesn't hold up
    // others.
    expect(sent('CancelOrder')).toEqual([order, { orderId: '5821' }]);
  });

  test('is checked again before the next try if the first check failed', async () => {
    const hook = await start();
    sandbox.plan({ operation: 'CancelOrder', outcome: 'cut' });
    sandbox.plan({ operation: 'OrderDetails', outcome: 'error' });
    expect(await cancel(hook)).toEqual([0, expect.stringContaining('A confirmação não chegou.')]);
    expect(await cancel(hook)).toEqual(done);
    // The second call only repeats the check, finds the order cancelled and reports success
    // without another `CancelOrder`.
    expect(sentOperations()).toEqual(['Login', 'CancelOrder', 'OrderDetails', 'OrderDetails']);
  });

  test('fails at once with the reason if it is refused, or if it ends in a GraphQL error', async () => {
    const hook = await start();
    sandbox.plan({ operation: 'CancelOrder', outcome: 'refuse', message: 'O pedido já saiu.' });
    expect(await cancel(hook)).toEqual([0, 'O pedido já saiu.']);
    // The response to this one also has null in place of the result.
    sandbox.do({ action: 'moveOrder', ...order, status: 'DELIVERED' });
    expect(await cancel(hook)).toEqual([0, 'Este pedido não pode mais ser cancelado.']);
    // No `OrderDetails` here: a refusal is a definite answer, so there's nothing to check.
    expect(sentOperations()).toEqual(['Login', 'CancelOrder', 'CancelOrder']);
  });
});

test('a mutation that uploads a file may take longer than others', async () => {
  const { result } = await renderHook(() => useSendEmailMutation(), { wrapper });
  // Twice the usual limit: a mutation held to that limit would have ended halfway.
  sandbox.plan({ operation: 'SendEmailToTheCompany', outcome: 'late', ms: 2 * MUTATION_TIME_LIMIT });
  const variables = { name: 'Ana', email: 'ana@example.com', subject: 'Vaga', message: 'Oi', storeId: '' };
  const file = { fileName: 'cv.pdf', fileBase64: 'JVBERi0=' };
  const send = () => act(() => result.current[0]({ variables: { ...variables, ...file } }));
  const { data } = await after(2 * MUTATION_TIME_LIMIT, send);
  expect(data?.sendEmailToTheCompany).toBeTruthy();
});

describe('a list that grows page by page', () => {
  const variables = { page: 1, pageSize: 5 };
  const render = (initialProps: { search?: string } = {}, onCompleted = jest.fn()) =>
    renderHook(
      ({ search }: { search?: string }) =>
        usePaginatedSalesQuery({ variables: { ...variables, search }, onCompleted, onError: () => {} }),
      { wrapper, initialProps },
    );
  // Logs the page of every request, so a page that is fetched twice shows up twice.
  const pages = () => sandbox.log().map(({ variables }) => variables.page);
  // A list that is still loading has no length yet, so `waitFor` can't pass on the entries of the
  // previous state.
  const length = ({ current }: { current: ReturnType<typeof usePaginatedSalesQuery> }) =>
    current.loading ? 'loading' : current.data?.appSales?.appSales.length;

  test('fetches one page at a time, and retries a failed one when the end of the list is reached again', async () => {
    const onCompleted = jest.fn();
    const { result } = await render({}, onCompleted);
    await waitFor(() => expect(length(result)).toBe(5));

    // The second call comes before a render could show that the first one is loading. It's dropped
    // because the next page of this same list has already been requested.
    await act(async () => {
      result.current.fetchNextPage();
      result.current.fetchNextPage();
    });
    await waitFor(() => expect(length(result)).toBe(10));
    expect(pages()).toEqual([1, 2]);
    await waitFor(() => expect(onCompleted).toHaveBeenCalledTimes(2));

    sandbox.plan({ operation: 'AppSales', outcome: 'error' });
    await act(async () => result.current.fetchNextPage());
    await waitFor(() => expect(pages()).toEqual([1, 2, 3]));
    await waitFor(() => expect(result.current.loading).toBe(false));
    expect(length(result)).toBe(10);
    // The failure released the list, so its end may ask for page 3 again.
    await act(async () => result.current.fetchNextPage());
    await waitFor(() => expect(length(result)).toBe(15));
    expect(pages()).toEqual([1, 2, 3, 3]);
  });

  test('starts over when it is refreshed or its filter changes, and drops a late page', async () => {
    const { result, rerender } = await render();
    await waitFor(() => expect(length(result)).toBe(5));
    sandbox.plan({ operation: 'AppSales', outcome: 'delay', ms: 100 });
    await act(async () => result.current.fetchNextPage());
    await rerender({ search: 'a' });
    await waitFor(() => expect(result.current.loading).toBe(false));
    // 150 ms outlast the delay of 100 ms, so the page of the old filter has had its chance to be
    // added by mistake.
    await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
    expect(length(result)).toBe(5);

    await act(async () => result.current.fetchNextPage());
    await waitFor(() => expect(length(result)).toBe(10));
    await act(() => result.current.refetch());
    expect(length(result)).toBe(5);

    sandbox.plan({ operation: 'AppSales', outcome: 'error' });
    await act(async () => result.current.fetchNextPage());
    await waitFor(() => expect(result.current.hasPageFailed).toBe(true));
    // Keeps the new list loading long enough to be seen. The failure belonged to the old
    // variables, so it must be gone at once and not when the new page arrives.
    sandbox.plan({ operation: 'AppSales', outcome: 'delay', ms: 100 });
    await rerender({ search: 'e' });
    expect([result.current.loading, result.current.hasPageFailed]).toEqual([true, false]);
  });

  test('keeps its pages when an earlier retry, which the shopper did not wait for, gets through', async () => {
    jest.useFakeTimers();
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
    const { fetch } = globalThis;
    let leaveDeadSpot = () => {};
    const end = new Promise<void>((resolve) => (leaveDeadSpot = resolve));
    const deadSpot = jest.fn(async (input: RequestInfo | URL, init?: RequestInit) => {
      await end;
      // A real `fetch` would reject once aborted, so requests that the client has given up must
      // not go through after the wait.
      init?.signal?.throwIfAborted();
      return fetch(input, init);
    });
    globalThis.fetch = deadSpot;
    const { result } = await render();
    while (deadSpot.mock.calls.length < 3) await pass(1000);

    globalThis.fetch = fetch;
    void result.current.refetch();
    await pass(1000);
    await act(async () => result.current.fetchNextPage());
    await pass(1000);
    expect(length(result)).toBe(10);
    // Lets the early requests for page 1 go on. If their answer were used, the list would shrink
    // from ten entries to five.
    leaveDeadSpot();
    await pass(1000);
    expect(length(result)).toBe(10);
  });

  test('goes on after its first page when it is refreshed in place', async () => {
    const { result } = await renderHook(
      () => ({ client: useApolloClient(), list: usePaginatedSalesQuery({ variables }) }),
      { wrapper },
    );
    const shown = () => length({ current: result.current.list });
    await waitFor(() => expect(shown()).toBe(5));
    await act(async () => result.current.list.fetchNextPage());
    await waitFor(() => expect(shown()).toBe(10));
    await act(() => refreshActive(result.current.client));
    await waitFor(() => expect(shown()).toBe(5));
    // The refreshed list is a new object, so its next page isn't taken for one already requested,
    // and page 2 is fetched again.
    await act(async () => result.current.list.fetchNextPage());
    await waitFor(() => expect(shown()).toBe(10));
    expect(pages()).toEqual([1, 2, 1, 2]);
  });

  // Apollo 4.3 would report it as loading for ever, though not while `act` decides when React renders.
  test('stops loading when a page arrives during an optimistic update', async () => {
    const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
    const { result } = await render();
    await waitFor(() => expect(length(result)).toBe(5));
    const id = cache.identify(result.current.data!.appSales!.appSales[0]!);
    const rename = () => cache.modify({ id, fields: { name: () => 'Outro' } });

    // Outside `act`, React schedules its renders itself, which this case depends on.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    sandbox.plan({ operation: 'AppSales', outcome: 'delay', ms: 50 });
    result.current.fetchNextPage();
    await pause(0);
    // The order matters: the optimistic layer is added at once, the page arrives after about 50
    // ms, and the layer goes after about 150.
    cache.recordOptimisticTransaction(rename, 'edit');
    await pause(150);
    // Writes the lasting change and drops the layer in one batch, so the old name doesn't show in
    // between.
    cache.batch({ update: rename, removeOptimistic: 'edit' });
    await pause(50);
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
    expect([length(result), result.current.networkStatus]).toEqual([10, NetworkStatus.ready]);
  });

  test('can be paginated by cursor', async () => {
    const { result } = await renderHook(() => useCursorPaginatedSalesQuery({ variables: { page: 0, pageSize: 5 } }), {
      wrapper,
    });
    await waitFor(() => expect(length(result)).toBe(5));
    await act(async () => result.current.fetchNextPage());
    await waitFor(() => expect(length(result)).toBe(10));
    const ids = result.current.data!.appSales!.appSales.map((sale) => sale!.id);
    // Ten different ids: the second request went on from the cursor and didn't repeat the first
    // five sales.
    expect(new Set(ids).size).toBe(10);
  });
});
