import { object, string } from 'yup';
import { masks } from '@/utils/masks';
import { emailRegex, Validate } from '@/utils/validate';

export type UsernameType = 'EMAIL' | 'CPF' | 'CNPJ';

/** Of a username as `cleanUsername` gives it. */
export function usernameType(username: string): UsernameType {
  if (username.includes('@')) return 'EMAIL';
  return username.length === 14 ? 'CNPJ' : 'CPF';
}

/** As the back end takes it: an e-mail address as it was typed, a document without its signs. */
export function cleanUsername(text: string) {
  const username = text.trim();
  return username.includes('@') ? username : username.replace(/[^\p{L}\p{N}_\s]/gu, '');
}

function isUsername(text: string, allowCnpj: boolean) {
  const username = cleanUsername(text);
  // Letters among the digits make it no document, however well the digits fit.
  if (/\D/.test(username)) return emailRegex.test(username);
  return Validate.cpf(username) || (allowCnpj && Validate.cnpj(username));
}

export const usernameSchema = (allowCnpj = true) =>
  object({
    username: string()
      .trim()
      .required('screen.auth.username_form.validation.invalid_username')
      .test('test-username', 'screen.auth.username_form.validation.invalid_username', (text) =>
        isUsername(text, allowCnpj),
      ),
  });

/** Tells shoppers under which name they were found. */
export function validatedUsername(username: string) {
  const type = usernameType(username);
  return type === 'EMAIL' ? `E-mail ${username}` : `${type} ${masks.username(username, false)}`;
}
