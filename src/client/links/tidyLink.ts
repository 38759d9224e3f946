import { ApolloLink } from '@apollo/client';
import { createFragmentMap, getFragmentDefinitions, getMainDefinition } from '@apollo/client/utilities/internal';
import type { FieldNode, SelectionSetNode } from 'graphql';
import { map } from 'rxjs';

type Fields = Record<string, any>;

/** Nothing can be drawn without these: an answer that lacks one is a failure, and the saved one stays. */
const indispensable = ['configuration', 'appMenuButtons'];

function tidy(data: Fields, { query, variables }: ApolloLink.Operation) {
  const fragments = createFragmentMap(getFragmentDefinitions(query));

  const storeIdOf = (field: FieldNode) => {
    const value = field.arguments?.find(({ name }) => name.value === 'storeId')?.value;
    return (value && 'name' in value && variables[value.name.value]) || '';
  };

  function visit(record: Fields, { selections }: SelectionSetNode) {
    for (const selection of selections) {
      if (selection.kind === 'FragmentSpread') visit(record, fragments[selection.name.value]!.selectionSet);
      else if (selection.kind === 'InlineFragment') visit(record, selection.selectionSet);
      // Only records have a selection. In a list of plain values, such as coordinates, each place has its meaning.
      else if (selection.selectionSet) visitField(record, selection, selection.selectionSet);
    }
  }

  function visitField(record: Fields, field: FieldNode, selected: SelectionSetNode) {
    const key = (field.alias ?? field.name).value;
    if (Array.isArray(record[key])) record[key] = record[key].filter(Boolean);
    for (const inner of [record[key] ?? []].flat()) {
      // The cache knows a cart by its store.
      if (inner.__typename === 'Cart' && inner.storeId === null) inner.storeId = storeIdOf(field);
      visit(inner, selected);
    }
  }

  visit(data, getMainDefinition(query).selectionSet);
}

/** Mends once what every screen would otherwise have to expect of the back end: no data, holes in lists of records. */
export const tidyLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((answer) => {
      const { data, errors } = answer as { data?: Fields | null; errors?: readonly unknown[] };
      if (errors?.length) return answer;
      if (!data || indispensable.some((field) => data[field] === null)) {
        throw new Error(`The answer to ${operation.operationName} is empty`);
      }
      tidy(data, operation);
      return answer;
    }),
  ),
);
