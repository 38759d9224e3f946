/*
 * Maps the offer types of the filter to the sales types of the API. The retailer's modules decide
 * which types can be chosen, and the chosen ones are then flattened into the list for the query.
 */
import { SalesType } from '@/api/enums.generated';
import { listedTypes } from '@/components/offers/listedTypes';

const salesTypes = {
  // An offer of any kind may be a flash offer.
  flash: [],
  combo: [SalesType.combo],
  takepay: [SalesType.takepay],
  discount: [SalesType.general, SalesType.percentage],
  cashback: [SalesType.cashback_absolute, SalesType.cashback_percentage],
  points: [SalesType.points],
};
export type OfferType = keyof typeof salesTypes;

type Module = 'advanced_discounts' | 'cashback' | 'cashback_percentage' | 'points';
type Modules = Partial<Record<Module, { active?: boolean | null } | null>>;

/** The types in the filter, depending on the retailer's modules. */
export function availableTypes(modules: Modules | null | undefined): OfferType[] {
  // Missing modules, a null module and a null `active` all count as off.
  const has = (name: Module) => modules?.[name]?.active === true;
  const types: OfferType[] = ['flash'];
  if (has('advanced_discounts')) types.push('combo', 'takepay', 'discount');
  if (has('cashback') || has('cashback_percentage')) types.push('cashback');
  if (has('points')) types.push('points');
  return types;
}

/**
 * Falls back to `listedTypes` if nothing is left to query: `['flash']` flattens to `[]`, while
 * `['flash', 'points']` gives just the points type.
 */
export function typesToQuery(selected: readonly OfferType[]) {
  const types = selected.flatMap<SalesType>((type) => salesTypes[type]);
  return types.length ? types : listedTypes;
}
