/*
 * Holds the validation for the tax number and for the password with its terms. The document schema
 * is built by a function because a setting can exclude companies, and it also reads a taken number
 * from the form's context. The password schema is the same in both cases, and its value type is
 * derived from it, so the two can't drift apart.
 */
import { array, boolean, object, string, type InferType } from 'yup';
import { confirmationRule, firstPasswordRule } from '@/components/consumer/Password/newPassword';
import { masks } from '@/utils/masks';
import { Validate } from '@/utils/validate';

/**
 * Goes by the length alone, without separators. Whether the number is valid is decided elsewhere.
 */
export const isCpf = (document: string) => masks.onlyNumbers(document).length === 11;

/**
 * Returns the first problem, or undefined if there is none. The length is settled before the
 * number itself is validated: '529.982' has six digits and is an invalid document, not a wrong
 * CPF.
 */
function documentError(document: string, disableLegalEntity: boolean) {
  if (!document) {
    return `screen.register.document_validation.document.required_${disableLegalEntity ? 'individual' : 'legal_entity'}`;
  }
  if (isCpf(document)) return Validate.cpf(document) ? undefined : 'screen.auth.username_form.validation.invalid_CPF';
  if (masks.onlyNumbers(document).length !== 14) return 'Documento inválido.';
  // With companies switched off, even a valid number of 14 digits gets this error.
  if (disableLegalEntity || !Validate.cnpj(document)) return 'screen.auth.username_form.validation.invalid_CNPJ';
}

/** The form's context has the tax number that the back end reported as taken. */
export const createSchema = (disableLegalEntity: boolean) =>
  object({
    document: string()
      .defined()
      .test('document', (document, { createError, options }) => {
        // Compares the text as it stands in the field, separators included, so `takenDocument` has
        // to be stored in that form and not as digits.
        const isTaken = document === options.context?.takenDocument;
        const message = isTaken
          ? 'screen.register.document_validation.unique'
          : documentError(document, disableLegalEntity);
        return !message || createError({ message });
      }),
  });

export const passwordValidation = object({
  password: firstPasswordRule(),
  passwordConfirmation: confirmationRule('password'),
  useBiometric: boolean().defined(),
  terms: array(
    object({ accepted: boolean().defined().oneOf([true], 'screen.register.password.agree_conditions_ecommerce') }),
  ).defined(),
});

export type PasswordValues = InferType<typeof passwordValidation>;

export const passwordDefaultValues: PasswordValues = {
  password: '',
  passwordConfirmation: '',
  useBiometric: false,
  terms: [],
};
