import { act } from '@testing-library/react-native';
import type { Plan } from '../../sandbox/control';
import { setOnline } from './network';
import { sandbox } from './sandbox';

export const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

/** The same numbers for the same seed. */
export function dice(seed: number) {
  let state = seed;
  const next = () => (state = (Math.imul(state, 1664525) + 1013904223) >>> 0) / 2 ** 32;
  const below = (limit: number) => Math.floor(next() * limit);
  return { below, chance: (share: number) => next() < share, pick: <T>(all: readonly T[]) => all[below(all.length)]! };
}
export type Dice = ReturnType<typeof dice>;

/** How a back end says that it has done nothing. Null in place of the record says so of changes only. */
const refusals: Omit<Plan, 'operation'>[] = [
  { outcome: 'error', message: 'Recusado' },
  { outcome: 'error', message: 'Recusado', status: 400 },
  { outcome: 'error', message: 'Recusado', status: 500 },
  { outcome: 'empty' },
];

/** What puts many products into the cart at once takes the back end its time. */
const isLong = (operation: string) => /^Add(Combo|OrderItems|ShoppingList)ToCart$/.test(operation);

/** A bad day between app and sandbox: late, lost and refused answers, expired tokens, a network that goes. */
export function startStorm({ below, chance, pick }: Dice) {
  const counts = { requests: 0, late: 0, refused: 0, lost: 0, doneLater: 0, expiries: 0, outages: 0 };
  const [unread, unheard, changes] = [new Set<string>(), new Set<string>(), [] as string[]];
  let [isRaging, isOnline, underWay, lastEnd] = [false, true, 0, 0];
  const happens = (what: keyof typeof counts, share: number) => isRaging && chance(share) && ++counts[what];
  const wait = (ms: number) => ms && new Promise((resolve) => setTimeout(resolve, ms));

  async function carry(input: RequestInfo | URL, init?: RequestInit) {
    const body = String(init?.body);
    const { operationName: operation, query, variables } = JSON.parse(body);
    const isQuery = query.startsWith('query');
    if (isQuery) unread.add(operation);
    else changes.push(`${operation} ${JSON.stringify(variables)}`);

    // The dice fall when a request leaves: it meets its fate also when the storm has passed by then.
    const slowness = isRaging && isLong(operation) ? 1000 + below(2000) : 0;
    const [before, after] = [happens('late', 0.2) ? below(900) : 0, happens('late', 0.2) ? below(900) : 0];
    const refusal = happens('refused', 0.1) && pick(isQuery ? refusals.slice(0, -1) : refusals);
    const isLost = happens('lost', 0.1);
    // Whatever else is done so late, no app can know.
    const isDoneLater = isLong(operation) && happens('doneLater', 0.3);

    await wait(before + slowness);
    if (!isOnline) throw new TypeError('Network request failed');
    // A refresh token works once: no app can keep its session when the answer to this is lost.
    if (operation === 'RefreshAccessToken') return sandbox.fetch(input, init);
    // The back end doesn't refuse a repeated request that it has carried out before.
    if (refusal && !unheard.has(body)) sandbox.plan({ operation, ...refusal });
    else if (isDoneLater) sandbox.plan({ operation, outcome: 'linger', ms: 1000 + below(3000) });
    const answer = await sandbox.fetch(input, init);
    if (refusal && !unheard.has(body)) return answer;
    unheard.add(body);
    await wait(after);
    if (!isOnline || isLost) throw new TypeError('Network request failed');
    unheard.delete(body);
    unread.delete(operation);
    return answer;
  }
  globalThis.fetch = (input, init) => {
    counts.requests++;
    underWay++;
    return carry(input, init).finally(() => ([underWay, lastEnd] = [underWay - 1, Date.now()]));
  };

  return {
    counts,
    /** Queries whose last request got no answer: the app can't know, and says so. */
    unread,
    /** Every change that has left the phone. */
    changes,
    /** Between two actions of the shopper. */
    async blow() {
      isRaging = true;
      if (happens('expiries', 0.04)) sandbox.do({ action: 'expireTokens' });
      if (!happens('outages', 0.04)) return;
      await setOnline((isOnline = false));
      await pause(below(1200));
      await setOnline((isOnline = true));
    },
    /** What has left by now still meets its fate. */
    calm: () => void (isRaging = false),
    /** Until nothing has been asked for so long; at first, that no second attempt is left either. */
    async settle(silence = 5500) {
      isRaging = false;
      lastEnd = Date.now();
      while (underWay || Date.now() - lastEnd < silence) await pause(100);
    },
  };
}
export type Storm = ReturnType<typeof startStorm>;
