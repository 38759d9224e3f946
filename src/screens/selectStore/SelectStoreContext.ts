import type { RetailerFlagsQuery, UnitFragment } from '@/api/types.generated';
import { requiredContext } from '@/utils/requiredContext';

export type Flag = RetailerFlagsQuery['retailerFlags'][number];

export interface SelectStoreContextValue {
  /** Of the flag that was chosen here, or else of all; absent until they're known. */
  units?: UnitFragment[];
  flags?: Flag[];
  /** Asks again for what failed; absent while nothing has. */
  retry?: () => void;
  /** The brand whose colours these screens have now. */
  markedFlagId: string | null;
  onMarkFlag: (retailerFlagId: string) => void;
  /** Gives the route of the next list; undefined if nothing is left to choose, or after a failure. */
  onSelectFlag: (retailerFlagId: string) => Promise<SelectionRoute | undefined>;
  onSelectUnit: (unitId: string) => void;
  /** Gives the selection up. */
  onBack: () => void;
}

export type SelectionParams = {
  store_selection_flags: undefined;
  store_selection_states: undefined;
  store_selection_cities: { state?: string } | undefined;
  store_selection_stores: { state?: string; city?: string } | undefined;
};
export type SelectionRoute = keyof SelectionParams;

export const [SelectStoreContext, useSelectStore] = requiredContext<SelectStoreContextValue>('SelectStoreProvider');
