/*
 * Validates single fields against the three schemas and compares the translated message with the
 * expected one; `undefined` means that the text is accepted. The clock is fixed, because the
 * limits for the birth date depend on today.
 */
import type { ValidationError } from 'yup';
import { translate, keyFromData } from '@/translations';
import { clubNaturalValidationSchema, legalValidationSchema, naturalValidationSchema } from './schemas';

const schemas = { person: naturalValidationSchema, club: clubNaturalValidationSchema, company: legalValidationSchema };

// Months count from 0, so today is 15 June 2025. Someone born on 15/06/2007 turns 18 today and
// passes, while 16/06/2007 is a day too young. At the other end, 16/06/1919 is still 105 and
// passes, but 15/06/1919 is 106 and doesn't.
beforeAll(() => void jest.useFakeTimers({ now: new Date(2025, 5, 15, 9) }));
afterAll(() => void jest.useRealTimers());

test.each([
  ['person', 'completeName', ' Madonna ', 'O nome completo deve ter, no mínimo, duas palavras.'],
  ['person', 'completeName', 'Li Na', 'O nome completo deve ter, no mínimo, duas palavras.'],
  ['person', 'completeName', 'Ana 2', 'O nome completo não deve conter números.'],
  ['person', 'completeName', "Joana d'Ávila", undefined],
  ['person', 'birthDate', '', 'Data inválida.'],
  ['person', 'birthDate', '01/01/19', 'Data inválida.'],
  ['person', 'birthDate', '31/02/1990', 'Data inválida.'],
  ['person', 'birthDate', '16/06/2025', 'Data inválida.'],
  ['person', 'birthDate', '16/06/2007', 'Mínimo de 18 anos.'],
  ['person', 'birthDate', '15/06/2007', undefined],
  ['person', 'birthDate', '16/06/1919', undefined],
  ['person', 'birthDate', '15/06/1919', 'Idade não permitida.'],
  ['person', 'email', '', 'Informe um e-mail.'],
  ['person', 'email', 'ana@loja', 'Informe um e-mail válido.'],
  ['person', 'phoneNumber', '', 'Informe o número do celular.'],
  ['person', 'phoneNumber', '(19) 3555-0123', 'Informe um número de celular válido.'],
  ['club', 'phoneNumber', '', undefined],
  ['club', 'birthDate', '', undefined],
  ['club', 'birthDate', '16/06/2007', 'Mínimo de 18 anos.'],
  ['company', 'stateRegistration', '', undefined],
  ['company', 'stateRegistration', '1', 'Mínimo de 2 caracteres'],
  ['company', 'telephone', '', undefined],
  ['company', 'telephone', '(19) 3555-012', 'O tamanho mínimo do número é 10 caracteres.'],
] as const)('%s: %s "%s" gives %s', async (kind, field, text, expected) => {
  // `validateAt` checks one field, so the others may be missing from the object. `abortEarly:
  // false` gathers all failures of the field, and the first one counts here. The errors hold data
  // for a translation, which is turned into the text that the shopper reads.
  const message = await schemas[kind].validateAt(field, { [field]: text }, { abortEarly: false }).then(
    () => undefined,
    ({ errors }: ValidationError) => translate(keyFromData(errors[0]!)),
  );
  expect(message).toBe(expected);
});
