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
  /** Call it at the end of the list: fetches the next page, if there is one and none is loading. */
  fetchNextPage: () => void;
  /** The next page was requested and didn't arrive. */
  hasPageFailed: boolean;
};

type Next = { page: number } | { cursor: string } | undefined;
type FindNext = (response: Record<string, any>, variables: OperationVariables | undefined) => Next;

export const nextPage: FindNext = ({ page, records, pages: pageCount }, variables) => {
  const lastPage = pageCount ?? Math.ceil((records ?? 0) / (variables?.pageSize ?? 10));
  const next = (page ?? 0) + 1;
  return next <= lastPage ? { page: next } : undefined;
};

export const nextCursor: FindNext = ({ nextCursor }) => (nextCursor ? { cursor: nextCursor } : undefined);

/** Fetches a list that grows page by page. Its first page always comes from the back end. */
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
  /** What to fetch next, and for which list. `missing` is a page that came back as null. */
  type Position = { next?: Next; listVariables?: Variables };
  const position = useRef<Position & { missing?: Position }>({});
  const [failed, setFailed] = useState<Position>();

  const result = useOperationQuery(document, {
    ...options,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
    onCompleted: (data) => {
      const [response] = Object.values(data as Record<string, Record<string, any> | null>);
      setFailed(position.current.missing);
      position.current = { next: findNext(response ?? {}, variables), listVariables: variables };
      onCompleted?.(data);
    },
  });

  const { fetchMore } = result;
  const latest = useLatest({ variables, isBusy: result.loading });
  const fetchNextPage = useCallback(async () => {
    const requested = position.current;
    if (!requested.next || latest.current.isBusy || !equal(requested.listVariables, latest.current.variables)) return;
    const fetching: typeof position.current = (position.current = {});
    setFailed(undefined);
    const { data, error } = await fetchMore({ variables: requested.next as unknown as Partial<Variables> });
    // The list stays as it was. `onCompleted` runs after this, and marks the page as failed.
    if (data && Object.values(data)[0] === null) fetching.missing = requested;
    if (!error || position.current !== fetching) return;
    position.current = requested;
    setFailed(requested);
  }, [fetchMore, latest]);

  return { ...result, fetchNextPage, hasPageFailed: failed !== undefined && equal(failed.listVariables, variables) };
}
