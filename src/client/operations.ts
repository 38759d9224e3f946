import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { DemandedMarks } from './changes';
import { useOperationMutation, type MutationOptions } from './mutations';
import { useCursorPaginatedQuery, usePaginatedQuery, type PaginatedOptions } from './paging';
import { useOperationLazyQuery, useOperationQuery, type QueryOptions } from './queries';

export { exceptionName, failureText, outcomeOf, serverMessage } from './errors';
export { refetchActive, refetchFailed } from './mutations';
export { anyAnswer, onlyErrors, unlessSaid } from './refusal';

export type Operation<Data, Variables> = TypedDocumentNode<Data, Variables>;
export type Fragment<Data> = TypedDocumentNode<Data, Record<string, never>>;

export interface RequestContext {
  /** Of several requests with one key only the last goes out, and never beside an earlier one. */
  debounceKey?: string;
  /** Requests with one key go one after another: Apollo writes answers as they come, also an old one over a newer. */
  serialKey?: string;
  /** Speaks for a session that has already ended on this device; if absent, the access token of the moment goes out. */
  token?: string;
  /** Nobody looks out for its answer: at the start of the app it leaves after those of the first screen. */
  canWait?: boolean;
  /** False: it doesn't share the answer of an equal request that is under way already. */
  queryDeduplication?: boolean;
  /** Whose password is being set: after a lost answer, the login tells whether it was. */
  username?: string;
}

/** What a module tells about its operation; `ChangeMarks` has what only changes need. */
export interface Marks {
  /** Carries passwords, codes, documents or cards: nothing of it enters the cache. */
  secret?: boolean;
  /** A mutation that sets a value: sent again when its answer is lost. Never for one that creates, toggles or sends. */
  repeatable?: boolean;
}

/** The options may be left out when the operation has no required variable. */
type HookOptions<Options, Variables> = {} extends Variables
  ? [options?: Options]
  : [options: Options & ({ variables: Variables } | { skip: true })];

// The work is done in hooks of their own, because the compiler leaves functions alone that are made inside others.

export const queryHook = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  marks?: Marks,
) =>
  function useQueryOperation(...[options]: HookOptions<QueryOptions<Data, Variables>, Variables>) {
    return useOperationQuery(document, options, marks);
  };

export const lazyQueryHook = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  marks?: Marks,
) =>
  function useLazyQueryOperation(options?: Parameters<typeof useOperationLazyQuery<Data, Variables>>[1]) {
    return useOperationLazyQuery(document, options, marks);
  };

export const mutationHook = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  ...[marks]: DemandedMarks<NoInfer<Data>, NoInfer<Variables>>
) =>
  function useMutationOperation(options?: MutationOptions<Data, Variables>) {
    return useOperationMutation(document, options, marks);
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
