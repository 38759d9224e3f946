import type { State } from './state';
import type { Mutation, Query } from './types.generated';

/** A record as the data files write it: any part of the API's type, nested records too. */
export type Data<T> = T extends readonly (infer Item)[]
  ? Data<Item>[]
  : T extends object
    ? { [Field in keyof T]?: Data<T[Field]> }
    : T;

export type Context = {
  /** The planned result, returned instead of executing the operation; null is a result too. */
  plannedResult?: unknown;
  state: State;
  /** The logged-in shopper. Throws without a valid token. */
  shopper: () => State['people'][number];
  /** For operations that guests may call too: null without a token. An expired token throws here as well. */
  shopperOrNull: () => State['people'][number] | null;
};

/** Each resolver types its own arguments with the generated types (`QueryStoreArgs`). */
type Arguments = any;
type Resolvers<Root> = {
  [Field in keyof Root]?: (args: Arguments, context: Context) => Data<Root[Field]> | Promise<Data<Root[Field]>>;
};

/** One subject's part of the back end. */
export type Domain = {
  queries?: Resolvers<Omit<Query, '__typename'>>;
  mutations?: Resolvers<Omit<Mutation, '__typename'>>;
  /** Resolvers of computed fields, by type: `{ Store: { banners: (store, args, context) => … } }`. */
  fields?: Record<string, Record<string, (record: Arguments, args: Arguments, context: Context) => unknown>>;
  /** Events outside the app: `POST /sandbox/do {"action": …}`. The return value is sent back as JSON. */
  actions?: Record<string, (state: State, input: Arguments) => unknown>;
  /** Plain HTTP routes by path prefix, such as "/images/". */
  routes?: Record<string, (url: URL, state: State) => Response | Promise<Response>>;
};
