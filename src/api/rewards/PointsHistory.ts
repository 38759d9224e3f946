/*
 * Loads the movements of the user's points, each with its type, unit, date and amounts. The same
 * document serves a plain and a paginated hook, and both require a page and its size.
 */
import { gql } from '@/client/gql';
import { paginatedQueryHook, queryHook, type Operation } from '@/client/operations';
import type { PointsHistoryQuery, PointsHistoryQueryVariables } from '@/api/types.generated';

export const POINTS_HISTORY_QUERY: Operation<PointsHistoryQuery, PointsHistoryQueryVariables> = gql`
  query PointsHistory($pageSize: Int!, $page: Int!) {
    getPointsHistory(pageSize: $pageSize, page: $page) {
      items {
        type
        unit {
          _id
          id_erp
          name
        }
        money
        points
        bonus_product
        date
        campaign
      }
      records
      page
    }
  }
`;

export const usePointsHistoryQuery = queryHook(POINTS_HISTORY_QUERY);
export const usePointsHistoryPaginatedQuery = paginatedQueryHook(POINTS_HISTORY_QUERY);
