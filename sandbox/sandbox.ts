/*
 * Emulates the app's back end in memory. `fetch` sends each request by its path to `graphql`, to
 * `control` or to one of the `routes`, and answers 404 otherwise. `graphql` logs the operation,
 * takes a plan for it and, unless the plan prevents that, executes it against the state, then
 * shapes the response as planned. State, plans and log belong to one `createSandbox` call, and
 * both the returned methods and the HTTP commands in `control` work on them.
 */
import { redacted, operationNameOf, outcomes, takePlan, type LogEntry, type Plan } from './control';
import type { Context } from './domain';
import { actions, routes } from './domains';
import { ApiError, createExpiredTokenError, createMissingTokenError } from './errors';
import { executeOperation } from './execute';
import { leaveOut } from './leaveOut';
import { initialState, type Options, type State } from './state';

type Action = { action: string } & Record<string, unknown>;

export type Sandbox = ReturnType<typeof createSandbox>;

/** The data refers to this back end's own pictures and pages by path; the app needs absolute URLs. */
const ownPath = new RegExp(`"(?=${Object.keys(routes).join('|')})`, 'g');

/**
 * `undefined` is sent as null, since `JSON.stringify(undefined)` gives no text: `reset` and `plan`
 * return nothing.
 */
const json = (value: unknown, status = 200) =>
  new Response(JSON.stringify(value ?? null), { status, headers: { 'content-type': 'application/json' } });

/** Returns a response whose headers arrive, but whose body breaks off. */
const brokenResponse = () =>
  Object.assign(json(null), { text: networkFailure, json: networkFailure, arrayBuffer: networkFailure });
/**
 * May follow `brokenResponse`, which reads it only when called.
 */
const networkFailure = () => Promise.reject(new TypeError('Network request failed'));

function contextOf(state: State, headers: Headers): Context {
  const token = headers.get('authorization')?.replace(/^Bearer\s*/i, '');
  // Only a request without a token counts as a guest's. An unknown token, a missing person or a
  // session that ends at this very millisecond throws instead of returning null.
  const shopperOrNull = () => {
    if (!token) return null;
    const session = state.sessions.find(({ accessToken }) => accessToken === token);
    const person = state.people.find(({ id }) => id === session?.personId);
    if (!session || !person || session.expiresAt <= Date.now()) throw createExpiredTokenError();
    return person;
  };
  const shopper = () => {
    const person = shopperOrNull();
    if (!person) throw createMissingTokenError();
    return person;
  };
  return { state, shopper, shopperOrNull };
}

/**
 * `undefined` means that no result is planned, null that the planned result is empty. A refusal
 * carries its text under both names because some mutations answer with `message`, others with
 * `success`.
 */
function plannedResultOf({ outcome, message = 'Recusa planejada' }: Partial<Plan> = {}) {
  if (outcome === 'refuse') return { message, success: message };
  return outcome === 'empty' ? null : undefined;
}

/** Creates a back end with a state of its own. Its `fetch` works like the global one. */
export function createSandbox(options: Options = {}) {
  // `reset` replaces these three instead of emptying them, so an array obtained from `log` earlier
  // stops growing.
  let state = initialState(options);
  let plans: Plan[] = [];
  let entries: LogEntry[] = [];

  const sandbox = {
    /** Restores the initial state, and clears plans and log. */
    reset() {
      state = initialState(options);
      plans = [];
      entries = [];
    },
    plan(plan: Plan) {
      if (!outcomes.includes(plan.outcome)) throw new Error(`Unknown outcome. Known: ${outcomes.join(', ')}`);
      plans.push({ ...plan });
    },
    /** The operations received, in order, with secrets redacted. */
    log: () => entries,
    /** Simulates an event outside the app: see the `actions` in `rules`. */
    do({ action, ...input }: Action) {
      // Own keys only, so that an inherited name such as "toString" isn't run as an action.
      const run = Object.hasOwn(actions, action) ? actions[action] : undefined;
      if (!run) throw new Error(`Unknown action "${action}". Known: ${Object.keys(actions).join(', ')}`);
      return run(state, input);
    },
    async fetch(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
      const request = new Request(input instanceof Request ? input : new URL(input, 'http://localhost'), init);
      const url = new URL(request.url);
      if (url.pathname === '/graphql') return graphql(request, url.origin);
      if (url.pathname.startsWith('/sandbox/')) return control(request, url.pathname.slice('/sandbox/'.length));
      const route = Object.entries(routes).find(([prefix]) => url.pathname.startsWith(prefix));
      return route ? route[1](url, state) : json({ message: 'Not found' }, 404);
    },
  };

  async function graphql(request: Request, origin: string) {
    // The app sends such a request to check whether the back end is reachable.
    if (request.method !== 'POST') return new Response(null, { status: 204 });

    const body = await request.json().catch(() => null);
    if (!body) return json({ message: 'Not JSON' }, 400);
    const operation = operationNameOf(body);
    entries.push({ operation, variables: redacted(body.variables) });
    const plan = takePlan(plans, operation);

    // Resolves at once for any other outcome. The plan's `ms` replaces the default, even if it's
    // 0.
    const waitFor = (outcome: Plan['outcome'], ms = 1000) =>
      plan?.outcome === outcome && new Promise((resolve) => setTimeout(resolve, plan.ms ?? ms));

    if (plan?.outcome === 'status') return json({ message: plan.message }, plan.status ?? 500);
    if (plan?.outcome === 'error') {
      await waitFor('error', 0);
      const error = new ApiError(plan.message ?? 'Erro planejado', plan);
      // Without a planned status this is 200, the default of `json`.
      return json({ data: null, errors: [error] }, plan.status);
    }
    await waitFor('delay');

    // Reads `state` when called: an operation that lingers past a `reset` changes the new state.
    const executeNow = () =>
      executeOperation(body, { ...contextOf(state, request.headers), plannedResult: plannedResultOf(plan) });
    // The app sees the failure at once, while the operation takes effect later.
    if (plan?.outcome === 'linger') {
      void Promise.resolve(waitFor('linger')).then(executeNow);
      return brokenResponse();
    }
    // Runs before "drop" and "cut" fail the request, so the app gets an error although the
    // operation was executed.
    const fullResult = await executeNow();
    const result = plan?.outcome === 'bare' || plan?.outcome === 'nullLists' ? leaveOut(plan, fullResult) : fullResult;
    if (plan?.outcome === 'drop') throw new TypeError('Network request failed');
    if (plan?.outcome === 'cut') return brokenResponse();
    // The lookahead matches only the opening quote, so the path stays and the origin goes in front
    // of it.
    const text = JSON.stringify(result).replace(ownPath, `"${origin}`);
    await waitFor('late');
    return new Response(text, { headers: { 'content-type': 'application/json' } });
  }

  async function control(request: Request, command: string) {
    const read = async () => JSON.parse((await request.text()) || '{}');
    try {
      switch (`${request.method} ${command}`) {
        case 'GET health':
          return json({ status: 'ok' });
        case 'GET log':
          return json(sandbox.log());
        case 'POST reset':
          return json(sandbox.reset());
        case 'POST plan':
          return json(sandbox.plan(await read()));
        case 'POST do':
          return json(sandbox.do(await read()));
        default:
          return json({ message: 'Not found' }, 404);
      }
    } catch (error) {
      // Also reached by invalid JSON, unknown outcomes and unknown actions.
      return json({ message: String(error) }, 400);
    }
  }

  return sandbox;
}
