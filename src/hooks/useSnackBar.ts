import { useId } from 'react';
import { AccessibilityInfo } from 'react-native';
import { snackBarList, type SnackBarKind } from './snackBarList';

/** Tells the shopper how something went. The message is a text, already translated. */
export function useSnackBar() {
  const id = useId();
  return {
    showSnackbar: (message: string, kind: SnackBarKind) => {
      snackBarList.show({ id, message, kind });
      // Phones must be told; browsers read the list's live region.
      AccessibilityInfo.announceForAccessibility(message);
    },
  };
}
