import type { CouponFragment } from '@/api/types.generated';
import { translate } from '@/translations';
import { hasTimeZone } from '@/utils/calendarDay';
import { dateHelper } from '@/utils/dateHelper';
import { writtenTime } from '@/utils/writtenTime';

export const ECouponsHistoryType = { CONSUMED: 'consumed', EXPIRED: 'expired' } as const;
export type ECouponsHistoryType = (typeof ECouponsHistoryType)[keyof typeof ECouponsHistoryType];

/** "05/03/24 às 14:30", by the device's clock. */
export const moment = (text?: string | null) =>
  dateHelper.formatFromString(text, `dd/MM/yy '${translate('screen.order_history.at')}' HH:mm`);

/** Coupons end by Brasília's clock, wherever the shopper is. A time without a zone is taken to be that already. */
export const inBrasilia = (text: string | null) =>
  text && hasTimeZone(text) && Date.parse(text) ? writtenTime(new Date(text)).replace(' ', 'T') : text;

const shortDay = (text: string | null) => dateHelper.convert(text, undefined, 'dd/MM/yy');

export const validity = ({ validityStartsAt, expiresAt }: Pick<CouponFragment, 'validityStartsAt' | 'expiresAt'>) =>
  translate('screen.coupons_wallet.card.details.validity', {
    start: shortDay(validityStartsAt),
    finish: shortDay(inBrasilia(expiresAt)),
  });

export function stateText(
  { active, activeAt, consumedAt }: Pick<CouponFragment, 'active' | 'activeAt' | 'consumedAt'>,
  type?: ECouponsHistoryType,
) {
  if (type === ECouponsHistoryType.EXPIRED) return translate('screen.coupons_wallet.card.state_info.expired');
  if (type === ECouponsHistoryType.CONSUMED && consumedAt)
    return translate('screen.coupons_wallet.card.state_info.consumed_at', { dateTime: moment(consumedAt) });
  if (active && activeAt)
    return translate('screen.coupons_wallet.card.state_info.activated_at', { dateTime: moment(activeAt) });
  return undefined;
}

/** The count of available coupons speaks of all that the back end has, not of those loaded so far. */
export function walletSections<Coupon extends { active: boolean }>(coupons: readonly Coupon[], records: number) {
  const active = coupons.filter((coupon) => coupon.active);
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
