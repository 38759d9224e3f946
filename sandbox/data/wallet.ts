/*
 * Fills the wallets of a new state with coupons in different stages: available, active, not yet
 * started, consumed and expired. `offer` makes templates without an owner, and `coupon` copies one
 * into a person's record with dates relative to today. The records are made anew for each
 * `walletState` call, but the templates are built once. The copy is shallow, so records of the
 * same offer share their `unitIds` and `products` arrays; replace these instead of changing them
 * in place.
 */
import { day, dayAt } from '../dates';
import { ids } from './people';

/** Amounts are in cents; the API uses reais. */
type Offer = {
  title: string;
  value: number;
  minimum: number;
  /** The units where it's valid; all if empty. */
  unitIds: string[];
  /** The products that it's valid for; all if empty. */
  products: { name: string }[];
  /**
   * Null means no required count, even if `products` restricts the offer, as in "Padaria da casa".
   */
  minimumProducts: number | null;
};

export type CouponRecord = Offer & {
  /** The id of the wallet record. */
  id: string;
  /** The id that the app sends back. */
  benefitId: string;
  personId: string;
  code: string | null;
  startsAt: string;
  expiresAt: string;
  active: boolean;
  activeAt: string | null;
  /**
   * The used coupons below have `active: false`, so this date is what tells them from unused ones.
   */
  consumedAt: string | null;
};

/** A requested change that takes effect a moment later. */
export type CouponChange = { personId: string; benefitId: string; active: boolean; due: number };

const offer = (title: string, value: number, minimum: number, overrides: Partial<Offer> = {}): Offer => ({
  title,
  value,
  minimum,
  unitIds: [],
  products: [],
  minimumProducts: null,
  ...overrides,
});

const centro = { unitIds: ['u-301'] };
const onlyFor = (minimumProducts: number | null, ...names: string[]) => ({
  minimumProducts,
  products: names.map((name) => ({ name })),
});

/**
 * `coupons` picks from this list by position: 3 starts active, and 4, 7 and 9 also get expired
 * copies. Insert in the middle and those cases move to other offers. A thirteenth entry would take
 * index 12, which "Semana em dobro" already uses for its ids.
 */
const offers = [
  offer('Boas-vindas ao clube', 1000, 8000),
  offer('Semana da feira', 750, 5000, onlyFor(3, 'Banana-prata', 'Tomate italiano', 'Batata lavada', 'Alface-crespa')),
  offer('Churrasco de domingo', 2500, 18000, { ...centro, ...onlyFor(1, 'Picanha bovina', 'Linguiça toscana') }),
  offer('Compra do mês', 4000, 35000),
  offer('Padaria da casa', 500, 3000, { unitIds: ['u-301', 'u-302'], ...onlyFor(null, 'Pão francês') }),
  offer('Faxina em dia', 1250, 8000),
  offer('Aniversariante do mês', 3000, 15000),
  offer('Noite de massas', 800, 6000, onlyFor(2, 'Macarrão espaguete', 'Molho de tomate', 'Queijo ralado')),
  offer('Volta às aulas', 1500, 12000, centro),
  offer('Café da tarde', 600, 4500),
  offer('Mundo pet', 900, 7000),
  offer('Indique e ganhe', 2000, 10000),
];

/** The coupons that can be added by code, once for each shopper. */
const walletCodes: Record<string, Offer> = {
  DESCONTO20: offer('Vinte reais de presente', 2000, 12000),
  INDICA15: offer('Indicação de amigo', 1500, 9000),
  CHURRASCO12: offer('Churrasco com os amigos', 1250, 10000, {
    ...centro,
    ...onlyFor(2, 'Picanha bovina', 'Carvão 4 kg'),
  }),
};

/**
 * The index must be unique for each person, since both ids are built from it. It also spreads the
 * expiry: 0 gives 20 days from now, 11 gives 53, and 12 starts again at 20.
 */
export const coupon = (
  personId: string,
  index: number,
  from: Offer,
  overrides: Partial<CouponRecord> = {},
): CouponRecord => ({
  ...from,
  id: `wallet-${personId}-${index}`,
  benefitId: `benefit-${personId}-${index}`,
  personId,
  code: null,
  startsAt: dayAt(-10, '00:00'),
  expiresAt: dayAt(20 + (index % 12) * 3, '23:59'),
  active: false,
  activeAt: null,
  consumedAt: null,
  ...overrides,
});

const active = () => ({ active: true, activeAt: dayAt(-1, '17:20') });

/**
 * Separate index ranges (0 to 12, from 100, from 200) keep the ids distinct. Each consumed coupon
 * lies 13 days before the previous one: the first started 40 days ago, was used 20 days ago and
 * expired 10 days ago. Every fourth has a code with the year and month of its use, so 2026-05-11
 * gives CLUBE2605.
 */
const coupons = () => [
  ...offers.map((each, index) => coupon(ids.ana, index, each, index === 3 ? active() : {})),
  // Can't be activated yet.
  coupon(ids.ana, 12, offer('Semana em dobro', 1800, 11000), { startsAt: dayAt(5, '00:00') }),
  ...Array.from({ length: 23 }, (_, index) =>
    coupon(ids.ana, 100 + index, offers[index % offers.length]!, {
      code:
        index % 4
          ? null
          : `CLUBE${day(-20 - index * 13)
              .slice(2, 7)
              .replace('-', '')}`,
      startsAt: dayAt(-40 - index * 13, '00:00'),
      expiresAt: dayAt(-10 - index * 13, '23:59'),
      consumedAt: dayAt(-20 - index * 13, '18:35'),
    }),
  ),
  ...[4, 7, 9].map((index) =>
    coupon(ids.ana, 200 + index, offers[index]!, {
      startsAt: dayAt(-30 - index, '00:00'),
      expiresAt: dayAt(-index, '23:59'),
    }),
  ),
  coupon(ids.company, 0, offers[3]!, active()),
  coupon(ids.gilda, 0, offers[0]!),
];

export const walletState = () => ({
  wallet: coupons(),
  walletCodes,
  walletChanges: [] as CouponChange[],
});
