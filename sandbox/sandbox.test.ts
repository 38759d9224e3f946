/** @jest-environment node */
import { createServer, request, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';

import { logIn, sandboxClient } from './client';
import { ids, password } from './data/people';
import { flagIds } from './data/retailer';
import { listener } from './listener';
import { createSandbox } from './sandbox';

/**
 * Needs a shopper, so it serves as the probe for whether an access token still works.
 */
const me = 'query Me { me { id } }';
/**
 * Works without a login. Planned outcomes are tied to the operation's name, so `Company` must
 * match the name given to `plan`.
 */
const company = 'query Company { company { domain logo } }';
const refresh = `mutation RefreshAccessToken($refreshToken: String!) {
  refreshAccessToken(refreshToken: $refreshToken) { accessToken refreshToken { token } }
}`;
const configuration = `query Configuration($retailerFlagId: String) {
  configuration(retailerFlagId: $retailerFlagId) {
    retailerFlagId
    club { app { active } }
    ecommerce { app { active } }
    consumerApp { assets { app { colors { primary secondary } } } }
  }
}`;

const sandbox = createSandbox();
/**
 * Sends without an access token. Tests that need a shopper use the `send` that `logIn` returns.
 */
const send = sandboxClient(sandbox);
/**
 * Without a body it passes no options, as for reading the log; with one it sends a POST. That is
 * why `reset` gets an empty object although it has nothing to say.
 */
const control = (command: string, body?: unknown) =>
  sandbox.fetch(`/sandbox/${command}`, body === undefined ? undefined : { method: 'POST', body: JSON.stringify(body) });

beforeEach(() => sandbox.reset());

describe('accounts', () => {
  it('renews an expired access token once for each refresh token', async () => {
    const ana = await logIn(sandbox, 'ana@example.com');
    expect((await ana.send(me)).data.me.id).toBe(ids.ana);

    // Affects access tokens only: the refresh token from the same login must still work in the
    // next step.
    sandbox.do({ action: 'expireTokens' });
    expect((await ana.send(me)).errors?.[0]?.extensions.code).toBe('invalid_token');

    const { data } = await send(refresh, { refreshToken: ana.refreshToken });
    const renewed = sandboxClient(sandbox, data.refreshAccessToken.accessToken);
    expect((await renewed(me)).data.me.id).toBe(ids.ana);

    // The first renewal used up this refresh token, so the client has to keep the new one from
    // each response.
    const again = await send(refresh, { refreshToken: ana.refreshToken });
    expect(again.errors?.[0]?.extensions.exception.name).toBe('InvalidRefreshTokenError');
  });

  it('expires access tokens after their lifetime', async () => {
    sandbox.do({ action: 'setTokenLifetime', seconds: 0 });
    const ana = await logIn(sandbox, 'ana@example.com');
    expect((await ana.send(me)).errors?.[0]?.extensions.code).toBe('invalid_token');
  });

  it('ends the session at logout, and every session on demand', async () => {
    // The usernames are given once as bare digits and once with punctuation; both forms must find
    // their shopper.
    const [first, second] = [await logIn(sandbox, '11122233396'), await logIn(sandbox, '444.555.666-19')];
    await first.send('mutation Logout($token: String!) { logout(refreshToken: $token) { message } }', {
      token: first.refreshToken,
    });
    // Logout receives the refresh token, yet it must also invalidate the access token of that
    // session, and leave the other shopper's session alone.
    expect((await first.send(me)).errors?.[0]?.extensions.code).toBe('invalid_token');
    expect((await second.send(me)).data.me.id).toBe(ids.diego);

    sandbox.do({ action: 'endSessions' });
    const refused = await send(refresh, { refreshToken: second.refreshToken });
    expect(refused.errors?.[0]?.extensions.exception.name).toBe('InvalidRefreshTokenError');
  });

  // Apart from the first row, the cases send the valid password, so the refusal can only come from
  // the account or the username.
  it.each([
    ['a wrong password', 'ana@example.com', 'wrong', 'InvalidPasswordError'],
    ['a shopper without a password', 'elisa@example.com', password, 'InvalidPasswordError'],
    ['an unknown shopper', 'nobody@example.com', password, 'ConsumerNotFoundError'],
    ['an empty username', '', password, 'ConsumerNotFoundError'],
  ])('refuses the login of %s', async (_, username, typedPassword, name) => {
    const login = `mutation { login(username: "${username}", password: "${typedPassword}") { accessToken } }`;
    const { data, errors } = await send(login);
    expect(data.login).toBeNull();
    expect(errors?.[0]?.extensions.exception.name).toBe(name);
  });

  it('tells a missing token from an expired one', async () => {
    expect((await send(me)).errors?.[0]?.extensions.code).toBe('UNAUTHENTICATED');
  });
});

describe('control endpoint', () => {
  // Traces a queue for `Company`: calls one and two get status 503, call three gets the error,
  // which applies once as no `times` is given, and call four is answered normally.
  it('applies each planned outcome to its number of calls of the operation, in order', async () => {
    await control('plan', { operation: 'Company', outcome: 'status', status: 503, times: 2 });
    await control('plan', {
      operation: 'Company',
      outcome: 'error',
      message: 'Sem estoque',
      name: 'StockError',
      code: 'X1',
    });

    // A bad status rejects the promise, while the planned error below arrives as a normal response
    // with `errors`.
    await expect(send(company)).rejects.toThrow('503');
    // Asks for the same field under another operation name, and must neither get the planned 503
    // nor use up one of the two.
    expect((await send('query Other { company { domain } }')).data.company.domain).toBeTruthy();
    await expect(send(company)).rejects.toThrow('503');
    expect((await send(company)).errors).toEqual([
      { message: 'Sem estoque', extensions: { code: 'X1', exception: { name: 'StockError', code: 'X1' } } },
    ]);
    expect((await send(company)).data.company.domain).toBeTruthy();
  });

  it.each(['drop', 'linger'] as const)('executes the operation, but drops the connection: "%s"', async (outcome) => {
    const { send } = await logIn(sandbox, 'ana@example.com');
    const mark = 'mutation Mark { markAllPushMessagesAsRead { message } }';
    // `initialDate` is the later end of the range. The range is wide so that the result doesn't
    // depend on today's date.
    const inbox =
      'query { pushMessages(initialDate: "2999-12-31", finalDate: "2000-01-01") { pushMessages { read } } }';
    const unread = async () =>
      (await send(inbox)).data.pushMessages.pushMessages.filter((message: any) => !message.read);

    expect((await unread()).length).toBeGreaterThan(0);
    // Both outcomes look the same to the client, but differ in when the operation runs: "drop" has
    // already executed it when the connection fails, "linger" executes it only after that, here 50
    // ms later.
    sandbox.plan({ operation: 'Mark', outcome, ms: 50 });
    await expect(send(mark)).rejects.toThrow('Network request failed');
    // Right after the failure, the messages are still unread for "linger" and already read for
    // "drop".
    expect((await unread()).length > 0).toBe(outcome === 'linger');
    // Waits well beyond the planned 50 ms, after which both outcomes must have the same effect.
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(await unread()).toEqual([]);
  });

  it.each(['delay', 'late'] as const)('responds late: "%s"', async (outcome) => {
    // Plans 60 ms but requires only more than 50, which leaves room for imprecise timers.
    sandbox.plan({ operation: 'Company', outcome, ms: 60 });
    const start = performance.now();
    expect((await send(company)).data.company.domain).toBeTruthy();
    expect(performance.now() - start).toBeGreaterThan(50);
  });

  it('logs the operations in order, without secrets', async () => {
    await send(company);
    await logIn(sandbox, 'ana@example.com');
    await send(
      'mutation Check($card: CardInput, $storeId: ID!) { validateCartCard(card: $card, storeId: $storeId) { code } }',
      {
        storeId: '9101',
        card: { cardNumber: '4111' },
      },
    );
    const log = await (await control('log')).text();
    // Logging in is an operation as well, so it appears between the two others, and entry 1 holds
    // its variables.
    expect(JSON.parse(log).map((entry: any) => entry.operation)).toEqual(['Company', 'Login', 'Check']);
    expect(JSON.parse(log)[1].variables.username).toBe('ana@example.com');
    expect(log).not.toMatch(`${password}|4111`);
  });

  it('changes a configuration until the reset', async () => {
    const colors = async () => (await send(configuration)).data.configuration.consumerApp.assets.app.colors;
    const before = await colors();
    // Names a single colour deep in the configuration. The patch must be merged at every level, or
    // `secondary` would be lost.
    const patch = { consumerApp: { assets: { app: { colors: { primary: '#123456' } } } } };
    await control('do', { action: 'changeConfiguration', patch });
    expect(await colors()).toEqual({ ...before, primary: '#123456' });
    await control('reset', {});
    expect(await colors()).toEqual(before);
  });

  it('refuses unknown actions, outcomes and paths', async () => {
    // Every plain object inherits a `constructor`, so looking up actions by name without checking
    // for own keys would accept this one.
    expect((await control('do', { action: 'constructor' })).status).toBe(400);
    expect((await control('plan', { operation: 'Me', outcome: 'eror' })).status).toBe(400);
    expect((await control('nothing')).status).toBe(404);
    expect((await sandbox.fetch('/other')).status).toBe(404);
    expect((await sandbox.fetch('/graphql', { method: 'HEAD' })).status).toBe(204);
  });
});

it('serves the four kinds of app as flags of one account', async () => {
  const sides = async (retailerFlagId: string | null) => {
    const { club, ecommerce } = (await send(configuration, { retailerFlagId })).data.configuration;
    return [club.app.active, ecommerce.app.active];
  };
  // `Promise.all` returns results in the order of its input, so the rows stand for no flag, then
  // the flags in the order of `flagIds`. Each pair is club, then ecommerce; asking without a flag
  // gives the same pair as the first one.
  expect(await Promise.all([null, ...Object.values(flagIds)].map(sides))).toEqual([
    [true, true],
    [true, true],
    [true, false],
    [false, true],
    [false, false],
  ]);
});

it('puts a message into the inbox of its recipient only', async () => {
  const inbox = `query { pushMessages(initialDate: "2999-12-31", finalDate: "2000-01-01") {
    pushMessages { title read appAction { __typename ... on ActionViewOrder { orderId } } }
  } }`;
  const [ana, bruno] = [await logIn(sandbox, 'ana@example.com'), await logIn(sandbox, 'bruno@example.com')];
  const appAction = { __typename: 'ActionViewOrder', orderId: '7' };
  sandbox.do({ action: 'sendMessage', title: 'Pedido a caminho', body: '', appAction, personId: ids.ana });
  // `__typename` has to be in the expected message because the query asks for it, and
  // `toContainEqual` compares all fields. Other messages may be in the inbox.
  const message = { title: 'Pedido a caminho', read: false, appAction };
  expect((await ana.send(inbox)).data.pushMessages.pushMessages).toContainEqual(message);
  expect((await bruno.send(inbox)).data.pushMessages.pushMessages).not.toContainEqual(message);
});

describe('over HTTP', () => {
  const server = createServer(listener(sandbox));
  // Port 0 lets the system choose a free port, so parallel test runs don't collide. The number is
  // known only once the server listens, which is why `sendHttp` reads it for each request.
  beforeAll(() => new Promise<void>((resolve) => server.listen(0, resolve)));
  afterAll(() => new Promise((resolve) => server.close(resolve)));

  const sendHttp = (method: string, path: string, body = '', headers = {}) =>
    new Promise<{ status?: number; headers: IncomingHttpHeaders; body: string }>((resolve, reject) => {
      const { port } = server.address() as AddressInfo;
      // `agent: false` gives each request its own connection, so none stays open and holds up
      // `server.close` at the end.
      request({ port, method, path, headers, agent: false }, async (response) =>
        resolve({ status: response.statusCode, headers: response.headers, body: await text(response) }),
      )
        .on('error', reject)
        .end(body);
    });
  const post = () => sendHttp('POST', '/graphql', JSON.stringify({ query: company }));

  it('allows requests from other origins', async () => {
    const preflightHeaders = { 'access-control-request-headers': 'accountid' };
    // The requested header names are echoed back, so the app can send its own headers from a
    // browser.
    expect((await sendHttp('OPTIONS', '/graphql', '', preflightHeaders)).headers).toMatchObject({
      'access-control-allow-origin': '*',
      'access-control-allow-headers': 'accountid',
    });
  });

  it('closes the connection without a response for the outcome "drop"', async () => {
    sandbox.plan({ operation: 'Company', outcome: 'drop' });
    // This is Node's message for a connection that closes before any response; the sandbox's own
    // client reports "Network request failed" instead.
    await expect(post()).rejects.toThrow('socket hang up');
  });

  it('serves the pictures that its data refers to', async () => {
    const logo = new URL(JSON.parse((await post()).body).data.company.logo);
    // The logo's address must carry the port chosen at the start, or the picture couldn't be
    // loaded from this server.
    expect(logo.port).toBe(String((server.address() as AddressInfo).port));
    const picture = await sendHttp('GET', logo.pathname + logo.search);
    expect(picture.headers['content-type']).toBe('image/png');
    // A PNG begins with the byte 0x89, followed by the letters "PNG". Decoded as text, that byte
    // becomes one replacement character, so the letters are at positions 1 to 3.
    expect(picture.body.slice(1, 4)).toBe('PNG');
    expect((await sendHttp('GET', '/images/no-such-icon.png')).status).toBe(404);
  });
});
