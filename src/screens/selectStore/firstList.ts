import type { UnitFragment } from '@/api/types.generated';
import { hasMultipleCities, hasMultipleStates } from './places';

/** Who is near a store finds it by distance; else the way leads through whatever there's a choice of. */
export function firstList(units: readonly UnitFragment[], isPlaceKnown: boolean) {
  if (isPlaceKnown) return 'store_selection_stores';
  if (hasMultipleStates(units)) return 'store_selection_states';
  return hasMultipleCities(units) ? 'store_selection_cities' : 'store_selection_stores';
}
