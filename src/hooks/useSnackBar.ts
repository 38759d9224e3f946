import { useId } from 'react';
import { AccessibilityInfo } from 'react-native';
import { failureText, unexpectedText } from '@/client/errors';
import type { TranslationKey } from '@/translations';
import { snackBarList, type SnackBarKind } from './snackBarList';

/** Shows messages to the shopper. */
export function useSnackBar() {
  const id = useId();
  const showSnackbar = (message: string, kind: SnackBarKind) => {
    snackBarList.show({ id, message, kind });
    // For screen readers on phones. In browsers, the list is a live region.
    AccessibilityInfo.announceForAccessibility(message);
  };
  return {
    /** The message has to be translated already. */
    showSnackbar,
    /** For a failed request: the back end's own message if it gave one. */
    showFailure: (error?: unknown) => showSnackbar(failureText(error), 'danger'),
    /**
     * For an error whose own text isn't meant for the shopper: shows a refusal's reason or, for any other error, a
     * general message or the given one.
     */
    showUnexpectedError: (error?: unknown, fallback?: TranslationKey) =>
      showSnackbar(unexpectedText(error, fallback), 'danger'),
    /** The same, as a warning. */
    showUnexpectedWarning: (error?: unknown) => showSnackbar(unexpectedText(error), 'warning'),
  };
}
