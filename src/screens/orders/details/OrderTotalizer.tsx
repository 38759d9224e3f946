import { Totalizer } from '@/components/cart/Totalizer/Totalizer';
import { isDelivery, type Order } from '../order';
import { fees, productsSubtotal } from './amounts';

interface OrderTotalizerProps {
  /** Absent while it loads. */
  order?: Order | null;
  onExplain: (row: 'coupon' | 'shipping') => void;
}

export function OrderTotalizer({ order, onExplain }: OrderTotalizerProps) {
  if (!order) return <Totalizer isLoading totalizerInfo={{}} />;

  const unlessZero = (value?: number | null) => ({ value: value ?? 0, hide: !value });
  const totals = [
    { label: 'screen.order_details.totalizer.sub_total_label', value: productsSubtotal(order) },
    {
      label: `screen.order_details.totalizer.${isDelivery(order) ? 'shipping_label' : 'scheduling_label'}`,
      value: fees(order),
      action: () => onExplain('shipping'),
    },
    {
      label: 'screen.order_details.totalizer.coupon_label',
      ...unlessZero(order.couponDiscount?.value),
      showMinusSign: true,
      action: () => onExplain('coupon'),
    },
    { label: 'screen.order_details.totalizer.convenience_fee', ...unlessZero(order.fee) },
    { label: 'screen.order_details.totalizer.pre_booking', ...unlessZero(order.valuePaymentReservation) },
  ];
  return <Totalizer totalizerInfo={{ totals, total: order.orderTotalValue ?? 0 }} />;
}
