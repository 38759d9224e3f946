import type { RetailerFlagsQuery, UnitFragment } from '@/api/types.generated';
import { requiredContext } from '@/utils/requiredContext';

export type Flag = RetailerFlagsQuery['retailerFlags'][number];

export interface SelectStoreContextValue {
  /** The units of the flag that was chosen here or, before that, of all flags; undefined until they have loaded. */
  units?: UnitFragment[];
  flags?: Flag[];
  /** Refetches what failed; undefined if nothing has. */
  retry?: () => void;
  /** The highlighted flag, in whose colours these screens are shown. */
  markedFlagId: string | null;
  onMarkFlag: (retailerFlagId: string) => void;
  /** Resolves with the route of the next list; undefined if nothing is left to choose, or after a failure. */
  onSelectFlag: (retailerFlagId: string) => Promise<SelectionRoute | undefined>;
  onSelectUnit: (unitId: string) => void;
  /** Cancels the selection. */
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
