/*
 * Walks a response alongside the schema and blanks fields according to the plan's outcome. Nested
 * records are matched to their type by `__typename`; without it their fields are unknown and stay,
 * though the walk continues inside them.
 */
import {
  getNamedType,
  getNullableType,
  isCompositeType,
  isListType,
  isNonNullType,
  isObjectType,
  type GraphQLOutputType,
} from 'graphql';
import type { Plan } from './control';
import { schema } from './execute';

type Fields = Record<string, unknown>;

const isListOfRecords = (type: GraphQLOutputType) =>
  isListType(getNullableType(type)) && isCompositeType(getNamedType(type));

/** Reduces a response for the outcomes "bare" and "nullLists". The requested record itself always stays. */
export function leaveOut({ outcome, keep = [] }: Plan, response: { data?: unknown }) {
  // "nullLists" affects lists of records at the root too, even non-null ones. "bare" spares the
  // root and whatever the schema declares non-null.
  const isAffected = (isRoot: boolean, type: GraphQLOutputType) =>
    outcome === 'nullLists' ? isListOfRecords(type) : !isRoot && !isNonNullType(type);

  function strip(value: unknown, root?: string): unknown {
    if (Array.isArray(value)) return value.map((item) => strip(item));
    if (!value || typeof value !== 'object') return value;
    const type = schema.getType(root ?? String((value as Fields).__typename));
    const fields = isObjectType(type) ? type.getFields() : {};
    return Object.fromEntries(
      Object.entries(value).map(([name, inner]) => {
        const field = fields[name];
        const isLeftOut = field && !keep.includes(name) && isAffected(Boolean(root), field.type);
        // An undefined value disappears when the response is written as JSON, while null is sent.
        return [name, isLeftOut ? (outcome === 'nullLists' ? null : undefined) : strip(inner)];
      }),
    );
  }

  return { ...response, data: strip(response.data, 'Query') };
}
