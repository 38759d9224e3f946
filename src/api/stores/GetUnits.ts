/*
 * Lists units, optionally narrowed by `filter`, `unitType` and `retailerFlagId`. Callers pass
 * `unitType`, which the document hands to the server's `unit_type` argument. The immediate and the
 * lazy hook share the document.
 */
import { gql } from '@/client/gql';
import { lazyQueryHook, queryHook, type Operation } from '@/client/operations';
import type { GetUnitsQuery, GetUnitsQueryVariables } from '@/api/types.generated';
import { UNIT_FRAGMENT } from './UnitFragment';

export const GET_UNITS_QUERY: Operation<GetUnitsQuery, GetUnitsQueryVariables> = gql`
  query GetUnits($filter: String, $unitType: UnitType, $retailerFlagId: String) {
    units(filter: $filter, unit_type: $unitType, retailerFlagId: $retailerFlagId) {
      ...UnitFragment
    }
  }
  ${UNIT_FRAGMENT}
`;

export const useGetUnitsQuery = queryHook(GET_UNITS_QUERY);
export const useGetUnitsLazyQuery = lazyQueryHook(GET_UNITS_QUERY);
