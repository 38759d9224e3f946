/*
 * Loads the user's balance of points and the time of its last update, without variables.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { PointsQuery, PointsQueryVariables } from '@/api/types.generated';

export const POINTS_QUERY: Operation<PointsQuery, PointsQueryVariables> = gql`
  query Points {
    points {
      total
      updated_at
    }
  }
`;

export const usePointsQuery = queryHook(POINTS_QUERY);
