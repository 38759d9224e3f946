import { makeVar, type ReactiveVar } from '@apollo/client';
import { storage } from '@/platform/storage';
import type { LocalAddress } from './LocalState';

type Check = (value: unknown) => boolean;

const isText: Check = (value) => typeof value === 'string';
const isSwitch: Check = (value) => typeof value === 'boolean';
const isNumber: Check = (value) => typeof value === 'number';
const isList: Check = Array.isArray;
const isRecord: Check = (value) => typeof value === 'object' && value !== null && !Array.isArray(value);

/** A variable that outlives the app. A saved value of another kind reads as the default. */
export function makeVarPersisted<Value>(key: string, byDefault: Value, isValid: Check): ReactiveVar<Value> {
  const variable = makeVar(restore(key, byDefault, isValid));
  const save = (value: Value) => {
    if (value) storage.set(key, JSON.stringify(value));
    else storage.remove(key);
    variable.onNextChange(save);
  };
  save(variable());
  return variable;
}

function restore<Value>(key: string, byDefault: Value, isValid: Check): Value {
  try {
    const saved = JSON.parse(storage.get(key) ?? 'null');
    return isValid(saved) ? saved : byDefault;
  } catch {
    return byDefault;
  }
}

/** `_id` of the club's unit. */
export const selectedUnitIdReactiveVar = makeVarPersisted<string | null>('selectedUnitId', null, isText);
/** App `id` of the online shop's store. */
export const selectedStoreIdReactiveVar = makeVarPersisted<string | null>('selectedStoreId', null, isText);
export const enableSalesReactiveVar = makeVarPersisted('enableSales', true, isSwitch);
export const selectedFlagIdReactiveVar = makeVarPersisted<string | null>('selectedFlagId', null, isText);
/** The unit last chosen under each retailer flag. */
export const storeByFlagReactiveVar = makeVarPersisted<Record<string, string>>('storeByFlag', {}, isRecord);
export const temporaryAddressDataReactiveVar = makeVarPersisted<LocalAddress | null>(
  'temporaryAddressData',
  null,
  isRecord,
);
export const deliveryModeChangeRequiredReactiveVar = makeVarPersisted('deliveryModeChangeRequired', false, isSwitch);
export const closedPopUpsReactiveVar = makeVarPersisted<string[]>('closedPopUps', [], isList);
export const nearestStoreDimissDateReactiveVar = makeVarPersisted<number | null>(
  'nearestStoredimissDate',
  null,
  isNumber,
);
export const favoritesModalDismissReactiveVar = makeVarPersisted('favoritesModalDismissed', false, isSwitch);
export const lastPendingOrderReviewDismissReactiveVar = makeVarPersisted<{
  orderId: string;
  dismissDate: number;
} | null>('lastPendingOrderReviewClosed', null, isRecord);
