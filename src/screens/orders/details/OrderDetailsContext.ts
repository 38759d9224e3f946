import { requiredContext } from '@/utils/requiredContext';
import type { useOrderDetailsState } from './OrderDetailsProvider';

/** The question of the confirmation sheet. */
export const ESheetModel = { rebuyOrder: 'REBUY', cancelOrder: 'CANCEL' } as const;
export type ESheetModel = (typeof ESheetModel)[keyof typeof ESheetModel];

export const [OrderDetailsContext, useOrderDetails] =
  requiredContext<ReturnType<typeof useOrderDetailsState>>('OrderDetailsProvider');
