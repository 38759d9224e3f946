import { translate } from '@/translations';
import { currency } from './currency';

interface CouponAmounts {
  value: number | null;
  /** What the order has to come to. */
  minimumValue: number | null;
}

const amount = (value: number | null) => currency(value, { decimal: Number.isInteger(value ?? 0) ? 0 : 2 });

/** What a coupon is good for, in one line. */
export const couponDescription = ({ value, minimumValue }: CouponAmounts) =>
  translate('screen.coupons_wallet.card.description', { value: amount(value), minOrder: amount(minimumValue) });
