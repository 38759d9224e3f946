import type { ApolloCache } from '@apollo/client';
import { gql } from './gql';

/** Writes plain fields of a record. One that no answer has brought yet will have them when it comes. */
export function writeRecord<Record extends { __typename: string; id: string }>(
  cache: ApolloCache,
  { __typename, ...fields }: Record,
) {
  const fragment = gql`fragment Written on ${__typename} { ${Object.keys(fields).join(' ')} }`;
  cache.writeFragment({ id: cache.identify({ __typename, id: fields.id }), fragment, data: { __typename, ...fields } });
}
