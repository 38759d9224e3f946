import { translate, type TranslationKey } from '@/translations';

/** Returns props that link a field to its `FieldError`: in browsers by `nativeID`, on phones by a hint. */
export const errorProps = (nativeID: string, message?: string) => ({
  'aria-invalid': Boolean(message),
  'aria-describedby': nativeID,
  accessibilityHint: message && translate(message as TranslationKey),
});
