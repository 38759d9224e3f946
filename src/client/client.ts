import { ApolloClient, ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { cache } from './cache';
import { endpoint } from './endpoint';
import { canSendLink } from './links/canSendLink';
import { requestOrderLink } from './links/requestOrderLink';
import { debounceLink } from './links/debounceLink';
import { authorization, sessionHeadersLink } from './links/headersLink';
import { queueLink } from './links/queueLink';
import { refusalLink } from './links/refusalLink';
import { refreshLink } from './links/refreshLink';
import { retryLink } from './links/retryLink';
import { resetStartup, startupLink } from './links/startupLink';
import { serialLink } from './links/serialLink';
import { sessionLink } from './links/sessionLink';
import { tidyLink } from './links/tidyLink';
import { timeLimitLink } from './links/timeLimitLink';
import { clearOnSessionEnd } from './personalData';
import { refreshTokens, type RefreshOperation } from './refreshTokens';
import { clearCache, persistCache, restoreCache } from './cachePersistence';

const isDevelopment = __DEV__ && process.env.NODE_ENV !== 'test';

let cleanups: (() => void)[] = [];

/** Stops the client before the app restarts in the same process: after a crash, or in a test. */
export function stopClient() {
  cleanups.forEach((stop) => stop());
  resetStartup();
}

/** Stops the client and drops all server data, saved or in memory. Login and local choices stay. */
export function clearServerData() {
  stopClient();
  clearCache();
}

/** Creates the client. Before anything renders, it restores what the last run of the app saved. */
export function startClient(refreshOperation: RefreshOperation): ApolloClient {
  stopClient();
  restoreCache();
  cleanups = [persistCache(), clearOnSessionEnd()];

  const transport = new BaseHttpLink({ uri: endpoint });
  return new ApolloClient({
    cache,
    // In the order in which a request passes through them.
    link: ApolloLink.from([
      sessionLink,
      debounceLink(),
      refusalLink,
      tidyLink,
      ...developmentLinks(),
      startupLink,
      queueLink,
      serialLink(),
      retryLink(),
      // Once more, for retries: the first try may have left before the app knew that the back end is unreachable.
      queueLink,
      timeLimitLink,
      refreshLink(refreshTokens(refreshOperation, transport), authorization),
      // Below `refreshLink`, which sends the query again with a renewed token.
      requestOrderLink,
      canSendLink,
      sessionHeadersLink,
      transport,
    ]),
    defaultOptions: { watchQuery: { fetchPolicy: 'network-only' }, query: { fetchPolicy: 'network-only' } },
    devtools: { enabled: isDevelopment },
  });
}

function developmentLinks(): ApolloLink[] {
  // `__DEV__` is the whole condition, so that the minifier drops the block from release builds.
  if (__DEV__) {
    if (!isDevelopment) return [];
    const { loadDevMessages, loadErrorMessages } = require('@apollo/client/dev') as typeof import('@apollo/client/dev');
    loadDevMessages();
    loadErrorMessages();
    return [(require('./links/logLink') as typeof import('./links/logLink')).logLink];
  }
  return [];
}
