import { translate } from '@/translations';
import { currency } from './currency';

interface CouponAmounts {
  value: number | null;
  /** The minimum order value. */
  minimumValue: number | null;
}

const amount = (value: number | null) => currency(value, { decimal: Number.isInteger(value ?? 0) ? 0 : 2 });

/** Describes a coupon's value and minimum order in one line. */
export const couponDescription = ({ value, minimumValue }: CouponAmounts) =>
  translate('screen.coupons_wallet.card.description', { value: amount(value), minOrder: amount(minimumValue) });
