import { act } from '@testing-library/react-native';
import type { Plan } from '../../sandbox/control';
import { setOnline } from './network';
import { sandbox } from './sandbox';

export const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

/** A random number generator that repeats itself for the same seed. */
export function dice(seed: number) {
  let state = seed;
  const next = () => (state = (Math.imul(state, 1664525) + 1013904223) >>> 0) / 2 ** 32;
  const below = (limit: number) => Math.floor(next() * limit);
  return { below, chance: (share: number) => next() < share, pick: <T>(all: readonly T[]) => all[below(all.length)]! };
}
export type Dice = ReturnType<typeof dice>;

/** Responses by which a back end says that it did nothing. A null result means that for mutations only. */
const refusals: Omit<Plan, 'operation'>[] = [
  { outcome: 'error', message: 'Recusado' },
  { outcome: 'error', message: 'Recusado', status: 400 },
  { outcome: 'error', message: 'Recusado', status: 500 },
  { outcome: 'empty' },
];

/** Mutations that put many products into the cart at once take long. */
const isLong = (operation: string) => /^Add(Combo|OrderItems|ShoppingList)ToCart$/.test(operation);

/** Simulates a bad network between app and sandbox: late, lost and refused responses, expired tokens and outages. */
export function startStorm({ below, chance, pick }: Dice) {
  const counts = { requests: 0, late: 0, refused: 0, lost: 0, doneLater: 0, expiries: 0, outages: 0 };
  const [unread, unheard, changes] = [new Set<string>(), new Set<string>(), [] as string[]];
  let [isRaging, isOnline, inFlight, lastEnd] = [false, true, 0, 0];
  const happens = (what: keyof typeof counts, share: number) => isRaging && chance(share) && ++counts[what];
  const wait = (ms: number) => ms && new Promise((resolve) => setTimeout(resolve, ms));

  async function carry(input: RequestInfo | URL, init?: RequestInit) {
    const body = String(init?.body);
    const { operationName: operation, query, variables } = JSON.parse(body);
    const isQuery = query.startsWith('query');
    if (isQuery) unread.add(operation);
    else changes.push(`${operation} ${JSON.stringify(variables)}`);

    // A request's fate is decided when it leaves, and applies even if the storm is over by then.
    const slowness = isRaging && isLong(operation) ? 1000 + below(2000) : 0;
    const [before, after] = [happens('late', 0.2) ? below(900) : 0, happens('late', 0.2) ? below(900) : 0];
    const refusal = happens('refused', 0.1) && pick(isQuery ? refusals.slice(0, -1) : refusals);
    const isLost = happens('lost', 0.1);
    // Only for these: no app could know about any other mutation that is carried out so late.
    const isDoneLater = isLong(operation) && happens('doneLater', 0.3);

    await wait(before + slowness);
    if (!isOnline) throw new TypeError('Network request failed');
    // A refresh token works once: no app can keep its session if the response to this is lost.
    if (operation === 'RefreshAccessToken') return sandbox.fetch(input, init);
    // The back end doesn't refuse a repeated request that it has carried out before.
    if (refusal && !unheard.has(body)) sandbox.plan({ operation, ...refusal });
    else if (isDoneLater) sandbox.plan({ operation, outcome: 'linger', ms: 1000 + below(3000) });
    const response = await sandbox.fetch(input, init);
    if (refusal && !unheard.has(body)) return response;
    unheard.add(body);
    await wait(after);
    if (!isOnline || isLost) throw new TypeError('Network request failed');
    unheard.delete(body);
    unread.delete(operation);
    return response;
  }
  globalThis.fetch = (input, init) => {
    counts.requests++;
    inFlight++;
    return carry(input, init).finally(() => ([inFlight, lastEnd] = [inFlight - 1, Date.now()]));
  };

  return {
    counts,
    /** Queries whose last request got no response. What they show may be out of date, and the app says so. */
    unread,
    /** Every change that has left the phone. */
    changes,
    /** Call it between two actions of the shopper: starts the storm, which may cause an outage or expire the tokens. */
    async blow() {
      isRaging = true;
      if (happens('expiries', 0.04)) sandbox.do({ action: 'expireTokens' });
      if (!happens('outages', 0.04)) return;
      await setOnline((isOnline = false));
      await pause(below(1200));
      await setOnline((isOnline = true));
    },
    /** Ends the storm, except for requests that are already in flight. */
    calm: () => void (isRaging = false),
    /** Waits until no request has been in flight for that many ms. By default that's long enough for any retry. */
    async settle(silence = 5500) {
      isRaging = false;
      lastEnd = Date.now();
      while (inFlight || Date.now() - lastEnd < silence) await pause(100);
    },
  };
}
export type Storm = ReturnType<typeof startStorm>;
