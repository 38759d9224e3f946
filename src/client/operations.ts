import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { RequiredTraits } from './mutationTraits';
import { useOperationMutation, type MutationOptions } from './mutations';
import { useCursorPaginatedQuery, usePaginatedQuery, type PaginatedOptions } from './paging';
import { useOperationLazyQuery, useOperationQuery, type QueryOptions } from './queries';

export { exceptionName, failureText, outcomeOf, serverMessage } from './errors';
export { refetchActive, refetchFailed } from './mutations';
export { refusedIfEmpty, neverRefused, refusedUnless } from './refusal';

export type Operation<Data, Variables> = TypedDocumentNode<Data, Variables>;
export type Fragment<Data> = TypedDocumentNode<Data, Record<string, never>>;

export interface RequestContext {
  /** Of several requests with the same key only the last is sent, and never in parallel with an earlier one. */
  debounceKey?: string;
  /**
   * Requests with the same key are sent one after another: Apollo writes responses as they arrive, even old over new.
   */
  serialKey?: string;
  /** The access token of a session that has already ended on this device. By default the current one is sent. */
  token?: string;
  /**
   * Called each time the request is about to leave the device, which may be long after the mutation was called. If it
   * returns false, the request is dropped, and the mutation's result is empty.
   */
  canSend?: () => boolean;
  /** Low priority: at start-up it's sent after the first screen's requests. */
  canWait?: boolean;
  /** Set by `useRetry`: after an HTTP error it isn't repeated at once. */
  isLateRetry?: boolean;
  /** False: doesn't share the response of an identical request in flight. */
  queryDeduplication?: boolean;
  /** The username whose password is being set: if the response is lost, a login tells whether it was set. */
  username?: string;
}

/** What a module declares about its operation; `MutationTraits` adds what only mutations need. */
export interface Traits {
  /** Carries passwords, codes, tax numbers or cards: nothing of it is cached. */
  secret?: boolean;
  /**
   * An idempotent mutation: it sets a value, so it's retried when its response is lost. Never for one that creates,
   * toggles or sends.
   */
  idempotent?: boolean;
}

/** The options may be left out when the operation has no required variable. */
type HookOptions<Options, Variables> = {} extends Variables
  ? [options?: Options]
  : [options: Options & ({ variables: Variables } | { skip: true })];

// The work is done in separate hooks, because the React Compiler skips functions that are created inside others.

export const queryHook = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  traits?: Traits,
) =>
  function useQueryOperation(...[options]: HookOptions<QueryOptions<Data, Variables>, Variables>) {
    return useOperationQuery(document, options, traits);
  };

export const lazyQueryHook = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  traits?: Traits,
) =>
  function useLazyQueryOperation(options?: Parameters<typeof useOperationLazyQuery<Data, Variables>>[1]) {
    return useOperationLazyQuery(document, options, traits);
  };

export const mutationHook = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  ...[traits]: RequiredTraits<NoInfer<Data>, NoInfer<Variables>>
) =>
  function useMutationOperation(options?: MutationOptions<Data, Variables>) {
    return useOperationMutation(document, options, traits);
  };

export const paginatedQueryHook = <Data, Variables extends OperationVariables>(document: Operation<Data, Variables>) =>
  function usePaginatedOperation(...[options]: HookOptions<PaginatedOptions<Data, Variables>, Variables>) {
    return usePaginatedQuery(document, options);
  };

export const cursorPaginatedQueryHook = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
) =>
  function useCursorPaginatedOperation(...[options]: HookOptions<PaginatedOptions<Data, Variables>, Variables>) {
    return useCursorPaginatedQuery(document, options);
  };
