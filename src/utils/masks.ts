import { currency } from './currency';

const onlyNumbers = (text: string) => text.replace(/\D/g, '');

/** Writes the digits of a text into a form such as "00000-000". A sign appears with the digit after it. */
const form = (pattern: string) => (text: string) => {
  const digits = onlyNumbers(text);
  let used = 0;
  let written = '';
  for (const place of pattern) {
    if (used === digits.length) break;
    written += place === '0' ? digits[used++] : place;
  }
  return written;
};

const cpf = form('000.000.000-00');
const cnpj = form('00.000.000/0000-00');
const cpfOrCnpj = (text: string) => (onlyNumbers(text).length > 11 ? cnpj(text) : cpf(text));
const landline = form('(00) 0000-0000');
const mobile = form('(00) 00000-0000');

/**
 * For a field that takes e-mail addresses too. An address may begin like a document ("12.maria@…"): a sign typed after
 * the last digit stays, and the signs that were written here go with the first letter.
 */
const orEmail = (document: (text: string) => string, length: number) => (text: string) => {
  const [, number = text, typed = ''] = /^([\d./-]*\d)([^\d\s]{1,2})$/.exec(text) ?? [];
  if (!/^[\d./\s-]*$/.test(number)) return text;
  const digits = onlyNumbers(number);
  const written = digits.length > length ? digits : document(digits);
  if (/^[.-]?$/.test(typed)) return written + typed;
  return (written === number ? digits : number) + typed;
};
const usernameWithEmail = orEmail(cpfOrCnpj, 14);

/** "1/" is the first of the month or January. */
const fillPairs = (text: string) => text.replace(/(^|\/)(\d)(?=\/)/g, '$10$2');

/** What a field shows for what was typed into it: each takes its whole text and gives the whole text. */
export const masks = {
  onlyNumbers,
  cpf,
  cnpj,
  cep: form('00000-000'),
  creditCard: form('0000 0000 0000 0000 000'),
  /** A phone's keyboard puts a blank behind the address that it fills in. */
  email: (text: string) => text.replace(/\s/g, ''),
  cpfAndEmail: orEmail(cpf, 11),
  username: (text: string, withEmail = true) => (withEmail ? usernameWithEmail(text) : cpfOrCnpj(text)),

  /** The digits are cents. As many as a number holds exactly. */
  currency: (text: string) => currency(Number(onlyNumbers(text).slice(0, 15)) / 100),

  date: (text: string) => form('00/00/0000')(fillPairs(text)),

  expirationDate(text: string) {
    // Also typed or filled in as "01/2030".
    return form('00/00')(fillPairs(text).replace(/^(\d\d\D?)20(\d\d?)$/, '$1$2'));
  },

  phone(text: string) {
    // Phones fill in the country's number too.
    const national = onlyNumbers(text.replace(/^\s*\+\s*55/, '')).replace(/^55(?=\d{11}$)/, '');
    return national.length > 10 ? mobile(national) : landline(national);
  },

  /** Names and house numbers are written with accents, apostrophes and hyphens. */
  noSpecialCharacters: (text: string) => text.replace(/[^\dA-Za-zÀ-ÖØ-öø-ɏ\u0300-\u036f '’-]/g, ''),
};
