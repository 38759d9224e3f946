import type { ReactiveVar } from '@apollo/client';
import { cleanup } from '@testing-library/react-native';
import { createMMKV } from 'react-native-mmkv';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { cache } from '@/client/cache';
import { stopClient, startClient } from '@/client/client';
import { queueLink } from '@/client/links/queueLink';
import * as persisted from '@/client/local/persistedVariables';
import { sessionEvents } from '@/client/session';
import { overlay } from '@/components/Animation/overlay';
import { snackBarList } from '@/hooks/snackBarList';
import { secrets } from '@/platform/secrets';
import { cacheStorage } from '@/platform/storage';
import { createSandbox, type Sandbox } from '../../sandbox/sandbox';

/** The back end of the running test, behind the app's own `fetch`. */
export let sandbox: Sandbox;

const defaults = Object.values<unknown>(persisted)
  .filter((exported): exported is ReactiveVar<unknown> => 'onNextChange' in Object(exported))
  .map((variable) => [variable, variable()] as const);

/** Call it at the top of a test file: each test gets a clean device and a back end of its own. */
export function withSandbox() {
  beforeEach(async () => {
    sandbox = createSandbox();
    globalThis.fetch = ((input, init) => sandbox.fetch(input, init)) as typeof fetch;
    defaults.forEach(([variable, value]) => variable(value));
    createMMKV().clearAll();
    cacheStorage.remove('serverData');
    secrets.set('token', null);
    secrets.set('refreshToken', null);
    await cache.reset({ discardWatches: true });
    queueLink.open();
  });
  afterEach(async () => {
    await cleanup();
    stopClient();
    // Queued requests must not reach the next test's back end.
    sessionEvents.next('logout');
    overlay.hide();
    snackBarList.get().forEach(({ id }) => snackBarList.hide(id));
  });
}

/** Starts the app's client, with what earlier starts in the same test saved. */
export const startApp = () => startClient(REFRESH_ACCESS_TOKEN_MUTATION);

/** Returns the variables of each request of this operation that reached the back end, the oldest first. */
export const sent = (name: string) =>
  sandbox.log().flatMap(({ operation, variables }) => (operation === name ? [variables as Record<string, any>] : []));

/** Changes the back end's responses to an operation. Returns a function that stops this. */
export function changeResponses(operation: string, change: (response: any) => unknown) {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    // A probe of the connection has no body.
    if (!init?.body || JSON.parse(String(init.body)).operationName !== operation) return response;
    const body = await response.json();
    change(body);
    return new Response(JSON.stringify(body), { headers: response.headers });
  };
  return () => (globalThis.fetch = fetch);
}

/**
 * Holds back the responses to requests whose URL or body contains this text. `arrival` resolves with the first of them,
 * and `release` lets them through.
 */
export function holdResponse(text: string) {
  const { fetch } = globalThis;
  let [arrive, release] = [() => {}, () => {}];
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  const released = new Promise<void>((resolve) => (release = resolve));
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    if (`${input} ${init?.body}`.includes(text)) {
      arrive();
      await released;
    }
    return response;
  };
  return { arrival, release };
}
