import type { GraphQLRequest } from './execute';

/**
 * "delay" does the work late, "late" does it at once and is slow to tell.
 * "drop" does the work and then cuts the connection; "cut" does so inside the answer's body, which no browser resends.
 * "linger" cuts it like "cut", and does the work only after that.
 * "bare" leaves out what the schema lets an answer leave out, and "listless" all lists of records, promised or not.
 * Without doing the work, "status" answers an HTTP status, "empty" answers null,
 * and "refuse" answers a mutation with the plan's message as its `message` or `success`.
 */
export const outcomes = [
  'error',
  'delay',
  'late',
  'drop',
  'cut',
  'linger',
  'bare',
  'listless',
  'status',
  'refuse',
  'empty',
] as const;

/** What the next calls of an operation get instead of their plain answer. */
export type Plan = {
  /** Its name, or "*" for whichever comes. */
  operation: string;
  outcome: (typeof outcomes)[number];
  message?: string;
  code?: string;
  name?: string;
  ms?: number;
  /** The HTTP status of "status" and "error". */
  status?: number;
  /** The names of fields that "bare" and "listless" leave as they are. */
  keep?: string[];
  /** How many calls; 1 when absent. */
  times?: number;
};

export type LogEntry = { operation: string; variables: Record<string, unknown> };

const secret = /^(.*password|.*token|code|card|tokenizedCard|secretKeys)$/i;

/** Passwords, tokens, codes and cards leave no trace in the log. */
export const blanked = (variables: Record<string, unknown> = {}): Record<string, unknown> =>
  JSON.parse(JSON.stringify(variables, (key, value) => (key && value !== null && secret.test(key) ? '***' : value)));

export const operationName = ({ operationName, query = '' }: GraphQLRequest) =>
  operationName ?? /\b(?:query|mutation)\s+(\w+)/.exec(query)?.[1] ?? '';

/** Takes the plan that is next in turn for an operation, and counts it down. */
export function takePlan(plans: Plan[], operation: string) {
  const plan = plans.find((each) => ['*', operation].includes(each.operation) && (each.times ?? 1) > 0);
  if (plan) plan.times = (plan.times ?? 1) - 1;
  return plan;
}
