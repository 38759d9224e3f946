/*
 * Turns the schema file into an executable schema and runs the app's GraphQL requests on it. While
 * the module loads, the resolvers of `domains` are attached first, and then the root fields still
 * without one get a resolver that throws; the reverse order would make `attach` report duplicates.
 * At run time, `executeOperation` has the document checked, and `execute` then calls the attached
 * resolvers with the request's context.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildSchema, execute, GraphQLError, isObjectType, parse, validate, type DocumentNode } from 'graphql';

import type { Context, Domain } from './domain';
import { domains } from './domains';
import { ApiError } from './errors';

export type GraphQLRequest = { query?: string; operationName?: string; variables?: Record<string, unknown> };

export const schema = buildSchema(readFileSync(join(__dirname, 'schema.graphql'), 'utf8'));

const fieldsOf = (typeName: string) => {
  const type = schema.getType(typeName);
  if (!isObjectType(type)) throw new Error(`The schema has no type ${typeName}`);
  return type.getFields();
};
const attach = (
  typeName: string,
  fieldName: string,
  resolve: (record: unknown, args: unknown, context: Context) => unknown,
) => {
  const field = fieldsOf(typeName)[fieldName];
  if (!field) throw new Error(`The schema has no field ${typeName}.${fieldName}`);
  // `buildSchema` leaves `resolve` unset, so a value here comes from an earlier domain.
  if (field.resolve) throw new Error(`Two resolvers for ${typeName}.${fieldName}`);
  field.resolve = resolve;
};
/** Refuses a store's `id` where the API takes its `ecommerceId`, so that a mix-up of the two shows. */
const checkStoreId = (operation: string, args: unknown, { state }: Context) => {
  const { storeId } = args as { storeId?: string };
  // `appMenuButtons` is exempt, so it may be called with a store's `id`.
  if (operation !== 'appMenuButtons' && state.stores.some(({ id }) => id === storeId))
    throw new ApiError(`"${operation}" takes the store's ecommerceId, not its id`);
};
const attachRoot = (typeName: string, resolvers: Domain['queries'] | Domain['mutations'] = {}) => {
  for (const [name, resolver] of Object.entries(resolvers))
    attach(typeName, name, (_, args, context) => {
      checkStoreId(name, args, context);
      // Compares with undefined because a planned null has to be returned as well. A planned
      // result skips the resolver and with it any change to the state, but the store check above
      // still applies.
      return context.plannedResult === undefined ? resolver(args, context) : context.plannedResult;
    });
};

for (const { queries, mutations, fields = {} } of domains) {
  attachRoot('Query', queries);
  attachRoot('Mutation', mutations);
  // Computed fields are attached without the wrapper of the root fields, so they also run on the
  // records of a planned result.
  for (const [typeName, resolvers] of Object.entries(fields))
    for (const [name, resolver] of Object.entries(resolvers)) attach(typeName, name, resolver);
}
// Fields without a resolver fail, instead of returning nothing, which would look like an empty shop.
for (const root of ['Query', 'Mutation'])
  for (const field of Object.values(fieldsOf(root)))
    field.resolve ??= () => {
      throw new GraphQLError(`The sandbox has no resolver for "${field.name}" yet`);
    };

type Checked = { document: DocumentNode; errors: readonly GraphQLError[] };
const checked = new Map<string, Checked>();

/** The app keeps sending the same few documents: each is parsed and validated once. */
function check(query: string): Checked {
  const earlier = checked.get(query);
  if (earlier) return earlier;
  const document = parse(query);
  const result = { document, errors: validate(schema, document) };
  // A document that fails validation is kept with its errors. One with a syntax error isn't,
  // because `parse` throws before this line.
  checked.set(query, result);
  return result;
}

export async function executeOperation({ query = '', operationName, variables }: GraphQLRequest, context: Context) {
  try {
    const { document, errors } = check(query);
    if (errors.length) return { errors };
    return await execute({ schema, document, operationName, variableValues: variables, contextValue: context });
  } catch (error) {
    // Syntax errors end here. What a resolver throws doesn't: `execute` reports it in its own
    // result, next to the data.
    return { errors: [error instanceof GraphQLError ? error : new GraphQLError(String(error))] };
  }
}
