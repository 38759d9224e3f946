import { makeVar, type ReactiveVar } from '@apollo/client';
import { storage } from '@/platform/storage';
import type { LocalAddress } from './LocalState';

type Check = (value: unknown) => boolean;

const isString: Check = (value) => typeof value === 'string';
const isBoolean: Check = (value) => typeof value === 'boolean';
const isNumber: Check = (value) => typeof value === 'number';
const isList: Check = Array.isArray;
const isRecord: Check = (value) => typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Creates a reactive variable that's saved between runs. A saved value of the wrong type is replaced by the default.
 * Falsy values aren't saved, so the next run starts with the default.
 */
export function makeVarPersisted<Value>(key: string, defaultValue: Value, isValid: Check): ReactiveVar<Value> {
  const variable = makeVar(restore(key, defaultValue, isValid));
  const save = (value: Value) => {
    if (value) storage.set(key, JSON.stringify(value));
    else storage.remove(key);
    variable.onNextChange(save);
  };
  save(variable());
  return variable;
}

function restore<Value>(key: string, defaultValue: Value, isValid: Check): Value {
  try {
    const saved = JSON.parse(storage.get(key) ?? 'null');
    return isValid(saved) ? saved : defaultValue;
  } catch {
    return defaultValue;
  }
}

/** The `_id` of the club's unit. */
export const selectedUnitIdReactiveVar = makeVarPersisted<string | null>('selectedUnitId', null, isString);
/** The `id` of the online shop's store, not its `ecommerceId`. */
export const selectedStoreIdReactiveVar = makeVarPersisted<string | null>('selectedStoreId', null, isString);
export const enableSalesReactiveVar = makeVarPersisted('enableSales', true, isBoolean);
export const selectedFlagIdReactiveVar = makeVarPersisted<string | null>('selectedFlagId', null, isString);
/** By flag id: the `_id` of the unit that was last chosen under that flag. */
export const storeByFlagReactiveVar = makeVarPersisted<Record<string, string>>('storeByFlag', {}, isRecord);
export const temporaryAddressDataReactiveVar = makeVarPersisted<LocalAddress | null>(
  'temporaryAddressData',
  null,
  isRecord,
);
export const deliveryModeChangeRequiredReactiveVar = makeVarPersisted('deliveryModeChangeRequired', false, isBoolean);
export const closedPopUpsReactiveVar = makeVarPersisted<string[]>('closedPopUps', [], isList);
export const nearestStoreDimissDateReactiveVar = makeVarPersisted<number | null>(
  'nearestStoredimissDate',
  null,
  isNumber,
);
export const favoritesModalDismissReactiveVar = makeVarPersisted('favoritesModalDismissed', false, isBoolean);
export const lastPendingOrderReviewDismissReactiveVar = makeVarPersisted<{
  orderId: string;
  dismissDate: number;
} | null>('lastPendingOrderReviewClosed', null, isRecord);
