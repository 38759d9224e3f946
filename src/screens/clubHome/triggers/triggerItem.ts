import type {
  FirstWalletBenefitQuery,
  GetUserCashbackHomeQuery,
  HomeEconomizometerQuery,
  PointsQuery,
} from '@/api/types.generated';
import { couponDescription } from '@/utils/couponDescription';
import { formatMonetary, formatNumber } from '@/utils/formatNumber';
import type { MenuButton } from '../ButtonIcon';

/** The club's programmes, by the ids of their buttons. */
export const ETriggerModel = {
  CouponsWallet: 'coupons_wallet',
  Cashback: 'cashback',
  Economizer: 'economizer',
  Points: 'points',
} as const;

/** The shopper's balances, as far as they have loaded; empty for a guest. */
export interface Balances {
  wallet?: FirstWalletBenefitQuery['walletBenefits'];
  cashback?: GetUserCashbackHomeQuery['getUserCashback'];
  economizer?: HomeEconomizometerQuery['economizometer'];
  points?: PointsQuery['points'];
}

export interface TriggerItem extends Pick<MenuButton, 'id' | 'icon' | 'iconType' | 'link'> {
  quantity: number;
  /** The coupon or the cashback is active for the next purchase. */
  actived: boolean;
  /** The balance failed to load. */
  isUnknown?: boolean;
  /** The wallet's first coupon, if the card shows it in place of a balance. */
  coupon?: { title: string; description: string; benefitId: string };
}

function balanceOf(id: string, { wallet, cashback, economizer, points }: Balances) {
  switch (id) {
    case ETriggerModel.CouponsWallet:
      return { quantity: wallet?.records ?? 0, actived: wallet?.items[0]?.active ?? false };
    case ETriggerModel.Cashback:
      return {
        quantity: cashback?.activated_amount || cashback?.inactivated_amount || 0,
        actived: Boolean(cashback?.activated_amount),
      };
    case ETriggerModel.Economizer:
      return { quantity: Math.round((economizer?.total_discount ?? 0) * 100) / 100, actived: false };
    case ETriggerModel.Points:
      return { quantity: points?.total ?? 0, actived: false };
    default:
      return { quantity: 0, actived: false };
  }
}

export function triggerItem({ id, icon, iconType, link }: MenuButton, balances: Balances): TriggerItem {
  const balance = balanceOf(id, balances);
  const item = { id, icon, iconType, link, ...balance };
  const showsCoupon = id === ETriggerModel.CouponsWallet && (balance.actived || balance.quantity === 1);
  if (!showsCoupon) return item;

  const { benefitTitle, benefitId, value = 0, minimumValue = 0 } = balances.wallet?.items[0] ?? {};
  const description = couponDescription({ value, minimumValue });
  return { ...item, coupon: { title: benefitTitle ?? '', description, benefitId: benefitId ?? '' } };
}

const isMoney = ({ id }: TriggerItem) => id === ETriggerModel.Cashback || id === ETriggerModel.Economizer;
const isEmptyWallet = ({ id, quantity }: TriggerItem) => id === ETriggerModel.CouponsWallet && quantity === 0;

/** For `textKey`: the names of the card's title and of its button text. */
export const titleKeyOf = (item: TriggerItem) => (isEmptyWallet(item) ? 'alt_title' : 'title');
export const buttonKeyOf = ({ quantity }: TriggerItem) => (quantity > 0 ? 'button' : 'call');

/** Returns the balance as text, with a separate symbol for money; null for an empty wallet or an unknown balance. */
export function amountOf(item: TriggerItem) {
  if (isEmptyWallet(item) || item.isUnknown) return null;
  const { quantity } = item;
  return {
    symbol: isMoney(item) ? 'R$' : '',
    figures: isMoney(item) ? formatMonetary(quantity) : formatNumber(quantity),
    unit: quantity > 1 ? ('has_plural' as const) : ('has' as const),
  };
}
