import { act } from '@testing-library/react-native';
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

/** A bad day between app and sandbox: late, lost and refused answers, expired tokens, a network that goes. */
export function startStorm({ below, chance }: Dice) {
  const counts = { requests: 0, late: 0, refused: 0, lost: 0, expiries: 0, outages: 0 };
  const [unread, unheard] = [new Set<string>(), new Set<string>()];
  let [isRaging, isOnline, underWay, lastEnd] = [false, true, 0, 0];
  const happens = (what: keyof typeof counts, share: number) => isRaging && chance(share) && ++counts[what];
  const maybeLate = () => happens('late', 0.2) && new Promise((resolve) => setTimeout(resolve, below(900)));

  async function carry(input: RequestInfo | URL, init?: RequestInit) {
    const body = String(init?.body);
    const { operationName: operation, query } = JSON.parse(body);
    if (query.startsWith('query')) unread.add(operation);
    await maybeLate();
    if (!isOnline) throw new TypeError('Network request failed');
    // A refresh token works once: no app can keep its session when the answer to this is lost.
    if (operation === 'RefreshAccessToken') return sandbox.fetch(input, init);
    // The back end doesn't refuse a repeated request that it has carried out before.
    if (!unheard.has(body) && happens('refused', 0.1))
      return Response.json({ data: null, errors: [{ message: 'Recusado' }] });
    const answer = await sandbox.fetch(input, init);
    unheard.add(body);
    await maybeLate();
    if (!isOnline || happens('lost', 0.1)) throw new TypeError('Network request failed');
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
    /** Between two actions of the shopper. */
    async blow() {
      isRaging = true;
      if (happens('expiries', 0.04)) sandbox.do({ action: 'expireTokens' });
      if (!happens('outages', 0.04)) return;
      await setOnline((isOnline = false));
      await pause(below(1200));
      await setOnline((isOnline = true));
    },
    /** Until nothing has been asked for so long that no second attempt is left either. */
    async settle() {
      isRaging = false;
      lastEnd = Date.now();
      while (underWay || Date.now() - lastEnd < 5500) await pause(100);
    },
  };
}
