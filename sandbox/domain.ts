import type { State } from './state';
import type { Mutation, Query } from './types.generated';

/** A record as data files write it: any part of the wire's type, nested records too. */
export type Data<T> = T extends readonly (infer Item)[]
  ? Data<Item>[]
  : T extends object
    ? { [Field in keyof T]?: Data<T[Field]> }
    : T;

export type Context = {
  /** What a plan has the operation answer in place of its work; null is an answer too. */
  instead?: unknown;
  state: State;
  /** The logged-in shopper; an error without a valid token. */
  shopper: () => State['people'][number];
  /** For what strangers may ask too: null without a token. An expired token is an error here as well. */
  shopperOrNull: () => State['people'][number] | null;
};

/** Each rule types its own arguments, by the generated types (`QueryStoreArgs`). */
type Arguments = any;
type Answers<Root> = {
  [Field in keyof Root]?: (args: Arguments, context: Context) => Data<Root[Field]> | Promise<Data<Root[Field]>>;
};

/** What one subject adds to the back end. */
export type Domain = {
  queries?: Answers<Omit<Query, '__typename'>>;
  mutations?: Answers<Omit<Mutation, '__typename'>>;
  /** Fields that are worked out when they are asked for, by type: `{ Store: { banners: (store, args, context) => … } }`. */
  fields?: Record<string, Record<string, (record: Arguments, args: Arguments, context: Context) => unknown>>;
  /** What happens outside the app: `POST /sandbox/do {"action": …}`. The answer goes back as JSON. */
  actions?: Record<string, (state: State, input: Arguments) => unknown>;
  /** Plain HTTP answers by the beginning of their path, such as "/images/". */
  routes?: Record<string, (url: URL, state: State) => Response | Promise<Response>>;
};
