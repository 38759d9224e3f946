import { createMMKV } from 'react-native-mmkv';
import { REFRESH_ACCESS_TOKEN_MUTATION } from '@/api';
import { cache } from '@/client/cache';
import { endRun, startClient } from '@/client/client';
import { queueLink } from '@/client/links/queueLink';
import { secrets } from '@/platform/secrets';
import { createSandbox, type Sandbox } from '../../sandbox/sandbox';

/** The back end of the running test, behind the app's own `fetch`. */
export let sandbox: Sandbox;

/** For the top of a test file: each test begins on a new phone, with a back end of its own. */
export function withSandbox() {
  beforeEach(async () => {
    sandbox = createSandbox();
    globalThis.fetch = ((input, init) => sandbox.fetch(input, init)) as typeof fetch;
    createMMKV().clearAll();
    secrets.set('token', null);
    secrets.set('refreshToken', null);
    await cache.reset({ discardWatches: true });
    queueLink.open();
  });
  afterEach(endRun);
}

/** A start of the app, with what earlier starts in the same test saved. */
export const startApp = () => startClient(REFRESH_ACCESS_TOKEN_MUTATION);
