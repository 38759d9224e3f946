const { getNamedType, isAbstractType, isCompositeType, isListType, isNonNullType, isObjectType } = require('graphql');

const promisesRecords = ({ type }) =>
  isNonNullType(type) && isListType(type.ofType) && isCompositeType(getNamedType(type));

const fieldsOf = (type) => (isObjectType(type) ? Object.values(type.getFields()) : []);

/**
 * A plugin for GraphQL Code Generator: the fields for which the schema promises a list of records, each with its parent
 * field. Parent types wouldn't do: a back end may rename those that no document mentions.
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
  return `export const requiredLists = new Set(${JSON.stringify([...all].sort(), null, 2)});\n`;
};
