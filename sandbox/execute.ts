import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildSchema, execute, GraphQLError, isObjectType, parse, validate, type DocumentNode } from 'graphql';

import type { Context, Domain } from './domain';
import { domains } from './domains';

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
  if (field.resolve) throw new Error(`Two rules answer ${typeName}.${fieldName}`);
  field.resolve = resolve;
};
const attachRoot = (typeName: string, answers: Domain['queries'] | Domain['mutations'] = {}) => {
  for (const [name, answer] of Object.entries(answers))
    attach(typeName, name, (_, args, context) =>
      context.instead === undefined ? answer(args, context) : context.instead,
    );
};

for (const { queries, mutations, fields = {} } of domains) {
  attachRoot('Query', queries);
  attachRoot('Mutation', mutations);
  for (const [typeName, answers] of Object.entries(fields))
    for (const [name, answer] of Object.entries(answers)) attach(typeName, name, answer);
}
// What no rule answers yet says so, instead of an empty answer that looks like a shop without goods.
for (const root of ['Query', 'Mutation'])
  for (const field of Object.values(fieldsOf(root)))
    field.resolve ??= () => {
      throw new GraphQLError(`The sandbox does not answer "${field.name}" yet`);
    };

type Checked = { document: DocumentNode; errors: readonly GraphQLError[] };
const checked = new Map<string, Checked>();

/** The app sends the same few documents again and again: each is read and checked once. */
function check(query: string): Checked {
  const known = checked.get(query);
  if (known) return known;
  const document = parse(query);
  const result = { document, errors: validate(schema, document) };
  checked.set(query, result);
  return result;
}

export async function answer({ query = '', operationName, variables }: GraphQLRequest, context: Context) {
  try {
    const { document, errors } = check(query);
    if (errors.length) return { errors };
    return await execute({ schema, document, operationName, variableValues: variables, contextValue: context });
  } catch (error) {
    return { errors: [error instanceof GraphQLError ? error : new GraphQLError(String(error))] };
  }
}
