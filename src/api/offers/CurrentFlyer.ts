/*
 * Fetches the current flyer of a unit, which is required here. The query adds the flyer's _id
 * itself, because FLYER_FRAGMENT doesn't select it.
 */
import { gql } from '@/client/gql';
import { queryHook, type Operation } from '@/client/operations';
import type { CurrentFlyerQuery, CurrentFlyerQueryVariables } from '@/api/types.generated';
import { FLYER_FRAGMENT } from './FlyerFragment';

export const CURRENT_FLYER_QUERY: Operation<CurrentFlyerQuery, CurrentFlyerQueryVariables> = gql`
  query CurrentFlyer($unit: String!) {
    currentFlyer(unit: $unit) {
      _id
      ...FlyerFragment
    }
  }
  ${FLYER_FRAGMENT}
`;

export const useCurrentFlyerQuery = queryHook(CURRENT_FLYER_QUERY);
