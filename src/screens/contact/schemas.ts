import { mixed, object, string } from 'yup';
import type { Attachment } from '@/components/FileUpload/attachment';
import { emailRegex, Validate } from '@/utils/validate';

/** For names of people and of companies, such as "3 Irmãos & Cia.". */
const nameRegex = /^(?=.*\p{L})[\p{L}\p{M}\d\s.,'’&/()-]*$/u;
/** Matches any text that isn't blank. */
const noWhitespace = /\S/;

/** The texts of a job application are trimmed, and must not be blank. */
function schemaOf({ isJob }: { isJob: boolean }) {
  const text = (field: 'email' | 'subject' | 'message') =>
    isJob ? string().trim().matches(noWhitespace, `screen.store_forms.form.${field}.validation.regex`) : string();
  const file = mixed<Attachment>().nullable();

  return object({
    name: (isJob ? string().trim() : string())
      .max(100, 'screen.store_forms.form.name.validation.max')
      .required('screen.store_forms.form.name.validation.required')
      .matches(nameRegex, 'screen.store_forms.form.name.validation.regex'),
    documentNo: string()
      .defined()
      .test(
        'document',
        'screen.store_forms.form.document_no.validation.error',
        (number) => !number || Validate.cpfOrCnpj(number),
      ),
    email: text('email')
      .max(100, 'screen.store_forms.form.email.validation.max')
      .required('screen.store_forms.form.email.validation.required')
      .matches(emailRegex, 'screen.store_forms.form.email.validation.error'),
    subject: text('subject')
      .max(100, 'screen.store_forms.form.subject.validation.max')
      .required('screen.store_forms.form.subject.validation.required'),
    message: text('message')
      .required('screen.store_forms.form.message.validation.required')
      .max(5000, 'screen.store_forms.form.message.validation.max'),
    // Without a message: the button stays disabled until there's a file.
    file: file.defined().test('file', '', (chosen) => (chosen ? Boolean(chosen.name && chosen.base64) : !isJob)),
  });
}

export const contactUsSchema = schemaOf({ isJob: false });
export const workUsSchema = schemaOf({ isJob: true });
