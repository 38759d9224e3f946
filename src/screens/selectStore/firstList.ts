import type { UnitFragment } from '@/api/types.generated';
import { hasMultipleCities, hasMultipleStates } from './places';

/**
 * Returns the route of the first list: the stores if the shopper's position is known or all of them are in one city,
 * otherwise the states or the cities.
 */
export function firstList(units: readonly UnitFragment[], hasPosition: boolean) {
  if (hasPosition) return 'store_selection_stores';
  if (hasMultipleStates(units)) return 'store_selection_states';
  return hasMultipleCities(units) ? 'store_selection_cities' : 'store_selection_stores';
}
