import {
  selectedFlagIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '@/client/local/persistedVariables';

/** Selects a unit of the club and, before it, its flag if that's given. */
export function chooseUnit(id: string, retailerFlagId?: string | null) {
  if (retailerFlagId) {
    selectedFlagIdReactiveVar(retailerFlagId);
    storeByFlagReactiveVar({ ...storeByFlagReactiveVar(), [retailerFlagId]: id });
  }
  selectedUnitIdReactiveVar(id);
}
