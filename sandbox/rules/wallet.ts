/*
 * Keeps the shoppers' coupons in `state.wallet`: lists them, adds one for a code, activates them
 * and redeems them. An activation only puts a change into the queue `state.walletChanges`; no
 * timer runs, and the change takes effect when coupons are next read after it is due. For this
 * reason the resolvers get coupons through `walletOf`, and `redeemCoupon` applies due changes
 * itself before it looks for the active one. Amounts are stored multiplied by 100 and divided only
 * in the field resolvers.
 */
import { randomUUID } from 'node:crypto';

import { coupon, type CouponRecord } from '../data/wallet';
import { day, now } from '../dates';
import type { Context, Domain } from '../domain';
import { paged } from '../paging';
import type { State } from '../state';
import type {
  MutationActivateBenefitInWalletArgs,
  MutationAddBenefitToWalletArgs,
  QueryBenefitInWalletArgs,
  QueryWalletBenefitsArgs,
} from '../types.generated';

/** Milliseconds between the response to an activation and its effect. */
const activationDelay = 2000;

/** Applies the changes that are due. Runs before coupons are read. */
function applyDueChanges(state: State) {
  const due = state.walletChanges.filter((change) => change.due <= Date.now());
  // Due changes leave the queue before they are applied, so each takes effect once. They are
  // applied in the order of the requests, so the last one wins.
  state.walletChanges = state.walletChanges.filter((change) => !due.includes(change));
  for (const change of due)
    for (const each of state.wallet) {
      // A used coupon keeps its state, even if a change for it was still waiting when it was
      // redeemed.
      if (each.personId !== change.personId || each.consumedAt) continue;
      // Activating B while A is active sets A to false and B to true. Deactivating B touches only
      // B.
      const isTarget = each.benefitId === change.benefitId;
      // A shopper has at most one active coupon.
      if (isTarget || change.active) each.active = isTarget && change.active;
      if (!each.active) each.activeAt = null;
      else if (isTarget) each.activeAt = now();
    }
}

/**
 * The array is new, but its records are the ones in the state, so changing a record changes the
 * wallet.
 */
const walletOf = ({ state, shopper }: Context) => {
  const { id } = shopper();
  applyDueChanges(state);
  return state.wallet.filter(({ personId }) => personId === id);
};

/**
 * Compares days, not times: a coupon is valid through the whole day of `expiresAt`. A used coupon
 * never counts as expired.
 */
const isExpired = ({ expiresAt, consumedAt }: CouponRecord) => !consumedAt && expiresAt.slice(0, 10) < day();

const refusal = (error: string, message: string) => ({ error, message, status: 'error', benefitId: null });

export const wallet: Domain = {
  queries: {
    // Omitted flags count as false, which gives the usable coupons. The active one comes first,
    // then the most recently used.
    walletBenefits: ({ consumed, expired, ...pages }: QueryWalletBenefitsArgs, context) =>
      paged(
        walletOf(context)
          .filter((each) => Boolean(each.consumedAt) === Boolean(consumed) && isExpired(each) === Boolean(expired))
          .sort(
            (a, b) => Number(b.active) - Number(a.active) || (b.consumedAt ?? '').localeCompare(a.consumedAt ?? ''),
          ),
        pages,
        10,
      ),
    benefitInWallet: ({ id }: QueryBenefitInWalletArgs, context) =>
      walletOf(context).find(({ benefitId }) => benefitId === id) ?? null,
  },
  mutations: {
    addBenefitToWallet: ({ code }: MutationAddBenefitToWalletArgs, context) => {
      const ownCoupons = walletOf(context);
      const normalizedCode = code.trim().toUpperCase();
      const { walletCodes } = context.state;
      const offer = Object.hasOwn(walletCodes, normalizedCode) && walletCodes[normalizedCode];
      if (!offer) return refusal('INVALID_CODE', 'Código não encontrado.');
      // Used and expired coupons count too, so a code works once per shopper.
      if (ownCoupons.some((each) => each.code === normalizedCode))
        return refusal('ALREADY_ADDED', 'Este cupom já está na carteira.');
      const added = coupon(context.shopper().id, 0, offer, {
        id: randomUUID(),
        benefitId: randomUUID(),
        code: normalizedCode,
      });
      context.state.wallet.push(added);
      return { error: null, message: 'Benefit added to wallet.', status: 'success', benefitId: added.benefitId };
    },
    activateBenefitInWallet: ({ benefitId, active }: MutationActivateBenefitInWalletArgs, context) => {
      const target = walletOf(context).find((each) => each.benefitId === benefitId);
      if (!target || target.consumedAt || isExpired(target))
        return refusal('NOT_AVAILABLE', 'Este cupom não está mais disponível.');
      if (target.startsAt.slice(0, 10) > day()) return refusal('NOT_STARTED', 'Este cupom ainda não começou a valer.');
      const { personId } = target;
      // "success" only means that the change is queued: requested at 10,000 ms, it applies to
      // reads from 12,000 ms on.
      context.state.walletChanges.push({ personId, benefitId, active, due: Date.now() + activationDelay });
      return { error: null, message: 'Started process.', status: 'success', benefitId };
    },
  },
  fields: {
    WalletBenefit: {
      benefitTitle: ({ title }: CouponRecord) => title,
      value: ({ value }: CouponRecord) => value / 100,
      minimumValue: ({ minimum }: CouponRecord) => minimum / 100,
      validityStartsAt: ({ startsAt }: CouponRecord) => startsAt,
    },
    BenefitInWallet: {
      appTitle: ({ title }: CouponRecord) => title,
      value: ({ value }: CouponRecord) => value / 100,
      minimumValue: ({ minimum }: CouponRecord) => minimum / 100,
      units: ({ unitIds }: CouponRecord, _, { state }) => state.units.filter(({ _id }) => unitIds.includes(_id)),
    },
  },
};

/** Redeems the shopper's active coupon. */
export function redeemCoupon(state: State, personId: string) {
  applyDueChanges(state);
  // Without an active coupon nothing happens.
  const used = state.wallet.find((each) => each.personId === personId && each.active);
  if (used) Object.assign(used, { active: false, consumedAt: now() });
}
