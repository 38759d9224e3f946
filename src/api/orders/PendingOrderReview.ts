/*
 * Looks up the last order of a store that has no review yet. Only its id is selected, so showing
 * more of the order takes another query.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { PendingOrderReviewQuery, PendingOrderReviewQueryVariables } from '@/api/types.generated';

export const PENDING_ORDER_REVIEW_QUERY: Operation<PendingOrderReviewQuery, PendingOrderReviewQueryVariables> = gql`
  query PendingOrderReview($storeId: String!) {
    lastOrderWithoutReview(storeId: $storeId) {
      order {
        id
      }
    }
  }
`;

export const usePendingOrderReviewQuery = queryHook(PENDING_ORDER_REVIEW_QUERY);
