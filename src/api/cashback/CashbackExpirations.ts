/*
 * Reads page by page which cashback amounts expire and when. Page and page size are both required,
 * and `records` comes with every page beside its items.
 */
import { gql } from '@/client/gql';
import { paginatedQueryHook, type Operation } from '@/client/operations';
import type { CashbackExpirationsQuery, CashbackExpirationsQueryVariables } from '@/api/types.generated';

export const CASHBACK_EXPIRATIONS_QUERY: Operation<CashbackExpirationsQuery, CashbackExpirationsQueryVariables> = gql`
  query CashbackExpirations($page: Float!, $pageSize: Float!) {
    cashbackExpirations(page: $page, pageSize: $pageSize) {
      page
      records
      items {
        date
        value
      }
    }
  }
`;

export const usePaginatedCashbackExpirationsQuery = paginatedQueryHook(CASHBACK_EXPIRATIONS_QUERY);
