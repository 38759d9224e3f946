const { getNamedType, isAbstractType, isCompositeType, isListType, isNonNullType, isObjectType } = require('graphql');

const promisesRecords = ({ type }) =>
  isNonNullType(type) && isListType(type.ofType) && isCompositeType(getNamedType(type));

const fieldsOf = (type) => (isObjectType(type) ? Object.values(type.getFields()) : []);

/**
 * For GraphQL Code Generator: the fields that the schema promises to answer with a list of records, each with the field
 * that leads to it. Types would not do: a back end may call those that no document names as it likes.
 */
exports.plugin = (schema) => {
  const membersOf = (type) => (isAbstractType(type) ? schema.getPossibleTypes(type) : [type]);
  const promisedBelow = (parent, type) =>
    membersOf(type)
      .flatMap(fieldsOf)
      .filter(promisesRecords)
      .map(({ name }) => `${parent}.${name}`);

  const types = Object.values(schema.getTypeMap()).filter((type) => !type.name.startsWith('__'));
  const names = types.flatMap(fieldsOf).flatMap(({ name, type }) => promisedBelow(name, getNamedType(type)));
  const all = new Set([...promisedBelow('Query', schema.getQueryType()), ...names]);
  return `export const promisedLists = new Set(${JSON.stringify([...all].sort(), null, 2)});\n`;
};
