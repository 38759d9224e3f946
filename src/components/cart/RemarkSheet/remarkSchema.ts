import { object, string } from 'yup';
import { translate } from '@/translations';

/** No remark is fine, one of blanks alone is a slip. */
export const remarkSchema = object({
  value: string()
    .nullable()
    .test('no-white-space-validation', translate('errors.no_white_space'), (value) => !value || value.trim() !== ''),
});
