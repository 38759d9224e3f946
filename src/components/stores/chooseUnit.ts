import {
  selectedFlagIdReactiveVar,
  selectedUnitIdReactiveVar,
  storeByFlagReactiveVar,
} from '@/client/local/persistedVariables';

/** Makes a store's unit of the club the shopper's own. Its brand comes along, before the unit. */
export function chooseUnit(id: string, retailerFlagId?: string | null) {
  if (retailerFlagId) {
    selectedFlagIdReactiveVar(retailerFlagId);
    storeByFlagReactiveVar({ ...storeByFlagReactiveVar(), [retailerFlagId]: id });
  }
  selectedUnitIdReactiveVar(id);
}
