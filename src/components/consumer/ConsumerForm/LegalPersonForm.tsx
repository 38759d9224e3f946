/*
 * Lays out the fields for a company and chains them with `next`, from the state registration to
 * the mobile number. Values, validation and colours come from the form's context through `Field`.
 */
import { EmailField, Field } from './Field';

/**
 * The `next` names must follow the order on the screen. The tax number can't be edited, so the
 * focus starts on the field after it; the last field has no `next`, which gives its return key
 * "done".
 */
export const LegalPersonForm = () => (
  <>
    <Field name="cnpj" label="screen.register.legal_person_validation.cnpj" editable={false} next="stateRegistration" />
    <Field
      name="stateRegistration"
      label="screen.register.legal_person_validation.state_registration"
      mask="ONLY_NUMBERS"
      keyboardType="number-pad"
      autoFocus
      next="socialReason"
    />
    <Field
      name="socialReason"
      label="screen.register.legal_person_validation.social_reason"
      mask="WITH_PUNCTUATION"
      autoCapitalize="words"
      autoComplete="organization"
      next="email"
    />
    <EmailField label="screen.register.legal_person_validation.email" next="telephone" />
    <Field
      name="telephone"
      label="screen.register.legal_person_validation.telephone"
      mask="PHONE"
      keyboardType="number-pad"
      next="cell"
    />
    <Field
      name="cell"
      label="screen.register.legal_person_validation.cell"
      mask="PHONE"
      keyboardType="number-pad"
      autoComplete="tel"
    />
  </>
);
