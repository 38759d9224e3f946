/*
 * Sums up what a shopper has bought and saved, and lists the purchases and their lines in pages,
 * turning stored cents into reais. The queries start from the purchases of the logged-in shopper,
 * so the id of somebody else's purchase finds nothing. The code relies on purchases being stored
 * newest first: buyInStore adds at the front, and both the last update and the purchase to repeat
 * are taken from there.
 */
import { randomUUID } from 'node:crypto';

import type { Purchase } from '../data/purchases';
import { midnight, now } from '../dates';
import type { Context, Domain } from '../domain';
import { paged } from '../paging';
import type { QueryEconomizometerItemsArgs, QueryEconomizometerPurchasesArgs } from '../types.generated';
import { spendCashback } from './cashback';
import { unitOf } from './places';
import { redeemCoupon } from './wallet';

const purchasesOf = ({ state, shopper }: Context) => {
  const { id } = shopper();
  return state.purchases.filter(({ personId }) => personId === id);
};

/**
 * Adds up whole cents and divides once at the end, which avoids the rounding errors of adding
 * fractions: 1999 and 501 give 2500, so 25. Without purchases the total is 0.
 */
const totalInReais = (purchases: Purchase[], amount: 'paid' | 'saved') =>
  purchases.reduce((sum, purchase) => sum + purchase[amount], 0) / 100;

export const economizer: Domain = {
  queries: {
    economizometer: (_, context) => {
      const purchases = purchasesOf(context);
      return {
        total_spend: totalInReais(purchases, 'paid'),
        total_discount: totalInReais(purchases, 'saved'),
        num_purchases: purchases.length,
        last_update: purchases[0]?.countedAt ?? null,
      };
    },
    economizometerPurchases: (args: QueryEconomizometerPurchasesArgs, context) => {
      const { items, ...pageInfo } = paged(purchasesOf(context), args);
      return { ...pageInfo, purchases: items };
    },
    economizometerItems: ({ purchase_id, ...pages }: QueryEconomizometerItemsArgs, context) => {
      const purchase = purchasesOf(context).find(({ id }) => id === purchase_id);
      // An unknown purchase gives an empty page, not an error.
      const lines = (purchase?.lines ?? []).map(({ product, quantity, total, discount }) => ({
        purchase_id,
        product_name: product.name,
        num_items: quantity,
        unit_value: product.cents / 100,
        total_value: total / 100,
        discount_value: discount / 100,
        measure_unit: product.measure,
      }));
      return paged(lines, pages);
    },
  },
  fields: {
    EconomizometerPurchase: {
      purchase_id: ({ id }: Purchase) => id,
      total_spend: ({ paid }: Purchase) => paid / 100,
      total_discount: ({ saved }: Purchase) => saved / 100,
      unit: unitOf,
    },
  },
  actions: {
    /** {personId}: the shopper buys the same as last time, with the active coupon, cashback and voucher. */
    buyInStore: (state, { personId }: { personId: string }) => {
      // These three steps come before the search for an earlier purchase, so they take effect even
      // for a shopper who has none.
      redeemCoupon(state, personId);
      spendCashback(state, personId);
      state.activeVouchers = state.activeVouchers.filter((voucher) => voucher.personId !== personId);
      const last = state.purchases.find((purchase) => purchase.personId === personId);
      if (!last) return;
      const { unitId, paid } = last;
      const countedAt = now();
      // Lines, amounts and unit are carried over from the last purchase; only the id and the times
      // are new.
      state.purchases.unshift({ ...last, id: randomUUID(), daysAgo: 0, date: midnight(0), countedAt });
      // One point for each whole real paid: 12990 cents give 129 points.
      const points = Math.floor(paid / 100);
      state.pointsEvents.unshift({ personId, type: 'PURCHASE', points, at: countedAt, cents: paid, unitId });
    },
  },
};
