import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import type { FieldNode, FragmentDefinitionNode, OperationDefinitionNode, SelectionSetNode } from 'graphql';
import { map } from 'rxjs';
import { requiredLists } from '../requiredLists.generated';

type Fields = Record<string, any>;

/** Nothing renders without these: a response that lacks one is an error, and the saved one stays. */
const requiredFields = ['configuration', 'appMenuButtons'];
/**
 * The selected store and unit are looked up in the full lists, so these must be there. In a filtered list, null means
 * that nothing was found.
 */
const fullLists = ['stores', 'units'];

/**
 * A shopper without a cart gets an empty one. Its lists are explicit, because the cache would keep those that a
 * response lacks.
 */
const emptyCart = () => ({ __typename: 'Cart', cartItems: [], changedCartItems: [] });

/** The back end may hold a cart line whose product no longer exists: it can't be shown. */
const hasProduct = (line: Fields | null) => Boolean(line?.product);

function lacksRequiredFields(data: Fields, { query, variables }: ApolloLink.Operation) {
  const isFiltered = Object.values(variables).some(Boolean);
  const expectedFields = isFiltered ? requiredFields : [...requiredFields, ...fullLists];
  return getMainDefinition(query).selectionSet.selections.some(
    (field) => field.kind === 'Field' && expectedFields.includes(field.name.value) && !data[field.name.value],
  );
}

function tidy(data: Fields, { query, variables }: ApolloLink.Operation) {
  const fragments: Record<string, FragmentDefinitionNode> = {};
  for (const definition of query.definitions)
    if (definition.kind === 'FragmentDefinition') fragments[definition.name.value] = definition;
  const { operation, selectionSet } = getMainDefinition(query) as OperationDefinitionNode;

  const storeIdOf = (field: FieldNode) => {
    const value = field.arguments?.find(({ name }) => name.value === 'storeId')?.value;
    return (value && 'name' in value && variables[value.name.value]) || '';
  };

  /** `parent` is the name of the field that holds the record. */
  function visit(record: Fields, { selections }: SelectionSetNode, parent: string) {
    for (const selection of selections) {
      if (selection.kind === 'Field') {
        visitField(record, selection, parent);
        continue;
      }
      const part = selection.kind === 'FragmentSpread' ? fragments[selection.name.value]! : selection;
      // Each member of a union has fields of its own.
      if (part.typeCondition?.name.value === record.__typename) visit(record, part.selectionSet, parent);
    }
  }

  function visitField(record: Fields, field: FieldNode, parent: string) {
    const name = field.name.value;
    const key = field.alias?.value ?? name;
    // Looked up together with its parent: the record `appSales` has a list of the same name.
    record[key] ??= requiredLists.has(`${parent}.${name}`) ? [] : name === 'cart' ? emptyCart() : null;
    // Only records have a selection. In a list of plain values, such as coordinates, every position has a meaning.
    if (!field.selectionSet || !record[key]) return;
    if (Array.isArray(record[key])) record[key] = record[key].filter(name === 'cartItems' ? hasProduct : Boolean);
    for (const inner of [record[key]].flat()) {
      // The store's id is part of a cart's key in the cache.
      if (inner.__typename === 'Cart' && inner.storeId === null) inner.storeId = storeIdOf(field);
      visit(inner, field.selectionSet, name);
    }
  }

  visit(data, selectionSet, operation === 'query' ? 'Query' : 'Mutation');
}

/**
 * Repairs responses in one place, so that no screen has to: a list that the schema requires is empty instead of null,
 * and null is removed from lists of records. A response without indispensable data becomes an error.
 */
export const tidyLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((response) => {
      const { data, errors } = response as { data?: Fields | null; errors?: readonly unknown[] };
      // Partial data isn't used, so nothing may mistake it for a response.
      if (errors?.length) return { ...response, data: null };
      if (!data || lacksRequiredFields(data, operation)) {
        throw new Error(`The response to ${operation.operationName} lacks required data`);
      }
      tidy(data, operation);
      return response;
    }),
  ),
);
