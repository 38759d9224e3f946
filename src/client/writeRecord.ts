import type { ApolloCache } from '@apollo/client';
import { gql } from './gql';

/** Writes plain fields of a record. If it isn't cached yet, they apply as soon as it arrives. */
export function writeRecord<Record extends { __typename: string; id: string }>(
  cache: ApolloCache,
  { __typename, ...fields }: Record,
) {
  const fragment = gql`fragment Written on ${__typename} { ${Object.keys(fields).join(' ')} }`;
  cache.writeFragment({ id: cache.identify({ __typename, id: fields.id }), fragment, data: { __typename, ...fields } });
}
