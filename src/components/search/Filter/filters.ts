import { equal } from '@wry/equality';

export const FilterType = { MULTIPLE_SELECTION: 0, SINGLE_CHOICE: 1, SLIDER: 2 } as const;
export type FilterType = (typeof FilterType)[keyof typeof FilterType];

export interface FilterOption {
  value: string | number;
  id?: string;
}

type Choice = FilterOption | FilterOption[];

export interface FilterGroup {
  type: FilterType;
  options: FilterOption[];
  /** The current selection. For a slider: low, then high. */
  initialSelection?: Choice;
  /** What clearing restores. For a slider, these are also its bounds. */
  default?: Choice;
  showBadgeIfNotDefault?: boolean;
  /** The values are shown as they are, without translation. */
  raw?: boolean;
}

/** In the order of the sheet's rows. */
export type Filters = Record<string, FilterGroup>;
export type FilterSelection = Partial<Record<string, FilterOption[]>>;

export const listOf = (choice: Choice = []) => [choice].flat();

export const selectionOf = (filters: Filters, which: 'initialSelection' | 'default'): FilterSelection =>
  Object.fromEntries(Object.entries(filters).map(([key, group]) => [key, listOf(group[which])]));

export const hasBadge = (filters: Filters) =>
  Object.values(filters).some(
    (group) => group.showBadgeIfNotDefault && !equal(listOf(group.initialSelection), listOf(group.default)),
  );

export const includesOption = (selection: FilterOption[], option: FilterOption) =>
  selection.some((each) => equal(each, option));

export function selectionAfterTap(type: FilterType, selection: FilterOption[], option: FilterOption) {
  if (type === FilterType.SINGLE_CHOICE) return [option];
  return includesOption(selection, option) ? selection.filter((each) => !equal(each, option)) : [...selection, option];
}
