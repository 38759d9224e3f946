/*
 * Exercises the app's client against a sandbox back end and checks what its links do to requests:
 * headers, queueing, retries, debouncing, token renewal, time limits and waiting at start-up.
 * Before each test a new client is started and `globalThis.fetch` is wrapped, so that `requests`
 * lists what leaves the app, while the sandbox's own log shows what arrived. Tests plan failures
 * or delays for a named operation, send through the client, and then compare the order and number
 * of requests, the outcome of the error, the tokens or the cache. Several depend on overlapping
 * waits, so their milliseconds belong together.
 */
import {
  ADDRESSES_QUERY,
  CONFIGURATION_QUERY,
  LOGIN_MUTATION,
  ME_QUERY,
  RETAILER_FLAGS_QUERY,
  TRACK_USER_CLICK_MUTATION,
  TUTORIAL_QUERY,
} from '@/api';
import { shortenRetryDelays } from '@/testing/retries';
import { changeResponses, sandbox, startApp, withSandbox } from '@/testing/sandbox';
import { cacheAccess } from './cache';
import { outcomeOf, serverMessage } from './errors';
import { redacted } from './links/logLink';
import { queueLink } from './links/queueLink';
import { afterStartup } from './links/startupLink';
import { TIME_LIMIT } from './links/timeLimitLink';
import { CART_SUMMARY_REMARK_QUERY } from './local/documents';
import { readTokens, writeTokens } from './tokens';

withSandbox();
let client: ReturnType<typeof startApp>;
/**
 * Emptied by assigning a new array, in `beforeEach` and in `logIn`. The `fetch` wrapper reads the
 * variable at each call, so it goes on recording into the current array.
 */
let requests: { operation: string; headers: Record<string, string> }[];

