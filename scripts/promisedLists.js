const { getNamedType, isCompositeType, isListType, isNonNullType, isObjectType } = require('graphql');

const promisesRecords = ({ type }) =>
  isNonNullType(type) && isListType(type.ofType) && isCompositeType(getNamedType(type));

const promisedBy = (type) =>
  Object.values(type.getFields())
    .filter(promisesRecords)
    .map(({ name }) => `${type.name}.${name}`);

/** For GraphQL Code Generator: the fields that the schema promises to answer with a list of records. */
exports.plugin = (schema) => {
  const types = Object.values(schema.getTypeMap()).filter((type) => isObjectType(type) && !type.name.startsWith('__'));
  const names = types.flatMap(promisedBy).sort();
  return `export const promisedLists = new Set(${JSON.stringify(names, null, 2)});\n`;
};
