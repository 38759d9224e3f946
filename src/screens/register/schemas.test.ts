/*
 * Checks the rules for the tax number and the password by the Portuguese text that a shopper would
 * read, where undefined stands for a value that passes. `errorOf` turns a rejected validation into
 * that text, so the tables can pair inputs with messages.
 */
import type { ValidationError } from 'yup';
import { newPasswordRule } from '@/components/consumer/Password/newPassword';
import { keyFromData, translate } from '@/translations';
import { createSchema, passwordValidation } from './schemas';

/**
 * Reports the first error only, even where `abortEarly: false` collects several.
 */
const errorOf = (check: Promise<unknown>) =>
  check.then(
    () => undefined,
    ({ errors }: ValidationError) => translate(keyFromData(errors[0]!)),
  );

test.each([
  ['', false, 'Informe o CPF ou CNPJ.'],
  ['', true, 'Informe o CPF.'],
  ['529.982', false, 'Documento inválido.'],
  ['529.982.247-26', false, 'Não é possivel cadastrar CPF.'],
  ['529.982.247-25', true, undefined],
  ['00.000.000/0000-00', false, 'Não é possivel cadastrar CNPJ.'],
  ['11.222.333/0001-81', false, undefined],
  ['11.222.333/0001-81', true, 'Não é possivel cadastrar CNPJ.'],
])('the document "%s", with companies switched off (%s), has the error %j', async (document, isOff, expected) => {
  // No context is passed, so `takenDocument` is undefined and the rule for taken numbers can't
  // interfere.
  expect(await errorOf(createSchema(isOff).validate({ document }))).toBe(expected);
});

test.each([
  ['', 'Informe a nova senha.'],
  ['1234567', 'A senha deve atender aos requisitos mínimos.'],
  ['1234 5678', undefined],
  [' 12345678', 'Não é possível adicionar espaços em branco.'],
  ['12345678\t', 'Não é possível adicionar espaços em branco.'],
  ['12345678', undefined],
])('the password %j has the error %j', async (password, expected) => {
  // `validateAt` looks at the password alone; the other fields of the schema are missing from this
  // object.
  expect(await errorOf(passwordValidation.validateAt('password', { password }, { abortEarly: false }))).toBe(expected);
});

test('a password that replaces another must not contain spaces', async () => {
  // The same text passes as a first password in the table above, so the two rules must not be
  // merged.
  expect(await errorOf(newPasswordRule().validate('1234 5678'))).toBe('Não é possível adicionar espaços em branco.');
});
