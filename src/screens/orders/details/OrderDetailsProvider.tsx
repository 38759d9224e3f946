/*
 * Loads one order and gathers the state that its details sections share: query flags, sheet
 * visibility, and the reorder and cancel actions. `handleOpenSheet` stores which action is meant,
 * and `handleConfirm` later runs the one for the model it is given. The provider publishes all
 * this and shows the product changes sheet whenever a reorder reports changes.
 */
import { useState, type ReactNode } from 'react';
import { useOrderDetailsQuery } from '@/api';
import { isInitialLoading } from '@/client/queryProgress';
import { useGoBack } from '@/components/BackButton/useGoBack';
import { ProductChangesSheet } from '@/components/cart/ProductChangesSheet/ProductChangesSheet';
import { useNavigator } from '@/hooks/useNavigator';
import { useSingleRun } from '@/hooks/useSingleRun';
import { useRefetchOrderOnReturn } from '../useRefetchOrderOnReturn';
import { ESheetModel, OrderDetailsContext } from './OrderDetailsContext';
import { useCancellation } from './useCancellation';
import { useReorder } from './useReorder';

export function useOrderDetailsState() {
  const { navigate, back, params } = useNavigator<'order_details'>();
  const { id = '', next } = params;
  // The first read shows a cached order at once and still asks the server. After that the cache
  // comes first, so a local edit to the order does not cause another request.
  const query = useOrderDetailsQuery({
    variables: { orderId: id },
    skip: !id,
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
  });
  const { data, loading, error, refetch } = query;
  useRefetchOrderOnReturn(data?.order?.id);

  const [showCouponSheet, onToggleCouponSheetOpen] = useState(false);
  const [showShippingSheet, onToggleShippingSheetOpen] = useState(false);
  // Going back closes an open coupon or shipping sheet before it leaves the screen. With `next`
  // set it goes to the home tab instead of the previous screen.
  useGoBack(() => {
    if (showCouponSheet) onToggleCouponSheetOpen(false);
    else if (showShippingSheet) onToggleShippingSheetOpen(false);
    else if (next) navigate('tab_menu', { screen: 'tab_home' });
    else back();
  });

  // Kept apart from the open flag, so closing the sheet does not change which action it was about.
  // The initial value opens nothing.
  const [sheetModel, setSheetModel] = useState<ESheetModel>(ESheetModel.rebuyOrder);
  const [isOpenConfirmSheet, setIsOpenConfirmSheet] = useState(false);
  const handleCloseSheet = () => setIsOpenConfirmSheet(false);
  const { reorder, changes } = useReorder(id, handleCloseSheet);
  const { cancel, reasonForm } = useCancellation(id, handleCloseSheet);
  // One runner serves both actions, so `sheetLoading` covers whichever is under way.
  const [handleConfirm, sheetLoading] = useSingleRun((model: ESheetModel) =>
    model === ESheetModel.cancelOrder ? cancel() : reorder(),
  );

  return {
    /** While `isLoading`, a cached copy: its amounts and status may be stale. */
    orderDetails: data?.order,
    isLoading: loading || isInitialLoading(query),
    hasFailed: Boolean(error),
    onRefreshScreen: id ? () => refetch() : undefined,
    showCouponSheet,
    onToggleCouponSheetOpen,
    showShippingSheet,
    onToggleShippingSheetOpen,
    sheetModel,
    isOpenConfirmSheet,
    // Sets the model together with the flag, so the sheet opens on the right action.
    handleOpenSheet: (model: ESheetModel) => {
      setSheetModel(model);
      setIsOpenConfirmSheet(true);
    },
    handleCloseSheet,
    handleConfirm,
    sheetLoading,
    reasonForm,
    changes,
  };
}

export function OrderDetailsProvider({ children }: { children: ReactNode }) {
  const state = useOrderDetailsState();
  return (
    <OrderDetailsContext value={state}>
      {children}
      {state.changes && <ProductChangesSheet {...state.changes} />}
    </OrderDetailsContext>
  );
}
