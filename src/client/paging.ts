import { useCallback, useRef, useState } from 'react';
import type { OperationVariables } from '@apollo/client';
import { equal } from '@wry/equality';
import { useLatest } from '@/utils/useLatest';
import type { Operation } from './operations';
import { useOperationQuery, type QueryOptions, type QueryResult } from './queries';

export type PaginatedOptions<Data, Variables> = Omit<
  QueryOptions<Data, Variables>,
  'fetchPolicy' | 'nextFetchPolicy' | 'notifyOnNetworkStatusChange'
>;
export type PaginatedResult<Data, Variables> = QueryResult<Data, Variables> & {
  /** For the end of the list: asks for the next page, if there's one and none is on its way. */
  fetchNextPage: () => void;
  /** The next page was asked for and didn't come. */
  hasPageFailed: boolean;
};

type Next = { page: number } | { cursor: string } | undefined;
type FindNext = (answer: Record<string, any>, variables: OperationVariables | undefined) => Next;

export const nextPage: FindNext = ({ page, records, pages: named }, variables) => {
  const pages = named ?? Math.ceil((records ?? 0) / (variables?.pageSize ?? 10));
  const next = (page ?? 0) + 1;
  return next <= pages ? { page: next } : undefined;
};

export const nextCursor: FindNext = ({ nextCursor }) => (nextCursor ? { cursor: nextCursor } : undefined);

/** A list that grows page by page; its first page always comes from the server. */
export const usePaginatedQuery = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options?: PaginatedOptions<Data, Variables>,
) => usePages(document, nextPage, options);

export const useCursorPaginatedQuery = <Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  options?: PaginatedOptions<Data, Variables>,
) => usePages(document, nextCursor, options);

function usePages<Data, Variables extends OperationVariables>(
  document: Operation<Data, Variables>,
  findNext: FindNext,
  options: PaginatedOptions<Data, Variables> = {},
): PaginatedResult<Data, Variables> {
  const { variables, onCompleted } = options;
  /** What to ask next, and of which list. `missing` came as null just now. */
  type Place = { next?: Next; of?: Variables };
  const held = useRef<Place & { missing?: Place }>({});
  const [failed, setFailed] = useState<Place>();

  const result = useOperationQuery(document, {
    ...options,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
    onCompleted: (data) => {
      const [answer] = Object.values(data as Record<string, Record<string, any> | null>);
      setFailed(held.current.missing);
      held.current = { next: findNext(answer ?? {}, variables), of: variables };
      onCompleted?.(data);
    },
  });

  const { fetchMore } = result;
  const latest = useLatest({ variables, isBusy: result.loading });
  const fetchNextPage = useCallback(async () => {
    const asked = held.current;
    if (!asked.next || latest.current.isBusy || !equal(asked.of, latest.current.variables)) return;
    const taken: typeof held.current = (held.current = {});
    setFailed(undefined);
    const { data, error } = await fetchMore({ variables: asked.next as unknown as Partial<Variables> });
    // The list stays as it was, which is still to be reported as an answer.
    if (data && Object.values(data)[0] === null) taken.missing = asked;
    if (!error || held.current !== taken) return;
    held.current = asked;
    setFailed(asked);
  }, [fetchMore, latest]);

  return { ...result, fetchNextPage, hasPageFailed: failed !== undefined && equal(failed.of, variables) };
}
