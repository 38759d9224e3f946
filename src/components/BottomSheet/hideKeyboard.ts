import { Keyboard } from 'react-native';

/** Only where one shows: in browsers it would take the focus from the field that was just chosen. */
export const hideKeyboard = () => {
  if (Keyboard.isVisible()) Keyboard.dismiss();
};
