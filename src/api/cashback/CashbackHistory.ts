/*
 * Reads the cashback movements with their date, type and value. One document serves both hooks,
 * the plain one for a single page and the paginated one, so both need `page` and `pageSize`.
 */
import { gql } from '@/client/gql';
import { paginatedQueryHook, queryHook, type Operation } from '@/client/operations';
import type { CashbackHistoryQuery, CashbackHistoryQueryVariables } from '@/api/types.generated';

export const CASHBACK_HISTORY_QUERY: Operation<CashbackHistoryQuery, CashbackHistoryQueryVariables> = gql`
  query CashbackHistory($page: Float!, $pageSize: Float!) {
    cashbackHistory(page: $page, pageSize: $pageSize) {
      page
      records
      items {
        date
        type
        value
      }
    }
  }
`;

export const useCashbackHistoryQuery = queryHook(CASHBACK_HISTORY_QUERY);
export const usePaginatedCashbackHistoryQuery = paginatedQueryHook(CASHBACK_HISTORY_QUERY);
