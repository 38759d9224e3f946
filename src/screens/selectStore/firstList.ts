import type { UnitFragment } from '@/api/types.generated';
import { hasMultipleCities, hasMultipleStates } from './places';

/**
 * The route of the first list: all stores if the shopper's location is known, otherwise the first level with several
 * options.
 */
export function firstList(units: readonly UnitFragment[], hasLocation: boolean) {
  if (hasLocation) return 'store_selection_stores';
  if (hasMultipleStates(units)) return 'store_selection_states';
  return hasMultipleCities(units) ? 'store_selection_cities' : 'store_selection_stores';
}
