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
  const { variables } = options;
  const result = useOperationQuery(document, {
    ...options,
    fetchPolicy: 'network-only',
    nextFetchPolicy: 'cache-first',
    notifyOnNetworkStatusChange: true,
  });
  const { data, fetchMore } = result;
  const [list] = Object.values((data ?? {}) as Record<string, Record<string, any> | null>);
  const end = { next: list ? findNext(list, variables) : undefined, variables };
  const [failedEnd, setFailedEnd] = useState<typeof end>();
  /** The list whose next page has been requested: Apollo merges a page one timer after its request has completed. */
  const extended = useRef<typeof list>(undefined);

  const latest = useLatest({ list, end, isBusy: result.loading });
  const fetchNextPage = useCallback(async () => {
    const { list, end, isBusy } = latest.current;
    if (!end.next || isBusy || list === extended.current) return;
    extended.current = list;
    setFailedEnd(undefined);
    const { data, error } = await fetchMore({ variables: end.next as unknown as Partial<Variables> });
    // A page that came back as null is missing, too.
    if (!error && !(data && Object.values(data)[0] === null)) return;
    extended.current = undefined;
    setFailedEnd(end);
  }, [fetchMore, latest]);

  return { ...result, fetchNextPage, hasPageFailed: equal(failedEnd, end) };
}
