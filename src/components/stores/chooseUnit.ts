import {
  selectedFlagIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '@/client/local/persistedVariables';

/** Selects a unit of the club. If its brand is given, that's selected first. */
export function chooseUnit(id: string, retailerFlagId?: string | null) {
  if (retailerFlagId) {
    selectedFlagIdReactiveVar(retailerFlagId);
    storeByFlagReactiveVar({ ...storeByFlagReactiveVar(), [retailerFlagId]: id });
  }
  selectedUnitIdReactiveVar(id);
}
