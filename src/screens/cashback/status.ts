/*
 * Decides which state a cashback balance is in and derives the header's texts and colours from it.
 * The status is computed first and then passed, with the same balance, to the functions for the
 * upper and lower text, so both must get a matching pair. The shown amount depends on the balance
 * alone.
 */
import type { GetUserCashbackQuery } from '@/api/types.generated';
import { useConsumer } from '@/state/consumer/ConsumerContext';
import type { Color } from '@/theme';
import { translate } from '@/translations';
import { dayOfDateOrInstant } from '@/utils/calendarDay';
import { currency } from '@/utils/currency';
import { dateHelper } from '@/utils/dateHelper';
import { sum } from '@/utils/money';

export type Balance = GetUserCashbackQuery['getUserCashback'] | undefined;

export const EStatus = {
  NOT_LOGGED_IN: 'NOT_LOGGED_IN',
  AVAILABLE_TO_ACTIVATE: 'AVAILABLE_TO_ACTIVATE',
  ACTIVATED: 'ACTIVATED',
  ACTIVATED_LOCKED: 'ACTIVATED_LOCKED',
  NO_BALANCE: 'NO_BALANCE',
} as const;
export type EStatus = keyof typeof EStatus;

const totalOf = (balance: Balance) => sum(balance?.activated_amount, balance?.inactivated_amount);

/**
 * The empty total is checked first, because a balance without an activated amount would otherwise
 * count as available. The lock matters only once something is activated.
 */
export function statusOf(balance: Balance): EStatus {
  if (totalOf(balance) === 0) return EStatus.NO_BALANCE;
  if (!balance?.activated_amount) return EStatus.AVAILABLE_TO_ACTIVATE;
  return balance.is_locked ? EStatus.ACTIVATED_LOCKED : EStatus.ACTIVATED;
}

export const useCashbackStatus = (balance: Balance) =>
  useConsumer().isLoggedIn ? statusOf(balance) : EStatus.NOT_LOGGED_IN;

/** Returns the activated amount, which the next purchase uses; if there's none, the whole balance. */
export const shownAmount = (balance: Balance) => balance?.activated_amount || totalOf(balance);

/**
 * Only exactly 1 is singular: 0,50 takes the plural key.
 */
export const fromAvailable = (amount: number) =>
  translate(`screen.cashback_main.header.from_available${amount === 1 ? '' : '_plural'}`, { value: currency(amount) });

/** Returns the props of the text above the amount. Both have the same colour. */
export function useTopTextProps(status: EStatus, balance: Balance) {
  const total = 'screen.cashback_main.header.total_balance';
  if (status !== EStatus.ACTIVATED && status !== EStatus.ACTIVATED_LOCKED)
    return { children: total, color: 'gray.500' } as const;
  // Without an activation time the result is falsy, and the title falls back to the total balance.
  const dateTime = dateHelper.formatFromString(balance?.activated_at, "dd/MM 'às' HH:mm");
  return {
    children: dateTime ? 'screen.cashback_main.header.activated_at' : total,
    i18nProps: { dateTime },
    color: status === EStatus.ACTIVATED ? 'success.color' : 'gray.400',
  } as const;
}

export function bottomText(status: EStatus, balance: Balance): { text: string; color: Color } | undefined {
  if (status === EStatus.NO_BALANCE || status === EStatus.ACTIVATED_LOCKED) return undefined;
  // An expiration is announced only while nothing is activated. With 30 activated and 20 not, the
  // text is the total of R$ 50,00 even if 1,00 expires soon.
  const next = status === EStatus.AVAILABLE_TO_ACTIVATE && balance?.next_expiration;
  if (!next) return { text: fromAvailable(totalOf(balance)), color: 'gray.500' };
  return {
    text: translate(`screen.cashback_main.header.next_expiration${next.value === 1 ? '' : '_plural'}`, {
      value: currency(next.value),
      date: dateHelper.convert(dayOfDateOrInstant(next.date)),
    }),
    color: 'danger.color',
  };
}
