/*
 * Holds the rules of the card forms and the conversions between their text and the API's card. A
 * `Check` names the rule that is broken, and `field` makes it a Yup test with a translated
 * message; the schemas are built from these. `cardOf` and `valuesOf` mirror each other for dates,
 * so a change of format has to be made in both. Installments are kept in the forms as labels, and
 * `installmentsOf` reads the number back.
 */
import { number as readNumber } from 'card-validator';
import { boolean, object, string } from 'yup';
import type { CardInput } from '@/api/types.generated';
import { keyFromData, translate } from '@/translations';
import { masks } from '@/utils/masks';
import { twoDigits } from '@/utils/twoDigits';
import { Validate } from '@/utils/validate';

const { onlyNumbers } = masks;

export const parserInstallments = (installments: number) =>
  translate('screen.checkout.payment_method.credit_form.installment', { installments });

/**
 * A `max` of 3 gives the labels for 1, 2 and 3; a missing one gives an empty list.
 */
export const installmentList = (max?: number | null) =>
  Array.from({ length: max ?? 0 }, (_, index) => parserInstallments(index + 1));

/**
 * Relies on the count being the only number in the label, as other digits would be joined to it. A
 * label without digits counts as 1.
 */
export const installmentsOf = (label: string) => Number(onlyNumbers(label)) || 1;

/**
 * Maps the library's brand names to the shorter ones used here; `checkNumber` depends on them too.
 * Other names pass unchanged.
 */
const shortNames: Record<string, string> = { 'american-express': 'amex', 'diners-club': 'diners' };

/** Returns the brand of a card number; an empty string while the number fits none, or several. */
export function brandOf(number: string) {
  const type = readNumber(onlyNumbers(number)).card?.type ?? '';
  return shortNames[type] ?? type;
}

/**
 * Counts from the right and doubles every second digit; a result above 9 loses 9, so an 8 becomes
 * 16 and adds 7. A sum of 0 is refused, because a row of zeros would otherwise pass.
 */
function passesLuhnCheck(digits: string) {
  const sum = [...digits].reverse().reduce((sum, digit, index) => {
    const value = Number(digit) * (index % 2 ? 2 : 1);
    return sum + (value > 9 ? value - 9 : value);
  }, 0);
  return sum > 0 && sum % 10 === 0;
}

/** Returns the first rule that the text breaks: the last part of its message's translation key. */
type Check = (text: string) => string | undefined;

const checkNumber: Check = (text) => {
  const digits = onlyNumbers(text);
  // Diners numbers may have 14 digits, others need at least 15. Length comes first, so an
  // unfinished number isn't reported as a wrong one.
  if (digits.length < (brandOf(digits) === 'diners' ? 14 : 15) || digits.length > 16) return 'card_length';
  return passesLuhnCheck(digits) ? undefined : 'card_validation';
};

/**
 * NFD splits an accented letter into the letter and its mark, which is then removed along with
 * digits: "é1" becomes "E".
 */
const printedName = (text: string) =>
  text
    .toUpperCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f\d]/g, '');

const checkName: Check = (text) => {
  const name = printedName(text);
  if (!name.trim()) return 'name';
  return name.includes(' ') ? undefined : 'name_words';
};

/**
 * Reads "09/30" as month 9 of 2030. Empty text gives month 0, which `checkExpiry` would refuse.
 */
function expiryOf(text: string) {
  const [month = 0, year = 0] = text.split('/').map(Number);
  return { expiryMonth: month, expiryYear: 2000 + year };
}

const checkExpiry: Check = (text) => {
  if (!text) return 'expiration_date';
  if (text.length < 5) return 'expiration_date_length';
  // `Date` counts months from 0, so passing 9 for September gives 1 October, the first moment at
  // which the card is no longer valid.
  const { expiryMonth, expiryYear } = expiryOf(text);
  // A card is valid until the end of its expiry month.
  const isValid = expiryMonth >= 1 && expiryMonth <= 12 && new Date(expiryYear, expiryMonth) > new Date();
  return isValid ? undefined : 'expiration_date_validation';
};

const checkCode: Check = (text) => (!text ? 'cvv' : text.length < 3 ? 'cvv_min' : undefined);

const checkBirthday: Check = (text) => {
  if (!text) return 'birthday';
  const [day = 0, month = 0, year = 0] = text.split('/').map(Number);
  // `Date` rolls impossible days over: 31/02/2000 becomes 2 March. Comparing the month and year
  // with the typed ones exposes this.
  const date = new Date(year, month - 1, day);
  const isReal = text.length === 10 && date.getFullYear() === year && date.getMonth() === month - 1;
  if (!isReal) return 'expiration_date_validation';
  // Compares with the start of today, so today's date is refused as well.
  return date.getTime() < new Date().setHours(0, 0, 0, 0) ? undefined : 'birthday_geater_today';
};

const messageOf = (rule: string) => translate(keyFromData(`screen.checkout.payment_method.validation_card.${rule}`));

/**
 * `defined` lets an empty string through, unlike `required`, so the check itself can choose the
 * message for it.
 */
const field = (check: Check) =>
  string()
    .defined()
    .test((text, { createError }) => {
      const brokenRule = check(text);
      return !brokenRule || createError({ message: messageOf(brokenRule) });
    });

export const savedCardConfirmSchema = object({
  cvv: field(checkCode),
  installments: string().required(messageOf('installments')),
});

/**
 * Adds to the saved card's schema, so both forms judge the code and installments alike. An empty
 * `cpf` passes the `document` test, which leaves only the message that it is required.
 */
export const cardSchema = savedCardConfirmSchema.shape({
  card_number: field(checkNumber),
  name: field(checkName),
  expiration_date: field(checkExpiry),
  cpf: string()
    .required(messageOf('cpf'))
    .test(
      'document',
      translate('screen.checkout.summary.validation.document_invalid'),
      (text) => !text || Validate.cpfOrCnpj(text),
    ),
  birthday: field(checkBirthday),
  saveCard: boolean().defined(),
});

export type CardValues = typeof cardSchema.__outputType;

/**
 * The birthday is turned around for the API: "31/12/1990" becomes "1990-12-31".
 */
export const cardOf = (values: CardValues): CardInput => ({
  cardNumber: values.card_number,
  holderName: printedName(values.name),
  holderBirthDate: values.birthday.split('/').reverse().join('-'),
  holderDocument: values.cpf,
  securityCode: values.cvv,
  ...expiryOf(values.expiration_date),
});

/** Returns the form's values for a card that was typed before, or for none. The security code is never filled in. */
export const valuesOf = (card?: CardInput, installments?: number | null): CardValues => ({
  card_number: card?.cardNumber ?? '',
  name: card?.holderName ?? '',
  expiration_date: card ? `${twoDigits(card.expiryMonth)}/${twoDigits(card.expiryYear % 100)}` : '',
  cvv: '',
  installments: parserInstallments(installments ?? 1),
  cpf: card?.holderDocument ?? '',
  birthday: card?.holderBirthDate.split('-').reverse().join('/') ?? '',
  saveCard: false,
});
