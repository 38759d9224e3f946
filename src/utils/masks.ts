import { currency } from './currency';

const onlyNumbers = (text: string) => text.replace(/\D/g, '');

/**
 * Formats the digits of a text with a pattern such as "00000-000". A separator only appears with the digit after it.
 */
const digitMask = (pattern: string) => (text: string) => {
  const digits = onlyNumbers(text);
  let used = 0;
  let formatted = '';
  for (const character of pattern) {
    if (used === digits.length) break;
    formatted += character === '0' ? digits[used++] : character;
  }
  return formatted;
};

const cpf = digitMask('000.000.000-00');
const cnpj = digitMask('00.000.000/0000-00');
const cpfOrCnpj = (text: string) => (onlyNumbers(text).length > 11 ? cnpj(text) : cpf(text));
const landline = digitMask('(00) 0000-0000');
const mobile = digitMask('(00) 00000-0000');

/**
 * For a field that also accepts e-mail addresses, which may begin like a tax number ("12.maria@…"): a separator that's
 * typed after the last digit stays, and those that this mask has added are removed with the first letter.
 */
const orEmail = (mask: (text: string) => string, length: number) => (text: string) => {
  const [, number = text, typed = ''] = /^([\d./-]*\d)([^\d\s]{1,2})$/.exec(text) ?? [];
  if (!/^[\d./\s-]*$/.test(number)) return text;
  const digits = onlyNumbers(number);
  const formatted = digits.length > length ? digits : mask(digits);
  if (/^[.-]?$/.test(typed)) return formatted + typed;
  return (formatted === number ? digits : number) + typed;
};
const usernameWithEmail = orEmail(cpfOrCnpj, 14);

/**
 * "1/" becomes "01/", the first day or January. Not if the text is one character shorter than before: the digit may be
 * what's left of "12/", or the first of two that are typed over it.
 */
const fillPairs = (text: string, previous = '') =>
  text.length === previous.length - 1 ? text : text.replace(/(^|\/)(\d)(?=\/)/g, '$10$2');

/**
 * Input masks: each gets the whole text of a field and returns the text to show. Those of dates also need the text
 * before the change.
 */
export const masks = {
  onlyNumbers,
  cpf,
  cnpj,
  cep: digitMask('00000-000'),
  creditCard: digitMask('0000 0000 0000 0000 000'),
  /** A phone's keyboard adds a space after an e-mail address that it fills in. */
  email: (text: string) => text.replace(/\s/g, ''),
  cpfAndEmail: orEmail(cpf, 11),
  username: (text: string, withEmail = true) => (withEmail ? usernameWithEmail(text) : cpfOrCnpj(text)),

  /** The digits are cents, limited to as many as a number can hold exactly. */
  currency: (text: string) => currency(Number(onlyNumbers(text).slice(0, 15)) / 100),

  date: (text: string, previous?: string) => digitMask('00/00/0000')(fillPairs(text, previous)),

  expirationDate(text: string, previous?: string) {
    // The date may also be typed or filled in as "01/2030".
    return digitMask('00/00')(fillPairs(text, previous).replace(/^(\d\d\D?)20(\d\d?)$/, '$1$2'));
  },

  phone(text: string) {
    // The country code may be included. 55 is an area code, too, which 8 digits follow, or a 9 and 8 more. A 9 and 9 more
    // may be such a number with a digit too many, or an area code from 91 to 99, whose numbers mostly begin with 3 or 9.
    const national = onlyNumbers(text.replace(/^\s*\+\s*55/, '')).replace(/^55(?=[0-8]\d{8}|9\d[39]\d{7})/, '');
    // Many people write the zero that long-distance calls begin with. That of a number like 0800 belongs to it.
    const digits = national.replace(/^0+(?=[1-9]{2})/, '');
    return digits.length > 10 ? mobile(digits) : landline(digits);
  },

  /** For people's names, which may have accents, apostrophes and hyphens, and for barcodes. */
  noSpecialCharacters: (text: string) => text.replace(/[^\dA-Za-zÀ-ÖØ-öø-ɏ\u0300-\u036f '’-]/g, ''),

  /** Company names and house numbers may also have punctuation, as in "Silva & Filhos Ltda." and "12/14". */
  withPunctuation: (text: string) => text.replace(/[^\dA-Za-zÀ-ÖØ-öø-ɏ\u0300-\u036f '’&.,/-]/g, ''),
};
