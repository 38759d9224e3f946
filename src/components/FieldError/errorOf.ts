import { translate, type TranslationKey } from '@/translations';

/** Ties a field to its `FieldError` of that `nativeID`: browsers by reference, phones by a hint. */
export const errorOf = (nativeID: string, message?: string) => ({
  'aria-invalid': Boolean(message),
  'aria-describedby': nativeID,
  accessibilityHint: message && translate(message as TranslationKey),
});
