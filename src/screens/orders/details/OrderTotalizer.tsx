/*
 * Breaks an order's total down into rows, taken from the order in the details context. The
 * subtotal and the fees are listed for each order, while coupon, convenience fee and reservation
 * are marked as hidden when they come to nothing. The fees and the coupon rows carry an action
 * that opens the sheet explaining them.
 */
import { Totalizer } from '@/components/cart/Totalizer/Totalizer';
import { isDelivery } from '../order';
import { fees, productsSubtotal } from './amounts';
import { useOrderDetails } from './OrderDetailsContext';

export function OrderTotalizer() {
  const { orderDetails: order, isLoading, onToggleShippingSheetOpen, onToggleCouponSheetOpen } = useOrderDetails();
  if (isLoading || !order) return <Totalizer isLoading totalizerInfo={{}} />;

  // Null, undefined and 0 all give { value: 0, hide: true }, while 12.5 gives { value: 12.5, hide:
  // false }.
  const unlessZero = (value?: number | null) => ({ value: value ?? 0, hide: !value });
  const totals = [
    { label: 'screen.order_details.totalizer.sub_total_label', value: productsSubtotal(order) },
    {
      label: `screen.order_details.totalizer.${isDelivery(order) ? 'shipping_label' : 'scheduling_label'}`,
      value: fees(order),
      action: () => onToggleShippingSheetOpen(true),
    },
    {
      label: 'screen.order_details.totalizer.coupon_label',
      ...unlessZero(order.couponDiscount?.value),
      showMinusSign: true,
      action: () => onToggleCouponSheetOpen(true),
    },
    { label: 'screen.order_details.totalizer.convenience_fee', ...unlessZero(order.fee) },
    { label: 'screen.order_details.totalizer.pre_booking', ...unlessZero(order.valuePaymentReservation) },
  ];
  return <Totalizer totalizerInfo={{ totals, total: order.orderTotalValue ?? 0 }} />;
}
