import { ApolloLink } from '@apollo/client';
import { createFragmentMap, getFragmentDefinitions, getMainDefinition } from '@apollo/client/utilities/internal';
import type { FieldNode, OperationDefinitionNode, SelectionSetNode } from 'graphql';
import { map } from 'rxjs';
import { promisedLists } from '../promisedLists.generated';

type Fields = Record<string, any>;

/** Nothing can be drawn without these: an answer that lacks one is a failure, and the saved one stays. */
const indispensable = ['configuration', 'appMenuButtons'];
/** The shopper's choice is read from the whole of these. Where they're narrowed down, null says that none was found. */
const choices = ['stores', 'units'];

/** Who has no cart has an empty one. Its lists are named, because the cache keeps those that an answer lacks. */
const emptyCart = () => ({ __typename: 'Cart', cartItems: [], changedCartItems: [] });

function lacksIndispensable(data: Fields, { query, variables }: ApolloLink.Operation) {
  const isNarrowed = Object.values(variables).some(Boolean);
  const needed = isNarrowed ? indispensable : [...indispensable, ...choices];
  return getMainDefinition(query).selectionSet.selections.some(
    (field) => field.kind === 'Field' && needed.includes(field.name.value) && !data[field.name.value],
  );
}

function tidy(data: Fields, { query, variables }: ApolloLink.Operation) {
  const fragments = createFragmentMap(getFragmentDefinitions(query));
  const { operation, selectionSet } = getMainDefinition(query) as OperationDefinitionNode;

  const storeIdOf = (field: FieldNode) => {
    const value = field.arguments?.find(({ name }) => name.value === 'storeId')?.value;
    return (value && 'name' in value && variables[value.name.value]) || '';
  };

  /** `parent` is the field that holds the record. */
  function visit(record: Fields, { selections }: SelectionSetNode, parent: string) {
    for (const selection of selections) {
      if (selection.kind === 'Field') {
        visitField(record, selection, parent);
        continue;
      }
      const part = selection.kind === 'FragmentSpread' ? fragments[selection.name.value]! : selection;
      // Of a union's members, each has fields of its own.
      if (part.typeCondition?.name.value === record.__typename) visit(record, part.selectionSet, parent);
    }
  }

  function visitField(record: Fields, field: FieldNode, parent: string) {
    const name = field.name.value;
    const key = field.alias?.value ?? name;
    // By its parent too: the record `appSales` has a list of that name.
    record[key] ??= promisedLists.has(`${parent}.${name}`) ? [] : name === 'cart' ? emptyCart() : null;
    // Only records have a selection. In a list of plain values, such as coordinates, each place has its meaning.
    if (!field.selectionSet || !record[key]) return;
    if (Array.isArray(record[key])) record[key] = record[key].filter(Boolean);
    for (const inner of [record[key]].flat()) {
      // The cache knows a cart by its store.
      if (inner.__typename === 'Cart' && inner.storeId === null) inner.storeId = storeIdOf(field);
      visit(inner, field.selectionSet, name);
    }
  }

  visit(data, selectionSet, operation === 'query' ? 'Query' : 'Mutation');
}

/**
 * Mends once what every screen would otherwise have to expect of the back end: no data, no list where one is promised,
 * holes in lists of records.
 */
export const tidyLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((answer) => {
      const { data, errors } = answer as { data?: Fields | null; errors?: readonly unknown[] };
      if (errors?.length) return answer;
      if (!data || lacksIndispensable(data, operation)) {
        throw new Error(`The answer to ${operation.operationName} is empty`);
      }
      tidy(data, operation);
      return answer;
    }),
  ),
);
