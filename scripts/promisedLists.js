const { getNamedType, isCompositeType, isListType, isNonNullType, isObjectType } = require('graphql');

const promisesRecords = ({ type }) =>
  isNonNullType(type) && isListType(type.ofType) && isCompositeType(getNamedType(type));

/** For GraphQL Code Generator: the names of the fields that the schema promises to answer with a list of records. */
exports.plugin = (schema) => {
  const types = Object.values(schema.getTypeMap()).filter((type) => isObjectType(type) && !type.name.startsWith('__'));
  const fields = types.flatMap((type) => Object.values(type.getFields())).filter(promisesRecords);
  const names = [...new Set(fields.map(({ name }) => name))].sort();
  return `export const promisedLists = new Set(${JSON.stringify(names, null, 2)});\n`;
};
