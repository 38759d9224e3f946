import { object, string } from 'yup';
import { masks } from '@/utils/masks';
import { emailRegex, Validate } from '@/utils/validate';

export type UsernameType = 'EMAIL' | 'CPF' | 'CNPJ';

/** Expects a username from `cleanUsername`. */
export function usernameType(username: string): UsernameType {
  if (username.includes('@')) return 'EMAIL';
  return username.length === 14 ? 'CNPJ' : 'CPF';
}

/** Returns the username for the back end: an e-mail address as it was typed, a tax number without punctuation. */
export function cleanUsername(text: string) {
  const username = text.trim();
  return username.includes('@') ? username : username.replace(/[^\p{L}\p{N}_\s]/gu, '');
}

function isUsername(text: string, allowCnpj: boolean) {
  const username = cleanUsername(text);
  // With a letter, it isn't a tax number, even if the digits alone would be valid.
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

/** Returns the username with its type, to show shoppers under which one they were found. */
export function validatedUsername(username: string) {
  const type = usernameType(username);
  return type === 'EMAIL' ? `E-mail ${username}` : `${type} ${masks.username(username, false)}`;
}
