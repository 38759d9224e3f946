/*
 * Keeps a cashback account per shopper, in cents, and answers in reais. The credits hold the
 * money, while `activated` only marks how much of it to spend. Activating and inactivating change
 * that mark; spendCashback takes the amount from the credits and resets it.
 */
import { balance, emptyAccount } from '../data/cashback';
import { now } from '../dates';
import type { Context, Domain } from '../domain';
import { ApiError } from '../errors';
import { paged } from '../paging';
import type { State } from '../state';
import type {
  MutationActivateUserCashbackArgs,
  QueryCashbackExpirationsArgs,
  QueryCashbackHistoryArgs,
} from '../types.generated';

/**
 * Stores a new account on first use, so later changes to the returned object persist.
 */
const accountOf = ({ state, shopper }: Context) => (state.cashback[shopper().id] ??= emptyAccount());

const eventResponse = ({ cents, ...rest }: { cents: number }) => ({ ...rest, value: cents / 100 });

/**
 * Keeps the order of the credits. Both the next expiration and spendCashback rely on the soonest
 * coming first.
 */
const expirations = (context: Context) =>
  accountOf(context).credits.flatMap(({ cents, expires }) => (expires ? { date: expires, value: cents / 100 } : []));

const summary = (context: Context) => {
  const account = accountOf(context);
  return {
    activated_amount: account.activated / 100,
    inactivated_amount: (balance(account) - account.activated) / 100,
    is_locked: account.locked,
    activated_at: account.activatedAt,
    next_expiration: expirations(context)[0] ?? null,
  };
};

/** Spends the shopper's activated cashback, the next to expire first. */
export function spendCashback(state: State, personId: string) {
  const account = state.cashback[personId];
  if (!account?.activated) return;
  // Recorded before the loop, which counts the activated amount down to zero.
  account.events.unshift({ type: 'USED', cents: -account.activated, date: now() });
  for (const credit of account.credits) {
    // With credits of 300 and 500 and 600 activated, the first is used up and the second keeps
    // 200. Later credits lose nothing.
    const spent = Math.min(credit.cents, account.activated);
    credit.cents -= spent;
    account.activated -= spent;
  }
  account.credits = account.credits.filter(({ cents }) => cents > 0);
  account.activatedAt = null;
}

export const cashback: Domain = {
  queries: {
    getUserCashback: (_, context) => summary(context),
    cashbackHistory: (args: QueryCashbackHistoryArgs, context) =>
      paged(accountOf(context).events.map(eventResponse), args),
    cashbackExpirations: (args: QueryCashbackExpirationsArgs, context) => paged(expirations(context), args),
  },
  mutations: {
    activateUserCashback: ({ amount }: MutationActivateUserCashbackArgs, context) => {
      const account = accountOf(context);
      const available = balance(account) - account.activated;
      // Without an amount, everything available is activated. Rounding is needed because 4.35 *
      // 100 gives slightly less than 435.
      const cents = amount == null ? available : Math.round(amount * 100);
      // Also throws if nothing is available, even when no amount was given.
      if (cents <= 0 || cents > available) throw new ApiError('O valor é maior que o seu cashback disponível.');
      account.activated += cents;
      account.activatedAt = now();
      return summary(context);
    },
    inactivateUserCashback: (_, context) => {
      const account = accountOf(context);
      if (account.locked) throw new ApiError('Seu cashback está bloqueado. Procure o supermercado mais próximo.');
      // The credits aren't touched, so the whole balance can be activated again.
      Object.assign(account, { activated: 0, activatedAt: null });
      return summary(context);
    },
  },
};
