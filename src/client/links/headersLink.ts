/*
 * Builds two links that merge headers into a request's context: one adds only the app's own, the
 * other also the session id and tokens.
 */
import { ApolloLink } from '@apollo/client';
import { readTag } from '@/utils/readTag';
import { cacheAccess } from '../cache';
import { CHATBOT_TOKEN_QUERY } from '../local/documents';
import type { RequestContext } from '../operations';
import { sessionId } from '../sessionId';
import { readTokens } from '../tokens';

const bearer = (token: string | null | undefined) => (token ? `Bearer ${token}` : '');

export const authorization = () => bearer(readTokens().token);

const appHeaders = () => ({ 'qv-origin': 'app', accountid: readTag('ACCOUNT_ID') ?? '' });

/**
 * An empty `token` in the context, as `refreshLink` sets for a logout, sends no access token; only
 * undefined falls back to the stored one.
 */
const sessionHeaders = ({ token }: RequestContext) => ({
  ...appHeaders(),
  'session-id': sessionId,
  authorization: token === undefined ? authorization() : bearer(token),
  chatbot: bearer(cacheAccess.readQuery(CHATBOT_TOKEN_QUERY)?.chatbotToken),
});

/** Headers are read when a request leaves, so one that had to wait carries the current token. */
const headersLink = (read: (context: RequestContext) => Record<string, string>) =>
  new ApolloLink((operation, forward) => {
    // Fresh values overwrite those of an earlier try. `refreshLink` compares the `authorization`
    // kept here with the current one.
    operation.setContext((context) => ({ headers: { ...context.headers, ...read(context as RequestContext) } }));
    return forward(operation);
  });

export const sessionHeadersLink = headersLink(sessionHeaders);
export const appHeadersLink = headersLink(appHeaders);
