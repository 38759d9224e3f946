/*
 * Checks what a shopper typed into the form, in the masked shape that the fields show, so lengths
 * include punctuation. The builders `mobilePhone`, `email` and `birthDate` hold the rules that the
 * schemas share, and each schema adds its own requirements to them. Most messages are translation
 * keys. Those that contain a number are translated here instead, once, when the module loads.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { object, string } from 'yup';
import { translate } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { masks } from '@/utils/masks';
import { emailRegex } from '@/utils/validate';

const MIN_AGE = 18;
const MAX_AGE = 105;

/**
 * Gives both arguments of yup's `max`, the limit and its message. TypeScript only accepts the
 * spread in a call because `as const` keeps the pair a tuple.
 */
const atMost = (max: number) => [max, translate('screen.register.max_characters', { max })] as const;

/**
 * "(11) 91234-5678" passes, but "(11) 1234-5678" fails, because five digits must come before the
 * hyphen. An empty field passes until a schema adds `required`.
 */
const mobilePhone = string().matches(/^\(\d{2}\) \d{5}-\d{4}$/, {
  message: 'screen.register.natural_person_validation.phone_number_invalid',
  excludeEmptyString: true,
});

/** `takenEmail`, from the form's context, is an address that already belongs to another account. */
const email = (length: number) =>
  string()
    .max(...atMost(length))
    .email('screen.register.natural_person_validation.email_invalid')
    .matches(emailRegex, {
      message: 'screen.register.natural_person_validation.email_invalid',
      excludeEmptyString: true,
    })
    .test(
      'unique',
      'screen.register.legal_person_validation.email_unique',
      (address, { options }) => !address || address !== options.context?.takenEmail,
    );

/**
 * Returns the key of the first rule that is broken, or undefined for a valid date.
 */
function birthDateError(typed: string) {
  const day = dateHelper.parseDate(typed, 'dd/MM/yyyy');
  const now = new Date();
  // The negated comparison also catches an invalid date: comparing it with `now` gives false, so
  // `day >= now` would let it through.
  if (typed.length < 10 || !(day < now)) return 'screen.register.natural_person_validation.birth_date_invalid';
  // Counts completed years. Someone passes from the 18th birthday on, and until the day before the
  // 106th.
  const age = differenceInYears(now, day);
  if (age > MAX_AGE) return 'screen.register.natural_person_validation.birth_date_max';
  if (age < MIN_AGE) return 'screen.register.natural_person_validation.birth_date_min';
}

const birthDate = ({ isOptional }: { isOptional: boolean }) =>
  string().test('birth-date', (typed = '', { createError }) => {
    // Optional only means that the field may stay empty. A date that was begun must be complete
    // and valid.
    const message = isOptional && !typed ? undefined : birthDateError(typed);
    return !message || createError({ message });
  });

/**
 * Needs two words with five characters between them: "Ana Sá" passes with 5, "Li Wu" fails with 4.
 */
function isCompleteName(name = '') {
  const words = name.trim().split(/\s+/);
  return words.length > 1 && words.join('').length > 4;
}

/** Requires only what an account needs. */
export const clubNaturalValidationSchema = object({
  cpf: string()
    .required('screen.register.natural_person_validation.cpf_required')
    .length(14, translate('screen.register.natural_person_validation.cpf_length', { min: 11 })),
  completeName: string()
    .required('screen.register.natural_person_validation.complete_name_required')
    .matches(/^\D*$/, 'screen.register.natural_person_validation.complete_name_no_numbers')
    .test('two-words', 'screen.register.natural_person_validation.complete_name_min_words', isCompleteName)
    .max(...atMost(100)),
  birthDate: birthDate({ isOptional: true }),
  email: email(70).required('screen.register.natural_person_validation.email_required'),
  phoneNumber: mobilePhone,
});

/**
 * `shape` replaces the two fields of the same name with stricter ones and adds `gender`. The rules
 * for `cpf`, `completeName` and `email` carry over, so a change to them affects both schemas.
 */
export const naturalValidationSchema = clubNaturalValidationSchema.shape({
  birthDate: birthDate({ isOptional: false }),
  phoneNumber: mobilePhone.required('screen.register.natural_person_validation.phone_number_required'),
  gender: string().required('screen.register.natural_person_validation.gender_required'),
});

/**
 * The CNPJ's 14 digits take 18 characters with their punctuation. A state registration is reduced
 * to its digits before its tests, so a word such as "ISENTO" becomes empty and passes, while a
 * single digit fails.
 */
export const legalValidationSchema = object({
  cnpj: string()
    .required('screen.register.legal_person_validation.cnpj_required')
    .min(18, translate('screen.register.legal_person_validation.cnpj_len', { len: 14 })),
  stateRegistration: string()
    .transform((text: string) => masks.onlyNumbers(text))
    .test('min', translate('screen.register.min_characters', { min: 2 }), (digits) => digits?.length !== 1)
    .max(...atMost(14)),
  socialReason: string()
    .required('screen.register.legal_person_validation.social_reason_required')
    .min(5, 'screen.register.legal_person_validation.social_reason_min_length')
    .max(...atMost(100)),
  email: email(75).required('screen.register.legal_person_validation.email_required'),
  telephone: string().test(
    'length',
    translate('screen.register.legal_person_validation.contact_length', { len: 10 }),
    (phone) => !phone || masks.onlyNumbers(phone).length >= 10,
  ),
  cell: mobilePhone.required('screen.register.legal_person_validation.cell_required'),
});
