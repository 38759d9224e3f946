/*
 * Table tests for the name schema, including its trimming and messages, and for the comparison of
 * a name with two fixed lists.
 */
import { isNameTaken, shoppingListNameSchema } from './shoppingListName';

test.each([
  ['   ', ['Informe o nome da lista']],
  [' ab ', ['Informe ao menos 3 caracteres']],
  [' Chá ', { name: 'Chá' }],
])('the name "%s" gives %j', async (name, outcome) => {
  // Collecting all errors proves that a blank name gives just one message: the length test lets an
  // empty name pass.
  const checked = shoppingListNameSchema.validate({ name }, { abortEarly: false });
  expect(await checked.catch(({ errors }) => errors)).toEqual(outcome);
});

const lists = [
  { id: '1', name: 'Feira' },
  { id: '2', name: ' Festa ' },
];

test.each([
  ['Feira', undefined, true],
  ['feira', undefined, false],
  ['Festa', undefined, false],
  ['Festa', '1', true],
  ['Feira', '1', false],
])('"%s" for the list %s is taken: %s', (name, id, isTaken) => expect(isNameTaken(name, lists, id)).toBe(isTaken));