beforeEach(() => {
  // The client is made before `fetch` is replaced. Recording therefore depends on the client
  // looking up `globalThis.fetch` when it sends, and so do the tests that replace it once more.
  client = startApp();
  requests = [];
  const { fetch } = globalThis;
  globalThis.fetch = (input, init) => {
    // Noted before the request is passed on, so attempts that fail count too: one query with two
    // retries gives three entries.
    requests.push({
      operation: JSON.parse(String(init?.body)).operationName,
      headers: init?.headers as Record<string, string>,
    });
    return fetch(input, init);
  };
  // Keeps the links' messages out of the test's output.
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

const sentOperations = () => requests.map(({ operation }) => operation);
/**
 * `context` is what steers the links in these tests: `idempotent`, `debounceKey`, `canWait` and
 * `canSend` are passed through here.
 */
const click = (id: string, context = {}) =>
  client.mutate({
    mutation: TRACK_USER_CLICK_MUTATION,
    variables: {
      userClickInfo: { click_target_id: id, click_target_type: 'INTERNAL_BANNER' },
      generalTrackingInfo: { unitId: '', timestamp: '0' },
      userTrackingInfo: { activity: 'ACTIVE' },
    },
    context,
  });
/**
 * Reads the variables from the sandbox's log, which `requests` doesn't keep. It works only while
 * the log holds nothing but clicks, since another operation has no `userClickInfo` to read from.
 */
const clicked = () =>
  sandbox.log().map(({ variables }) => (variables.userClickInfo as { click_target_id: string }).click_target_id);

async function logIn() {
  const { data } = await client.mutate({
    mutation: LOGIN_MUTATION,
    variables: { username: 'ana@example.com', password: 'sandbox123' },
    fetchPolicy: 'no-cache',
  });
  const { accessToken, refreshToken } = data!.login!;
  writeTokens({ token: accessToken, refreshToken: refreshToken!.token });
  // Forgets the login request, so that the tests count only what they send themselves.
  requests = [];
}

describe('headers', () => {
  test('identify the app and the session, with the access token that is current when the request leaves', async () => {
    // The query is made while the queue is closed and the token is written afterwards. A header
    // that was set when the query was made would lack `fresh`.
    queueLink.close();
    const pending = client.query({ query: TUTORIAL_QUERY });
    writeTokens({ token: 'fresh' });
    queueLink.open();
    // Only the headers matter here; whether the sandbox accepts the invented token doesn't.
    await pending.catch(() => {});

    expect(requests[0]!.headers).toMatchObject({
      'qv-origin': 'app',
      accountid: 'demo',
      authorization: 'Bearer fresh',
      chatbot: '',
      'session-id': expect.stringMatching(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/),
    });
  });

  test('include an empty authorization while logged out', async () => {
    await client.query({ query: TUTORIAL_QUERY });
    expect(requests[0]!.headers.authorization).toBe('');
  });
});

test('requests made offline are sent in order when the network returns', async () => {
  queueLink.close();
  const pending = [TUTORIAL_QUERY, RETAILER_FLAGS_QUERY, CONFIGURATION_QUERY].map((query) =>
    client.query<unknown, { retailerFlagId?: null }>({ query }),
  );
  // Gives the three queries time to get as far as the queue. Without the wait, the empty list
  // would prove nothing, as they might not have tried to leave yet.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(sentOperations()).toEqual([]);

  queueLink.open();
  await Promise.all(pending);
  expect(sentOperations()).toEqual(['Tutorial', 'RetailerFlags', 'Configuration']);
});

test('a request that nobody wants any more is dropped after its wait for the network or for a new token', async () => {
  const canSend = jest.fn(() => false);
  queueLink.close();
  // The handler is attached at once, so the rejection becomes a plain value and can't count as
  // unhandled before it is awaited.
  const queued = click('a', { canSend }).catch(outcomeOf);
  await new Promise((resolve) => setTimeout(resolve, 20));
  // `canSend` must be asked after the wait, not before it: the answer may change while the request
  // is queued.
  expect(canSend).not.toHaveBeenCalled();
  queueLink.open();
  expect(await queued).toBe('abandoned');
  expect(sentOperations()).toEqual([]);

  sandbox.plan({ operation: 'TrackUserClick', outcome: 'error', code: 'invalid_token' });
  // The first answer is true, so the click leaves and gets `invalid_token`. Before the second
  // sending the mock is back to false, which gives `abandoned`. The one entry in the list is that
  // first sending, as click `a` never left.
  expect(await click('b', { canSend: canSend.mockReturnValueOnce(true) }).catch(outcomeOf)).toBe('abandoned');
  expect(sentOperations()).toEqual(['TrackUserClick']);
});

describe('a request that fails', () => {
  beforeEach(() => {
    // Makes retries follow at once.
    const { setTimeout } = globalThis;
    // Calls the real function taken above; looking it up on `globalThis` here would make the mock
    // call itself. `restoreAllMocks` brings the real one back after the test.
    jest.spyOn(globalThis, 'setTimeout').mockImplementation((run) => setTimeout(run, 1));
  });

  test('is retried up to four times', async () => {
    // Four failures are the most that a query survives: the fifth request succeeds. With five
    // drops below, the last retry fails as well, so the total is 5 + 5 = 10.
    sandbox.plan({ operation: 'Tutorial', outcome: 'status', status: 502, times: 4 });
    const { data } = await client.query({ query: TUTORIAL_QUERY });
    expect(data!.tutorial.length).toBeGreaterThan(0);

    sandbox.plan({ operation: 'Tutorial', outcome: 'drop', times: 5 });
    const failure = await client.query({ query: TUTORIAL_QUERY }).catch((error) => error);
    expect(outcomeOf(failure)).toBe('lost');
    expect(sentOperations()).toHaveLength(10);
  });

  test('is not retried if that could run a mutation twice', async () => {
    sandbox.plan({ operation: 'TrackUserClick', outcome: 'drop' });
    await expect(click('a')).rejects.toThrow();
    expect(sentOperations()).toHaveLength(1);

    // After a drop nobody knows whether the mutation ran, so only one marked `idempotent` is sent
    // again. The total of 3 is one request for `a` and two for `b`.
    sandbox.plan({ operation: 'TrackUserClick', outcome: 'drop' });
    await click('b', { idempotent: true });
    expect(sentOperations()).toHaveLength(3);
  });

  // An answer with a GraphQL error is final even with HTTP 500, whereas a bare 502 in the test
  // above is retried.
  test.each([200, 500])('is not retried after a GraphQL error, HTTP %i', async (status) => {
    sandbox.plan({ operation: 'Tutorial', outcome: 'error', message: 'Consumer not found', status });
    const failure = await client.query({ query: TUTORIAL_QUERY }).catch((error) => error);
    expect(serverMessage(failure)).toBe('Consumer not found');
    expect(sentOperations()).toHaveLength(1);
  });
});

// `errors: [null]` has no message to read, so `serverMessage` must cope with a null entry and give
// undefined instead of throwing.
test.each([
  [200, { data: {} }, 'Error'],
  [200, { errors: [null] }, 'CombinedGraphQLErrors'],
  [401, { errors: [null] }, 'ServerError'],
])('a response with status %i and without data, %j, is an error without a message', async (status, body, name) => {
  globalThis.fetch = async () => Response.json(body, { status });
  const failure = await client.query({ query: CONFIGURATION_QUERY }).catch((error) => error);
  expect([failure.name, serverMessage(failure)]).toEqual([name, undefined]);
});

// What decides is whether the mutation may have run. An error without a path, or at the mutation's
// own field, means `failed`. One at a field below it (`id`) arises after the mutation has run, so
// the outcome is `lost`, as it is for a 500 without an `errors` list. A null answer without an
// error is `refused`.
test.each([
  [200, { data: { trackUserClick: null } }, 'refused', undefined],
  [200, { errors: [{ message: 'Não' }] }, 'failed', 'Não'],
  [400, { errors: [{ message: 'Não' }] }, 'failed', 'Não'],
  [500, { errors: [{ message: 'Não' }] }, 'failed', 'Não'],
  [200, { errors: [{ message: 'Não', path: ['trackUserClick'] }], data: { trackUserClick: null } }, 'failed', 'Não'],
  [200, { errors: [{ message: 'Não', path: ['trackUserClick', 'id'] }] }, 'lost', 'Não'],
  [500, { message: 'Não' }, 'lost', undefined],
])('a mutation with the response %i %j was %s, with the message %s', async (status, body, outcome, message) => {
  globalThis.fetch = async () => Response.json(body, { status });
  const failure = await click('a').catch((error) => error);
  expect([outcomeOf(failure), serverMessage(failure)]).toEqual([outcome, message]);
});

describe('requests with the same debounce key', () => {
  const context = { debounceKey: 'one', idempotent: true };

  test('sent in a burst are replaced by the last one, and all get its response', async () => {
    // `x` has no key and doesn't wait, so it arrives before the burst. Of the other three only `c`
    // is sent, and the promise of `a` resolves with the response to `c`.
    const responses = await Promise.all([click('a', context), click('b', context), click('c', context), click('x')]);
    expect(clicked()).toEqual(['x', 'c']);
    expect(responses[0]).toEqual(responses[2]);
  });

  test('never overtake one another, retries included', async () => {
    sandbox.plan({ operation: 'TrackUserClick', outcome: 'status', status: 500 });
    sandbox.plan({ operation: 'TrackUserClick', outcome: 'delay', ms: 600 });
    const first = click('old', context);
    // The plans are used in turn: the first sending of `old` gets the 500, its retry is held for
    // 600 ms. After 450 ms that retry can't have been answered yet, so `new` is made while `old`
    // is still under way.
    await new Promise((resolve) => setTimeout(resolve, 450));
    await Promise.all([first, click('new', context)]);
    expect(clicked()).toEqual(['old', 'old', 'new']);
  });
});

describe('an expired access token', () => {
  beforeEach(logIn);

  test('is renewed once for all requests that wait for it', async () => {
    const before = readTokens();
    sandbox.do({ action: 'expireTokens' });
    // Without `queryDeduplication: false`, Apollo Client would merge the three equal queries into
    // one request, and nothing would compete for the renewal.
    const responses = await Promise.all(
      [1, 2, 3].map(() => client.query({ query: ME_QUERY, context: { queryDeduplication: false } })),
    );

    expect(responses.map(({ data }) => data!.me!.name)).toEqual(Array(3).fill('Ana Beatriz Moura'));
    // Three refused requests and three repeated ones make six, with a single renewal between them.
    // Sorting removes the order, which isn't fixed among parallel requests.
    expect(sentOperations().sort()).toEqual([...Array(6).fill('Me'), 'RefreshAccessToken']);
    expect(readTokens().token).not.toBe(before.token);
    expect(readTokens().refreshToken).not.toBe(before.refreshToken);
    const refresh = requests.find(({ operation }) => operation === 'RefreshAccessToken')!;
    expect(refresh.headers).toMatchObject({ 'qv-origin': 'app', accountid: 'demo' });
    expect(refresh.headers).not.toHaveProperty('authorization');
  });

  test('is renewed even if the first attempt is lost', async () => {
    sandbox.do({ action: 'expireTokens' });
    sandbox.plan({ operation: 'RefreshAccessToken', outcome: 'status' });
    await client.query({ query: ME_QUERY });
    expect(sentOperations()).toEqual(['Me', 'RefreshAccessToken', 'RefreshAccessToken', 'Me']);
  });

  // Five failures use up the first attempt and its four retries. Neither case may end the session:
  // unlike a session that has really ended, both leave the tokens as they were, so the next query
  // can try again.
  test.each([
    ['an error', { outcome: 'error', code: 'UNAUTHENTICATED' }],
    ['no response', { outcome: 'status', times: 5 }],
  ] as const)('is renewed later if there is %s now; the refresh token stays until it is replaced', async (_, plan) => {
    shortenRetryDelays();
    const before = readTokens();
    sandbox.do({ action: 'expireTokens' });
    sandbox.plan({ operation: 'RefreshAccessToken', ...plan });
    await expect(client.query({ query: ME_QUERY })).rejects.toThrow();
    expect(readTokens()).toEqual(before);

    // A renewal may bring no new refresh token. The old one must then be kept rather than
    // overwritten with null, or the next renewal would have nothing to send.
    changeResponses('RefreshAccessToken', ({ data }) => (data.refreshAccessToken.refreshToken = null));
    await client.query({ query: ME_QUERY });
    expect(readTokens()).toEqual({ ...before, token: expect.not.stringContaining(before.token!) });
  });

  test('causes a second request, whose response counts as newer than what was written meanwhile', async () => {
    const { data } = await client.query({ query: ADDRESSES_QUERY });
    sandbox.do({ action: 'expireTokens' });
    sandbox.plan({ operation: 'RefreshAccessToken', outcome: 'delay', ms: 50 });
    const pending = client.query({ query: ADDRESSES_QUERY });
    // 30 ms falls within the renewal's delay of 50 ms: the empty list is written after the first
    // request was refused, but before the second one leaves. The second response is therefore the
    // newer one and replaces it.
    await new Promise((resolve) => setTimeout(resolve, 30));
    cacheAccess.writeQuery(ADDRESSES_QUERY, { address_list: { ...data!.address_list!, addresses: [] } });
    await pending;
    expect(cacheAccess.readQuery(ADDRESSES_QUERY)).toEqual(data);
  });

  test('logs the shopper out if the session itself has ended', async () => {
    cacheAccess.writeQuery(CART_SUMMARY_REMARK_QUERY, { cartSummaryRemark: 'Portão azul' });
    sandbox.do({ action: 'endSessions' });
    await expect(client.query({ query: ME_QUERY })).rejects.toThrow();
    expect(cacheAccess.readQuery(CART_SUMMARY_REMARK_QUERY)).toEqual({ cartSummaryRemark: null });
    expect(readTokens()).toEqual({ token: null, refreshToken: null });
    // The query is sent once more although the renewal was refused, and this last attempt is the
    // one that rejects.
    expect(sentOperations()).toEqual(['Me', 'RefreshAccessToken', 'Me']);
  });

  test.each([
    ['renewed', 'expireTokens'],
    ['refused', 'endSessions'],
  ])('that is %s after another login does not affect that login', async (_, action) => {
    sandbox.do({ action });
    sandbox.plan({ operation: 'RefreshAccessToken', outcome: 'delay', ms: 50 });
    const pending = client.query({ query: ME_QUERY }).catch(() => {});
    await new Promise((resolve) => setTimeout(resolve, 30));
    // Written while the renewal is still delayed. Its result belongs to the earlier login, so
    // neither its new tokens nor the logout after a refusal may touch these.
    writeTokens({ token: 'other', refreshToken: 'other too' });
    await pending;
    expect(readTokens()).toEqual({ token: 'other', refreshToken: 'other too' });
  });

  test('is not renewed while logged out, but the request is sent once more', async () => {
    writeTokens({ token: null, refreshToken: null });
    sandbox.plan({ operation: 'Tutorial', outcome: 'error', code: 'invalid_token' });
    await client.query({ query: TUTORIAL_QUERY });
    expect(sentOperations()).toEqual(['Tutorial', 'Tutorial']);
  });
});

test('a token renewal without a response times out and is retried', async () => {
  await logIn();
  sandbox.do({ action: 'expireTokens' });
  const { fetch } = globalThis;
  const renewals: string[] = [];
  globalThis.fetch = (input, init) => {
    const isRenewal = String(init?.body).includes('RefreshAccessToken');
    // `push` returns the new length, so only the first renewal gets a promise that never settles.
    // Later renewals and other operations go through.
    return isRenewal && renewals.push('sent') === 1 ? new Promise<Response>(() => {}) : fetch(input, init);
  };
  // Switched on only after the login, which runs on real time.
  jest.useFakeTimers();
  const responses: unknown[] = [];
  // The first query starts the renewal that hangs. The second joins it 1000 ms before the limit,
  // with nothing answered so far. The next 2000 ms pass the limit and leave time for the retry,
  // which serves both: two renewals, not three.
  for (const wait of [TIME_LIMIT - 1000, 2000]) {
    void client.query({ query: ME_QUERY }).then(({ data }) => responses.push(data!.me!.name));
    expect(responses).toEqual([]);
    await jest.advanceTimersByTimeAsync(wait);
  }
  jest.useRealTimers();
  expect(responses).toEqual(['Ana Beatriz Moura', 'Ana Beatriz Moura']);
  expect(renewals).toHaveLength(2);
});

test('a missing list counts as empty, whatever `__typename` its record has', async () => {
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    const response = await (await fetch(...request)).text();
    // `$&` stands for the matched text, so a type name `Query` becomes `OtherQuery`. Filling in
    // the empty list thus can't depend on known type names.
    return new Response(response.replaceAll('"__typename":"', '$&Other'));
  };
  sandbox.plan({ operation: 'Configuration', outcome: 'nullLists' });
  const { data } = await client.query({ query: CONFIGURATION_QUERY });
  expect(data!.configuration!.consumerApp!.assets!.app!.colors!.composition!.components).toEqual([]);
});

test('the log hides passwords, tokens, codes and cards', () => {
  const hidden = { password: 'x', oldPassword: 'x', refreshToken: 'x', code: 'x', card: { cardNumber: 'x' } };
  // Each secret is `x`, and no key contains that letter, so one search covers them all, including
  // the nested card number. `postalCode` shows that a name merely ending in "code" stays readable.
  expect(JSON.stringify(redacted({ ...hidden, postalCode: 'seen' }))).not.toContain('x');
  expect(redacted({ postalCode: 'seen' })).toEqual({ postalCode: 'seen' });
});

describe('at start-up, a request that can wait', () => {
  const advanceTime = (ms: number) => jest.advanceTimersByTimeAsync(ms);
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('waits for the first screen’s requests and those that their responses lead to; later it is sent at once', async () => {
    sandbox.plan({ operation: 'Tutorial', outcome: 'delay', ms: 1000 });
    void click('first', { canWait: true });
    afterStartup(() => void click('second'));
    void client.query({ query: TUTORIAL_QUERY }).then(() => client.query({ query: RETAILER_FLAGS_QUERY }));
    // At 1200 ms the tutorial has been answered and its follow-up query sent, yet both clicks are
    // still held back. Start-up thus includes requests that an earlier response sets off.
    await advanceTime(1200);
    expect(sentOperations()).toEqual(['Tutorial', 'RetailerFlags']);

    await advanceTime(200);
    void click('third', { canWait: true });
    await advanceTime(1);
    // Skips the two queries, which have no `userClickInfo`. The rest shows that held clicks keep
    // their order and that the third, made after start-up, leaves within 1 ms.
    const clicks = sandbox.log().slice(2);
    expect(clicks.map(({ variables }) => variables.userClickInfo)).toMatchObject(
      ['first', 'second', 'third'].map((id) => ({ click_target_id: id })),
    );
  });

  test('is not held for ever by a slow response, and is not sent if its screen has unmounted', async () => {
    sandbox.plan({ operation: 'Tutorial', outcome: 'delay', ms: 9000 });
    void client.query({ query: TUTORIAL_QUERY });
    void click('kept', { canWait: true });
    client
      .watchQuery({ query: RETAILER_FLAGS_QUERY, context: { canWait: true } })
      .subscribe(() => {})
      .unsubscribe();
    // The tutorial still has almost four seconds to go, but the kept click has left. The query
    // whose only subscriber is gone doesn't appear at all.
    await advanceTime(5100);
    expect(sentOperations()).toEqual(['Tutorial', 'TrackUserClick']);
    // Takes the clock to 9100 ms, past the delayed response, so that nothing is pending when real
    // timers return.
    await advanceTime(4000);
  });
});

test('a query that hangs fails after its second attempt; waiting for the network does not count', async () => {
  jest.useFakeTimers();
  const attempts = jest.fn(() => new Promise<Response>(() => {}));
  globalThis.fetch = attempts;
  queueLink.close();
  const failed = jest.fn();
  client.query({ query: TUTORIAL_QUERY }).catch(failed);
  for (const earlierAttempts of [0, 1]) {
    // In the first round the query sits in the closed queue for three time limits without an
    // attempt or a failure. In the second, its first attempt runs out of time and the retry waits
    // in the queue, so the count is still 1.
    await jest.advanceTimersByTimeAsync(3 * TIME_LIMIT);
    expect(attempts).toHaveBeenCalledTimes(earlierAttempts);
    // Opening and closing at once lets out what is waiting now, while a later retry finds the
    // queue closed again.
    queueLink.open();
    queueLink.close();
  }
  // The limit of the second attempt counts from its release: 1 ms before the end nothing has
  // failed, and shortly after it the query does, without a third attempt.
  await jest.advanceTimersByTimeAsync(TIME_LIMIT - 1);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  expect(attempts).toHaveBeenCalledTimes(2);
  expect(outcomeOf(failed.mock.calls[0][0])).toBe('lost');
});
