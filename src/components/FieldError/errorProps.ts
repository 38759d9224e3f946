import { translate, type TranslationKey } from '@/translations';

/** Props that link a field to the `FieldError` with this `nativeID`: by reference in browsers, by a hint on phones. */
export const errorProps = (nativeID: string, message?: string) => ({
  'aria-invalid': Boolean(message),
  'aria-describedby': nativeID,
  accessibilityHint: message && translate(message as TranslationKey),
});
