import { act } from '@testing-library/react-native';
import type { Plan } from '../../sandbox/control';
import { setOnline } from './network';
import { sandbox } from './sandbox';

export const pause = (ms: number) => act(() => new Promise<void>((resolve) => setTimeout(resolve, ms)));

/** Creates a random number generator, which gives the same numbers for the same seed. */
export function createRandom(seed: number) {
  let state = seed;
  const next = () => (state = (Math.imul(state, 1664525) + 1013904223) >>> 0) / 2 ** 32;
  const below = (limit: number) => Math.floor(next() * limit);
  return {
    below,
    chance: (probability: number) => next() < probability,
    pick: <T>(all: readonly T[]) => all[below(all.length)]!,
  };
}
export type Random = ReturnType<typeof createRandom>;

/** Responses by which a back end says that it did nothing. A null result means that for most mutations only. */
const refusals: Omit<Plan, 'operation'>[] = [
  { outcome: 'error', message: 'Recusado' },
  { outcome: 'error', message: 'Recusado', status: 400 },
  { outcome: 'error', message: 'Recusado', status: 500 },
  { outcome: 'empty' },
];

/** Mutations whose null result is a success: those of the test's that `api` declares as `neverRefused`. */
const succeedWithNull = [
  'AddOrderItemsToCart',
  'AddShoppingListToCart',
  'AddUserPushToken',
  'Logout',
  'SaveCartDeliveryType',
  'SaveCartRegion',
  'UpdateClubShoppingList',
  'UpdateShoppingListItems',
];

/** Mutations that put many products into the cart at once take the back end longer. */
const isSlow = (operation: string) => /^Add(Combo|OrderItems|ShoppingList)ToCart$/.test(operation);

/** Simulates a bad network between app and sandbox: late, lost and refused responses, expired tokens and outages. */
export function simulateBadNetwork({ below, chance, pick }: Random) {
  const counts = { requests: 0, late: 0, refused: 0, lost: 0, doneLater: 0, expiries: 0, outages: 0 };
  const [failedQueries, unconfirmed, changes] = [new Set<string>(), new Set<string>(), [] as string[]];
  let [isActive, isOnline, inFlight, lastEnd] = [false, true, 0, 0];
  const happens = (event: keyof typeof counts, probability: number) =>
    isActive && chance(probability) && ++counts[event];
  const wait = (ms: number) => ms && new Promise((resolve) => setTimeout(resolve, ms));

  async function send(input: RequestInfo | URL, init?: RequestInit) {
    const body = String(init?.body);
    const { operationName: operation, query, variables } = JSON.parse(body);
    const isQuery = query.startsWith('query');
    if (isQuery) failedQueries.add(operation);
    else changes.push(`${operation} ${JSON.stringify(variables)}`);

    // What happens to a request is decided when it leaves, and applies even if `stopDisturbing` is called meanwhile.
    const duration = isActive && isSlow(operation) ? 1000 + below(2000) : 0;
    const [before, after] = [happens('late', 0.2) ? below(900) : 0, happens('late', 0.2) ? below(900) : 0];
    const canRefuseWithNull = !isQuery && !succeedWithNull.includes(operation);
    const refusal = happens('refused', 0.1) && pick(canRefuseWithNull ? refusals : refusals.slice(0, -1));
    const isLost = happens('lost', 0.1);
    // Only for these: no app could know about any other mutation that is carried out so late.
    const isDoneLater = isSlow(operation) && happens('doneLater', 0.3);

    await wait(before + duration);
    if (!isOnline) throw new TypeError('Network request failed');
    // A refresh token works once: no app can keep its session if the response to this is lost.
    if (operation === 'RefreshAccessToken') return sandbox.fetch(input, init);
    // The back end doesn't refuse a repeated request that it has carried out before.
    if (refusal && !unconfirmed.has(body)) sandbox.plan({ operation, ...refusal });
    else if (isDoneLater) sandbox.plan({ operation, outcome: 'linger', ms: 1000 + below(3000) });
    const response = await sandbox.fetch(input, init);
    if (refusal && !unconfirmed.has(body)) return response;
    unconfirmed.add(body);
    await wait(after);
    if (!isOnline || isLost) throw new TypeError('Network request failed');
    unconfirmed.delete(body);
    failedQueries.delete(operation);
    return response;
  }
  globalThis.fetch = (input, init) => {
    // Probes of the connection have no body. They only fail in an outage, which `setOnline` reports.
    if (!init?.body) return sandbox.fetch(input, init);
    counts.requests++;
    inFlight++;
    return send(input, init).finally(() => ([inFlight, lastEnd] = [inFlight - 1, Date.now()]));
  };

  return {
    counts,
    /** Queries whose last request was refused or lost. What they show may be out of date, and the app says so. */
    failedQueries,
    /** Every mutation that the app has sent, with its variables. */
    changes,
    /**
     * Call it between two actions of the shopper. From then on, requests may be late, refused or lost. Sometimes it
     * also expires the tokens, or causes an outage and waits for its end.
     */
    async disturb() {
      isActive = true;
      if (happens('expiries', 0.04)) sandbox.do({ action: 'expireTokens' });
      if (!happens('outages', 0.04)) return;
      await setOnline((isOnline = false));
      await pause(below(1200));
      await setOnline((isOnline = true));
    },
    /** Lets new requests through undisturbed. Those in flight may still fail. */
    stopDisturbing: () => void (isActive = false),
    /** Waits until no request has been in flight for that many ms. By default that's long enough for any retry. */
    async settle(silence = 5500) {
      isActive = false;
      lastEnd = Date.now();
      while (inFlight || Date.now() - lastEnd < silence) await pause(100);
    },
  };
}
export type BadNetwork = ReturnType<typeof simulateBadNetwork>;
