import type { GraphQLRequest } from './execute';

/**
 * "delay" executes the operation late; "late" executes it at once, but responds late. "drop" executes it, then drops
 * the connection; "cut" does so within the response body, after which no browser resends. "linger" drops the
 * connection like "cut", and executes the operation only after that. "bare" leaves out every nullable field, and
 * "nullLists" returns null for every list of records, even a required one. The others don't execute it: "error"
 * responds with a GraphQL error, "status" with an HTTP status, "empty" with null, and "refuse" with the plan's message
 * as the mutation's `message` or `success`.
 */
export const outcomes = [
  'error',
  'delay',
  'late',
  'drop',
  'cut',
  'linger',
  'bare',
  'nullLists',
  'status',
  'refuse',
  'empty',
] as const;

/** What the next calls of an operation get instead of their normal response. */
export type Plan = {
  /** The operation's name, or "*" for any. */
  operation: string;
  outcome: (typeof outcomes)[number];
  message?: string;
  code?: string;
  name?: string;
  ms?: number;
  /** The HTTP status of "status" and "error". */
  status?: number;
  /** The names of fields that "bare" and "nullLists" leave as they are. */
  keep?: string[];
  /** How many calls it applies to; 1 by default. */
  times?: number;
};

export type LogEntry = { operation: string; variables: Record<string, unknown> };

const secret = /^(.*password|.*token|code|card|tokenizedCard|secretKeys)$/i;

/** Masks passwords, tokens, codes and cards: none may be in the log. */
export const redacted = (variables: Record<string, unknown> = {}): Record<string, unknown> =>
  JSON.parse(JSON.stringify(variables, (key, value) => (key && value !== null && secret.test(key) ? '***' : value)));

export const operationNameOf = ({ operationName, query = '' }: GraphQLRequest) =>
  operationName ?? /\b(?:query|mutation)\s+(\w+)/.exec(query)?.[1] ?? '';

/** Returns the next plan for an operation, and uses up one of its `times`. */
export function takePlan(plans: Plan[], operation: string) {
  const plan = plans.find((each) => ['*', operation].includes(each.operation) && (each.times ?? 1) > 0);
  if (plan) plan.times = (plan.times ?? 1) - 1;
  return plan;
}
