/*
 * Supplies the points programme with vouchers on offer, vouchers already activated and a history
 * of point events. The history merges events derived from purchases with hand-written rows. No
 * balance is stored, so each change of points needs its own event.
 */
import { dayAt, midnight } from '../dates';
import type { PointsHistoryEventType } from '../types.generated';
import { ids } from './people';
import { purchases } from './purchases';

/** Amounts are in cents; the API uses reais. */
export type VoucherRecord = {
  _id: string;
  points: number;
  cents: number;
  initial_date: string;
  final_date: string;
  expires_at: string;
};

export type ActiveVoucher = VoucherRecord & { personId: string; unitId: string; activated_at: string };

export type PointsEvent = {
  personId: string;
  type: PointsHistoryEventType;
  /** Negative if points were taken: the balance is the sum of all events. */
  points: number;
  /** When the points were added or taken. */
  at: string;
  cents?: number;
  unitId?: string;
  bonus_product?: boolean;
  campaign?: string;
};

/**
 * The id comes from the points alone, so two vouchers on offer can't cost the same number of
 * points.
 */
const voucher = (points: number, cents: number): VoucherRecord => ({
  _id: `voucher-${points}`,
  points,
  cents,
  initial_date: midnight(-20),
  final_date: midnight(40),
  expires_at: midnight(60),
});

const vouchers = () => [
  voucher(500, 500),
  voucher(1000, 1000),
  voucher(1250, 1250),
  voucher(2500, 2500),
  voucher(5000, 5500),
  voucher(10000, 12000),
];

type Row = [daysAgo: number, type: PointsHistoryEventType, points: number, overrides?: Partial<PointsEvent>];

const atCentro = { unitId: 'u-301' };

/**
 * Ana's rows add up to −1479, which her purchases have to outweigh to keep her balance positive.
 * An expired voucher has 0 points because its purchase already took them.
 */
const rows: Record<string, Row[]> = {
  [ids.ana]: [
    [9, 'POINTS_CAMPAIGN', 200, { campaign: 'Semana do cliente' }],
    [17, 'VOUCHER_PURCHASED', -1000, { ...atCentro, cents: 1000 }],
    [33, 'VOUCHER_CANCELED', 500, { ...atCentro, cents: 500 }],
    [33, 'VOUCHER_PURCHASED', -500, { ...atCentro, cents: 500 }],
    [48, 'PURCHASE_CANCELED', -64, { ...atCentro, cents: 6480 }],
    [70, 'POINTS_READJUSTED', 35],
    [96, 'POINTS_BLOCKED', -80],
    [120, 'VOUCHER_EXPIRED', 0, { ...atCentro, cents: 500 }],
    [150, 'VOUCHER_PURCHASED', -500, { ...atCentro, cents: 500 }],
    [365, 'POINTS_EXPIRED', -120],
    [398, 'POINTS_CAMPAIGN', 50],
  ],
  [ids.company]: [[1, 'VOUCHER_PURCHASED', -1000, { unitId: 'u-303', cents: 1000 }]],
};

/**
 * One point per 100 cents, rounded down: 6480 cents earn 64. Sorting compares `at` as text, newest
 * first. Events with equal times keep their listed order, so the cancellation 33 days ago stays
 * above its purchase.
 */
const events = () =>
  [
    ...purchases().map(({ personId, unitId, countedAt, paid }, index): PointsEvent => ({
      personId,
      type: 'PURCHASE',
      points: Math.floor(paid / 100),
      at: countedAt,
      cents: paid,
      unitId,
      bonus_product: index % 5 === 1,
    })),
    ...Object.entries(rows).flatMap(([personId, ownRows]) =>
      ownRows.map(([daysAgo, type, points, overrides]): PointsEvent => ({
        personId,
        type,
        points,
        at: dayAt(-daysAgo, '14:20'),
        ...overrides,
      })),
    ),
  ].sort((a, b) => b.at.localeCompare(a.at));

/**
 * Its counterpart is the company's −1000 event in `rows`; person, unit and amount have to agree.
 */
const activeVouchers = (): ActiveVoucher[] => [
  { ...voucher(1000, 1000), personId: ids.company, unitId: 'u-303', activated_at: dayAt(-1, '18:42') },
];

export const pointsState = () => ({ vouchers: vouchers(), pointsEvents: events(), activeVouchers: activeVouchers() });
