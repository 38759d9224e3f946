/*
 * Holds the context through which the details sections share one state, whose type is inferred
 * from the provider's hook.
 */
import { requiredContext } from '@/utils/requiredContext';
import type { useOrderDetailsState } from './OrderDetailsProvider';

/** The action that the confirmation sheet asks about. */
export const ESheetModel = { rebuyOrder: 'REBUY', cancelOrder: 'CANCEL' } as const;
export type ESheetModel = (typeof ESheetModel)[keyof typeof ESheetModel];

/**
 * The hook is imported as a type only, so no runtime import cycle arises with the provider.
 */
export const [OrderDetailsContext, useOrderDetails] =
  requiredContext<ReturnType<typeof useOrderDetailsState>>('OrderDetailsProvider');
