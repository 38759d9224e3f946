/*
 * Keeps the sort order and the selected offer types, and presents them in two forms: as the
 * definition of the filter sheet and as variables for the sales query. Applying the sheet updates
 * both states, and the next render derives both forms from them again. The options only set the
 * initial state, so changing `flash` or `cashback` later has no effect until the hook is mounted
 * anew.
 */
import { useState } from 'react';
import { EEventName } from '@/analytics/events';
import { useMixPanel } from '@/analytics/useMixPanel';
import { SortingOptions } from '@/api/enums.generated';
import { FilterType, type Filters, type FilterSelection } from '@/components/search/Filter/filters';
import { useApp } from '@/state/app/AppContext';
import { availableTypes, typesToQuery, type OfferType } from './offerTypes';

interface Options {
  /** Starts with the cashback filter. */
  cashback?: boolean;
  /** Starts with the filter for flash offers, sorted by when they end. */
  flash?: boolean;
  /**
   * Takes types out of the sheet only: it doesn't change the selection.
   */
  removeFilters?: readonly OfferType[];
  sortOptions?: readonly SortingOptions[];
  defaultSortOption?: SortingOptions;
}

const offerSorts = [
  SortingOptions.END_TIME_ASC,
  SortingOptions.ALPHABETICALLY_ASC,
  SortingOptions.ALPHABETICALLY_DESC,
  SortingOptions.BIGGER_DISCOUNT,
  SortingOptions.RELEVANCE,
  SortingOptions.SMALLER_PRICE,
];

const asOption = (value: string) => ({ value });

/** Holds the sort order and the selected offer types of one list, for its filter sheet and for its query. */
export function useOffersFilters(options: Options = {}) {
  const { cashback, flash, removeFilters, sortOptions = offerSorts } = options;
  const defaultSort = options.defaultSortOption ?? SortingOptions.RELEVANCE;
  const { configuration } = useApp();
  const { sendEventToMixPanel } = useMixPanel();
  // `flash` changes just the starting order. The sheet's default stays `defaultSort`, so sorting
  // by end time counts as a choice.
  const [sortBy, setSortBy] = useState(flash ? SortingOptions.END_TIME_ASC : defaultSort);
  const [selected, setSelected] = useState<OfferType[]>([
    ...(cashback ? (['cashback'] as const) : []),
    ...(flash ? (['flash'] as const) : []),
  ]);

  // Options come from the retailer's modules, so a type whose module is off can't be picked. The
  // current state is passed as the initial selection, so that the sheet reopens with what was last
  // applied.
  const filters: Filters = {
    sort_by: {
      type: FilterType.SINGLE_CHOICE,
      options: sortOptions.map(asOption),
      initialSelection: asOption(sortBy),
      default: asOption(defaultSort),
    },
    offer_type: {
      type: FilterType.MULTIPLE_SELECTION,
      options: availableTypes(configuration?.modules)
        .filter((type) => !removeFilters?.includes(type))
        .map(asOption),
      initialSelection: selected.map(asOption),
      default: [],
      showBadgeIfNotDefault: true,
    },
  };

  // Without a sort order in the selection the current one is kept, but without offer types the
  // type filter is cleared. The event takes the local values, since the states change only with
  // the next render.
  const handleApplyFilters = (selection: FilterSelection) => {
    const sort = (selection.sort_by?.[0]?.value ?? sortBy) as SortingOptions;
    const types = (selection.offer_type ?? []).map(({ value }) => value as OfferType);
    setSortBy(sort);
    setSelected(types);
    sendEventToMixPanel({ eventName: EEventName.FILTERS_APPLIED, args: { filters: types.join(', '), sortBy: sort } });
  };

  // With flash and cashback selected, the query asks for both cashback types and for flash offers
  // only. With flash alone it asks for all listed types.
  return {
    // `isFlash: false` would leave the flash offers out.
    variables: { sortBy, types: typesToQuery(selected), isFlash: selected.includes('flash') || undefined },
    hasTypeFilter: selected.length > 0,
    filters,
    handleApplyFilters,
  };
}
