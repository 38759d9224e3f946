import { useId } from 'react';
import { AccessibilityInfo } from 'react-native';
import { failureText, unexpectedText } from '@/client/errors';
import type { TranslationKey } from '@/translations';
import { snackBarList, type SnackBarKind } from './snackBarList';

/** Tells the shopper how something went. */
export function useSnackBar() {
  const id = useId();
  const showSnackbar = (message: string, kind: SnackBarKind) => {
    snackBarList.show({ id, message, kind });
    // Phones must be told; browsers read the list's live region.
    AccessibilityInfo.announceForAccessibility(message);
  };
  return {
    /** The message is a text, already translated. */
    showSnackbar,
    /** A failed request, in the back end's own words where it gave some. */
    tellFailure: (error?: unknown) => showSnackbar(failureText(error), 'danger'),
    /** Where there's nothing more to say than that it failed, in the app's general words or in these. */
    tellUnexpected: (error?: unknown, words?: TranslationKey) => showSnackbar(unexpectedText(error, words), 'danger'),
    /** The same, as a warning. */
    warnUnexpected: (error?: unknown) => showSnackbar(unexpectedText(error), 'warning'),
  };
}
