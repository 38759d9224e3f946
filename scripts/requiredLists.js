const { getNamedType, isAbstractType, isCompositeType, isListType, isNonNullType, isObjectType } = require('graphql');

const isRequiredList = ({ type }) =>
  isNonNullType(type) && isListType(type.ofType) && isCompositeType(getNamedType(type));

const fieldsOf = (type) => (isObjectType(type) ? Object.values(type.getFields()) : []);

/**
 * A plugin for GraphQL Code Generator. It lists the fields for which the schema requires a list of records, each with
 * its parent field. Parent types wouldn't do: a back end may rename those that no document mentions.
 */
exports.plugin = (schema) => {
  const membersOf = (type) => (isAbstractType(type) ? schema.getPossibleTypes(type) : [type]);
  const requiredListsIn = (parent, type) =>
    membersOf(type)
      .flatMap(fieldsOf)
      .filter(isRequiredList)
      .map(({ name }) => `${parent}.${name}`);

  const types = Object.values(schema.getTypeMap()).filter((type) => !type.name.startsWith('__'));
  const names = types.flatMap(fieldsOf).flatMap(({ name, type }) => requiredListsIn(name, getNamedType(type)));
  const all = new Set([...requiredListsIn('Query', schema.getQueryType()), ...names]);
  return `export const requiredLists = new Set(${JSON.stringify([...all].sort(), null, 2)});\n`;
};
