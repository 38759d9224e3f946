import { dayAt } from '../dates';
import type { CashbackHistoryType } from '../types.generated';
import { ids } from './people';
import { purchases, type Purchase } from './purchases';

/** All amounts are in cents. */
export type CashbackAccount = {
  /** Newest first. */
  events: { type: CashbackHistoryType; cents: number; date: string }[];
  /** Cashback that is left, the next to expire first. */
  credits: { cents: number; expires: string | null }[];
  /** The part of the credits that will be deducted from the next purchase. */
  activated: number;
  activatedAt: string | null;
  locked: boolean;
};

export const emptyAccount = (): CashbackAccount => ({
  events: [],
  credits: [],
  activated: 0,
  activatedAt: null,
  locked: false,
});

export const balance = ({ credits }: CashbackAccount) => credits.reduce((sum, { cents }) => sum + cents, 0);

/** How many days cashback lasts. */
const lifetime = 180;

const at = (daysAgo: number) => dayAt(-daysAgo, '12:00');

const newestFirst = (events: CashbackAccount['events']) => events.sort((a, b) => b.date.localeCompare(a.date));

/** Purchases earn 3 %. Cashback past its lifetime was used after a month, or has expired. */
function fromPurchases(ownPurchases: Purchase[]): CashbackAccount {
  const earned = ownPurchases.map(({ paid, daysAgo }) => ({ cents: Math.round(paid * 0.03), daysAgo }));
  const pastLifetime = earned.filter(({ daysAgo }) => daysAgo > lifetime);
  return {
    ...emptyAccount(),
    events: newestFirst([
      ...earned.map(({ cents, daysAgo }) => ({ type: 'ACQUIRED' as const, cents, date: at(daysAgo) })),
      ...pastLifetime.map(({ cents, daysAgo }, index) =>
        index % 3
          ? { type: 'USED' as const, cents: -cents, date: at(daysAgo - 30) }
          : { type: 'EXPIRED' as const, cents: -cents, date: at(daysAgo - lifetime) },
      ),
    ]),
    credits: earned
      .filter(({ daysAgo }) => daysAgo <= lifetime)
      .map(({ cents, daysAgo }) => ({ cents, expires: at(daysAgo - lifetime) }))
      .reverse(),
  };
}

const adjustment = (cents: number, daysAgo: number) => ({ type: 'ADJUSTMENT' as const, cents, date: at(daysAgo) });

/** An account in each state: not activated, activated in part, activated and locked, a last real that never expires. */
function accounts(): Record<string, CashbackAccount> {
  const all = purchases();
  const earned = (id: string) => fromPurchases(all.filter(({ personId }) => personId === id));
  const [ana, gilda] = [earned(ids.ana), earned(ids.gilda)];
  return {
    [ids.ana]: { ...ana, events: newestFirst([...ana.events, adjustment(500, 20), adjustment(-500, 50)]) },
    [ids.company]: { ...earned(ids.company), activated: 2000, activatedAt: dayAt(-1, '19:05') },
    [ids.gilda]: { ...gilda, activated: balance(gilda), activatedAt: dayAt(-2, '08:30'), locked: true },
    [ids.diego]: earned(ids.diego),
    [ids.fabio]: { ...emptyAccount(), events: [adjustment(100, 12)], credits: [{ cents: 100, expires: null }] },
  };
}

export const cashbackState = () => ({ cashback: accounts() });
