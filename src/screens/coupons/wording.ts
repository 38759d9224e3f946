/*
 * Turns a coupon's dates and state into the texts of its card and details, and groups the wallet's
 * coupons under titles. An expiry passes through `inBrasilia` before it's formatted; other times
 * are formatted as they come. The functions keep no state.
 */
import type { CouponFragment } from '@/api/types.generated';
import { translate } from '@/translations';
import { hasTimeZone } from '@/utils/calendarDay';
import { dateHelper } from '@/utils/dateHelper';
import { toServerTime } from '@/utils/toServerTime';

/**
 * The object supplies the values at run time, and the type of the same name their union, so the
 * plain strings 'consumed' and 'expired' are accepted too.
 */
export const ECouponsHistoryType = { CONSUMED: 'consumed', EXPIRED: 'expired' } as const;
export type ECouponsHistoryType = (typeof ECouponsHistoryType)[keyof typeof ECouponsHistoryType];

/** "05/03/24 às 14:30", in the device's time zone. */
export const formatDateTime = (text?: string | null) =>
  dateHelper.formatFromString(text, `dd/MM/yy '${translate('screen.order_history.at')}' HH:mm`);

/**
 * Converts an expiry to Brasília time, by which coupons expire wherever the shopper is. A time without a zone counts as
 * Brasília time already.
 */
export const inBrasilia = (text: string | null) =>
  text && hasTimeZone(text) && Date.parse(text) ? toServerTime(new Date(text)).replace(' ', 'T') : text;

const shortDay = (text: string | null) => dateHelper.convert(text, undefined, 'dd/MM/yy');

/**
 * Just the expiry is converted: 02:59 UTC on 6 March has to read 05/03/24.
 */
export const validity = ({ validityStartsAt, expiresAt }: Pick<CouponFragment, 'validityStartsAt' | 'expiresAt'>) =>
  translate('screen.coupons_wallet.card.details.validity', {
    start: shortDay(validityStartsAt),
    finish: shortDay(inBrasilia(expiresAt)),
  });

export function stateText(
  { active, activeAt, consumedAt }: Pick<CouponFragment, 'active' | 'activeAt' | 'consumedAt'>,
  type?: ECouponsHistoryType,
) {
  // The order matters: in the expired list this label wins even if the coupon has been activated
  // or consumed.
  if (type === ECouponsHistoryType.EXPIRED) return translate('screen.coupons_wallet.card.state_info.expired');
  if (type === ECouponsHistoryType.CONSUMED && consumedAt)
    return translate('screen.coupons_wallet.card.state_info.consumed_at', { dateTime: formatDateTime(consumedAt) });
  // Also reached by a consumed coupon without a date. An inactive coupon gets no label.
  if (active && activeAt)
    return translate('screen.coupons_wallet.card.state_info.activated_at', { dateTime: formatDateTime(activeAt) });
  return undefined;
}

/** Separates the active coupon from the available ones, whose number includes those that haven't been loaded yet. */
export function walletSections<Coupon extends { active: boolean }>(coupons: readonly Coupon[], records: number) {
  const active = coupons.filter((coupon) => coupon.active);
  // `records` is the total, of which at most one coupon is taken to be active: 12 records with an
  // active coupon leave 11.
  const count = records - (active.length ? 1 : 0);
  return [
    { key: 'active', title: translate('screen.coupons_wallet.section_title.active_coupon'), data: active },
    {
      key: 'available',
      title: translate('screen.coupons_wallet.section_title.available_coupon', { count }),
      data: coupons.filter((coupon) => !coupon.active),
    },
  ].filter(({ data }) => data.length > 0);
}
