import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { string } from 'yup';

/** `current` names the field with the old password, if the form has one: the new one has to differ from it. */
export const newPasswordRule = (current?: string) =>
  string()
    .required('common.password_forms.new_password.validation.required')
    .min(8, 'common.password_forms.new_password.validation.required_rules')
    .test(
      'is-new',
      'common.password_forms.new_password.validation.does_not_equals',
      (password, { parent }) => !current || password !== parent[current],
    )
    .test(
      'no-blanks',
      'common.password_forms.new_password.no_white_space',
      // The login trims what is typed: a password with white space at an end could never be entered.
      (password = '') => !password.includes(' ') && password === password.trim(),
    );

export const confirmationRule = (field: string) =>
  string()
    .required('common.password_forms.confirm_password.validation.does_not_match')
    .test(
      'is-same',
      'common.password_forms.confirm_password.validation.does_not_match',
      (confirmation, { parent }) => confirmation === parent[field],
    );

/** For a field whose rule looks at another one: checks it again, unless the shopper hasn't come to it yet. */
export function checkAgain<Values extends FieldValues>(
  { getValues, trigger }: Pick<UseFormReturn<Values>, 'getValues' | 'trigger'>,
  field: FieldPath<Values>,
) {
  if (getValues(field)) void trigger(field);
}
