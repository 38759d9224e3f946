/*
 * Two bottom sheets explain amounts of the order: what the coupon brings, and what the fees
 * consist of. Whether each is open is kept in the details context, so the rows of the totalizer
 * can open them and closing a sheet sets its flag back to false. The fee total comes from the same
 * function as the totalizer's row, which keeps both figures equal.
 */
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Container } from '@/components/Container/Container';
import { Separator } from '@/components/Separator/Separator';
import { Text } from '@/components/Text/Text';
import { translate, type TranslationKey } from '@/translations';
import { currency } from '@/utils/currency';
import { isDelivery } from '../order';
import { fees } from './amounts';
import { useOrderDetails } from './OrderDetailsContext';

export function CouponSheet() {
  const { orderDetails, showCouponSheet, onToggleCouponSheetOpen } = useOrderDetails();
  const coupon = orderDetails?.couponDiscount;
  // Parts that don't apply turn out falsy and are filtered away. A value of 10 with free shipping
  // gives two lines, a value of 0 with free shipping gives one, and a missing coupon gives none.
  const benefits = [
    coupon?.value && translate('screen.order_details.coupon_sheet.coupon_discount', { value: currency(coupon.value) }),
    coupon?.shippingFree && translate('screen.order_details.coupon_sheet.free_shipping'),
  ].filter(Boolean);

  return (
    <BottomSheetNew
      open={showCouponSheet}
      onClose={() => onToggleCouponSheetOpen(false)}
      title="screen.order_details.coupon_sheet.title"
    >
      <Container gap="t3">
        <Text color="gray.500">screen.order_details.coupon_sheet.applied_coupon</Text>
        <Container p="t3" borderRadius={8} bg="gray.100">
          <Text raw fontSize="lg" fontWeight="600" textAlign="center">
            {coupon?.name}
          </Text>
        </Container>
        {benefits.map((benefit, index) => (
          <Text raw key={index} fontSize="md">{`• ${benefit}`}</Text>
        ))}
      </Container>
    </BottomSheetNew>
  );
}

export function ShippingSheet() {
  const { orderDetails: order, showShippingSheet, onToggleShippingSheetOpen } = useOrderDetails();
  // The title and the rows depend on the order's delivery type, so there is nothing to render
  // before it has loaded.
  if (!order) return null;

  return (
    <BottomSheetNew
      open={showShippingSheet}
      onClose={() => onToggleShippingSheetOpen(false)}
      title={`screen.order_details.shipping_sheet.title_${isDelivery(order) ? 'delivery' : 'pickup'}`}
    >
      <Container gap="t3">
        {isDelivery(order) && (
          <Amount label="screen.order_details.shipping_sheet.label_shipping_cost" value={order.shippingCost} />
        )}
        <Amount label="screen.order_details.shipping_sheet.label_scheduling_fee" value={order.scheduleCost} />
        <Separator />
        <Amount label="screen.order_details.shipping_sheet.total_label" value={fees(order)} fontWeight="600" />
      </Container>
    </BottomSheetNew>
  );
}

/**
 * The rows may pass null on to currency, while the total counts null as 0: a shipping cost of 8
 * without a scheduling fee adds up to 8.
 */
const Amount = ({ label, value, fontWeight }: { label: TranslationKey; value: number | null; fontWeight?: '600' }) => (
  <Container flexDirection="row" justifyContent="space-between" gap="t4">
    <Text flex={1} fontSize="md" fontWeight={fontWeight}>
      {label}
    </Text>
    <Text raw fontSize="md" fontWeight={fontWeight}>
      {currency(value)}
    </Text>
  </Container>
);
