import { object, string } from 'yup';
import { translate } from '@/translations';

/** The remark may be empty, but not consist of spaces alone. */
export const remarkSchema = object({
  value: string()
    .nullable()
    .test('no-white-space-validation', translate('errors.no_white_space'), (value) => !value || value.trim() !== ''),
});
