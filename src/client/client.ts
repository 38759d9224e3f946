import { ApolloClient, ApolloLink } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import { cache } from './cache';
import { endpoint } from './endpoint';
import { ageLink } from './links/ageLink';
import { debounceLink } from './links/debounceLink';
import { authorization, sessionHeadersLink } from './links/headersLink';
import { queueLink } from './links/queueLink';
import { refusalLink } from './links/refusalLink';
import { refreshLink } from './links/refreshLink';
import { retryLink } from './links/retryLink';
import { resetRush, rushLink } from './links/rushLink';
import { serialLink } from './links/serialLink';
import { sessionLink } from './links/sessionLink';
import { tidyLink } from './links/tidyLink';
import { timeLimitLink } from './links/timeLimitLink';
import { clearAtSessionEnds } from './personalData';
import { refreshTokens, type RefreshOperation } from './refreshTokens';
import { forgetServerData, keepCacheSaved, restoreCache } from './saved';

const isDevelopment = __DEV__ && process.env.NODE_ENV !== 'test';

let stops: (() => void)[] = [];

/** Ends a run of the app, before it starts anew in the same process: after a failure, or in a test. */
export function endRun() {
  stops.forEach((stop) => stop());
  resetRush();
}

/** Ends the run without what the back end has said, saved or in memory. Login and choices stay for the next. */
export function dropServerData() {
  endRun();
  forgetServerData();
}

/** Begins a run of the app: what the last one saved is back before anything is drawn. */
export function startClient(refreshOperation: RefreshOperation): ApolloClient {
  endRun();
  restoreCache();
  stops = [keepCacheSaved(), clearAtSessionEnds()];

  const transport = new BaseHttpLink({ uri: endpoint });
  return new ApolloClient({
    cache,
    // In the order in which a request passes them.
    link: ApolloLink.from([
      sessionLink,
      debounceLink(),
      refusalLink,
      tidyLink,
      ...developmentLinks(),
      rushLink,
      queueLink,
      serialLink(),
      retryLink(),
      // Again, for the next tries: the first may have left before the app knew that the back end can't be reached.
      queueLink,
      timeLimitLink,
      refreshLink(refreshTokens(refreshOperation, transport), authorization),
      // Below it, since a renewed token sends the query anew.
      ageLink,
      sessionHeadersLink,
      transport,
    ]),
    defaultOptions: { watchQuery: { fetchPolicy: 'network-only' }, query: { fetchPolicy: 'network-only' } },
    devtools: { enabled: isDevelopment },
  });
}

function developmentLinks(): ApolloLink[] {
  // `__DEV__` stands here alone, so that the minifier drops the whole block from release builds.
  if (__DEV__) {
    if (!isDevelopment) return [];
    const { loadDevMessages, loadErrorMessages } = require('@apollo/client/dev') as typeof import('@apollo/client/dev');
    loadDevMessages();
    loadErrorMessages();
    return [(require('./links/logLink') as typeof import('./links/logLink')).logLink];
  }
  return [];
}
