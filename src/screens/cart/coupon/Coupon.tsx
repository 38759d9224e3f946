/*
 * Shows the cart's coupon as a field that opens a sheet, with the discount or free shipping it
 * brings below. The sheet changes the coupon through the cart context, so the new values come back
 * here from cartData.
 */
import { useState } from 'react';
import { Card } from '@/components/Card/Card';
import { FieldButton } from '@/components/cart/FieldButton/FieldButton';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { Text } from '@/components/Text/Text';
import { useCart } from '@/state/cart/CartContext';
import { currency } from '@/utils/currency';

const CouponSheet = lazyComponent(async () => (await import('./CouponSheet')).CouponSheet);

/** The cart's coupon and its discount. */
export function Coupon() {
  const { coupon, couponDiscountValue, freeShippingCoupon } = useCart().cartData ?? {};
  // Undefined until the first press, so the sheet isn't mounted before. Later 'closed' keeps it
  // mounted with isOpen false.
  const [sheet, setSheet] = useState<'open' | 'closed'>();
  const close = () => setSheet('closed');

  // A discount of 0 must end as null, since React Native can't render a bare 0 outside a Text.
  return (
    <Card p="t4" gap="t2">
      <FieldButton
        label="screen.cart.coupon"
        value={coupon}
        placeholder="screen.cart.coupon_placeholder"
        onPress={() => setSheet('open')}
      />
      {coupon && couponDiscountValue ? (
        <Text textAlign="right" color="success.color" i18nProps={{ amount: currency(couponDiscountValue) }}>
          screen.cart.discount_amount
        </Text>
      ) : null}
      {freeShippingCoupon && (
        <Text textAlign="right" color="success.color">
          screen.cart.free_shipping
        </Text>
      )}
      {sheet && <CouponSheet isOpen={sheet === 'open'} onClose={close} />}
    </Card>
  );
}
