/*
 * Turns typed text into stored text: first the chosen mask, if there is one, then the removal of
 * accents and digits if asked for.
 */
import { masks } from '@/utils/masks';

const inputMasks = {
  CPF: masks.cpf,
  CNPJ: masks.cnpj,
  CPF_CNPJ: (text: string) => masks.username(text, false),
  EMAIL: masks.email,
  CPF_EMAIL: masks.cpfAndEmail,
  // Wrapped because masks are called with the previous text as second argument, which
  // `masks.username` would otherwise take for its own second parameter.
  USERNAME: (text: string) => masks.username(text),
  CURRENCY: masks.currency,
  CEP: masks.cep,
  CREDIT_CARD: masks.creditCard,
  EXPIRATION_DATE: masks.expirationDate,
  DATE: masks.date,
  PHONE: masks.phone,
  NO_SPECIAL_CHARACTERS: masks.noSpecialCharacters,
  WITH_PUNCTUATION: masks.withPunctuation,
  ONLY_NUMBERS: masks.onlyNumbers,
};

export type InputMask = keyof typeof inputMasks;

/**
 * NFD splits "é" into "e" and a combining accent, which the pattern then removes with the digits:
 * "José2" becomes "Jose".
 */
const withoutAccentsAndDigits = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f\d]/g, '');

interface Options {
  /** The field's text before the change. */
  previous: string;
  mask?: InputMask;
  removeAccents?: boolean;
}

/** Converts a field's text after a change into what the form stores. */
export function textToStore(text: string, { previous, mask, removeAccents }: Options) {
  const masked = mask ? inputMasks[mask](text, previous) : text;
  return removeAccents ? withoutAccentsAndDigits(masked) : masked;
}
