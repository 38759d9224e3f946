import type { FieldPath, FieldValues, UseFormReturn } from 'react-hook-form';
import { string } from 'yup';

const NO_WHITE_SPACE = 'common.password_forms.new_password.no_white_space';

/** For the first password of an account. */
export const firstPasswordRule = () =>
  string()
    .required('common.password_forms.new_password.validation.required')
    .min(8, 'common.password_forms.new_password.validation.required_rules')
    .test(
      'is-trimmed',
      NO_WHITE_SPACE,
      // The login trims what is typed: a password with leading or trailing white space could never be entered.
      (password = '') => password === password.trim(),
    );

/**
 * For a password that replaces another. It may not contain any spaces. `current` is the name of the field with the old
 * password, if the form has one: the new one has to differ from it.
 */
export const newPasswordRule = (current?: string) =>
  firstPasswordRule()
    .test(
      'is-new',
      'common.password_forms.new_password.validation.does_not_equals',
      (password, { parent }) => !current || password !== parent[current],
    )
    .test('no-blanks', NO_WHITE_SPACE, (password = '') => !password.includes(' '));

export const confirmationRule = (field: string) =>
  string()
    .required('common.password_forms.confirm_password.validation.does_not_match')
    .test(
      'is-same',
      'common.password_forms.confirm_password.validation.does_not_match',
      (confirmation, { parent }) => confirmation === parent[field],
    );

/** Revalidates a field whose rule depends on another one, unless it's still empty. */
export function revalidate<Values extends FieldValues>(
  { getValues, trigger }: Pick<UseFormReturn<Values>, 'getValues' | 'trigger'>,
  field: FieldPath<Values>,
) {
  if (getValues(field)) void trigger(field);
}
